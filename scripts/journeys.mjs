// Drives the built app in Chromium: `npm run journeys -- [file or title]`; builds it first
// unless told `--built`.
import { bundleForTests } from './lib/bundle.mjs';
import { provideChromium } from './lib/chromium.mjs';
import { installPackages } from './lib/install.mjs';
import { endIfFailed, run } from './lib/run.mjs';

installPackages();
const CHROMIUM_PATH = provideChromium();
const words = process.argv.slice(2).filter(word => word !== '--built');

if (!process.argv.includes('--built')) endIfFailed(await bundleForTests());

const args = ['test', '--config', 'tests/journeys/playwright.config.ts', ...words];
const { code } = await run('playwright', args, { env: { CHROMIUM_PATH }, show: true });
process.exit(code);
