// Measures performance with years of data. The limits are multiples of other durations in the same
// run, so that they hold on any machine.
import { bundleForTests } from './lib/bundle.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { installPackages } from './lib/install.mjs';
import { run } from './lib/run.mjs';

installPackages();
const CHROMIUM_PATH = ensureChromium();

// Release builds don't include the development checks of Redux.
const options = { env: { NODE_ENV: 'production' }, inheritOutput: true };
const browserOptions = { env: { CHROMIUM_PATH }, inheritOutput: true };

const nodeTests = await run(
  'vitest',
  ['run', '--config', 'tests/performance/vitest.config.mts'],
  options,
);
const benchmarks = await run('vitest', ['bench', '--run'], options);
const bundled = await bundleForTests({ inheritOutput: true });
const browserTests = bundled.code
  ? bundled
  : await run('playwright', ['test', '--config', 'tests/performance'], browserOptions);
process.exit(nodeTests.code || benchmarks.code || browserTests.code);
