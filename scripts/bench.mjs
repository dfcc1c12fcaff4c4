// Measures what the app must stay quick at, with years of data, as ratios within one run.
import { installPackages } from './lib/install.mjs';
import { run } from './lib/run.mjs';

installPackages();

// A released app runs without the checks that development adds to the store.
const options = { env: { NODE_ENV: 'production' }, show: true };

const speed = await run('vitest', ['run', '--config', 'tests/speed/vitest.config.mts'], options);
const others = await run('vitest', ['bench', '--run'], options);
process.exit(speed.code || others.code);
