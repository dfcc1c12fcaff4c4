import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const PROGRAM_NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const MAC_PROGRAM = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

function isProgram(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return [
    ...folders.flatMap(folder => PROGRAM_NAMES.map(name => join(folder, name))),
    MAC_PROGRAM,
  ].find(isProgram);
}

/** Finds a browser for the e2e tests. Installs one on Debian when run as root. */
export function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  if (process.getuid?.() !== 0 || !isProgram('/usr/bin/apt-get')) {
    throw new Error(
      'The e2e tests need Chromium or Chrome. Install it, or name its program in CHROMIUM_PATH.',
    );
  }
  console.log('Installing Chromium for the e2e tests …');
  const options = { stdio: ['ignore', 'ignore', 'inherit'], env: aptEnvironment() };
  execFileSync('apt-get', ['update', '-qq'], options);
  execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], options);
  return findChromium();
}

const aptEnvironment = () => ({ ...process.env, DEBIAN_FRONTEND: 'noninteractive' });
