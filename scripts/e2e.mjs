// Runs the e2e tests in Chromium: `npm run e2e -- [file or title]`. Bundles the app first,
// except with `--built`.
import { bundleForTests } from './lib/bundle.mjs';
import { ensureTestBrowsers } from './lib/chromium.mjs';
import { installPackages } from './lib/install.mjs';
import { exitOnFailure, run } from './lib/run.mjs';

installPackages();
const env = ensureTestBrowsers();
const extraArgs = process.argv.slice(2).filter(word => word !== '--built');

if (!process.argv.includes('--built')) exitOnFailure(await bundleForTests());

const args = ['test', '--config', 'tests/e2e/playwright.config.ts', ...extraArgs];
const { code } = await run('playwright', args, { env, inheritOutput: true });
process.exit(code);
