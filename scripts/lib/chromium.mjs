import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const CHROMIUM_NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_PROGRAM = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
const HEADLESS_SHELL = 'chromium-headless-shell';

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

const findProgram = names =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap(folder => names.map(name => join(folder, name)))
    .find(isProgram);

const findChromium = () =>
  process.env.CHROMIUM_PATH ?? findProgram(CHROMIUM_NAMES) ?? [MAC_PROGRAM].find(isProgram);

/** Installs a package on Debian when run as root. */
function installPackage(name) {
  if (process.getuid?.() !== 0 || !isProgram('/usr/bin/apt-get')) return;
  console.log(`Installing ${name} for the e2e tests …`);
  const options = {
    stdio: 'ignore',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  };
  try {
    execFileSync('apt-get', ['update', '-qq'], options);
    execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', name], options);
  } catch (error) {
    console.log(error.message);
  }
}

/** Returns the path of Chromium or Chrome. */
export function ensureChromium() {
  if (!findChromium()) installPackage('chromium');
  const path = findChromium();
  if (path) return path;
  throw new Error(
    'The e2e tests need Chromium or Chrome. Install it, or name its program in CHROMIUM_PATH.',
  );
}

/**
 * Returns the environment variables of the e2e tests. Most tests run in Chromium's headless shell, if
 * possible, because it needs half the processor time. It has no camera.
 */
export function ensureTestBrowsers() {
  const CHROMIUM_PATH = ensureChromium();
  if (!findProgram([HEADLESS_SHELL])) installPackage(HEADLESS_SHELL);
  return { CHROMIUM_PATH, HEADLESS_SHELL_PATH: findProgram([HEADLESS_SHELL]) };
}
