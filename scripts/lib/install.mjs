import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('../../', import.meta.url));

export function exitWithError(message) {
  console.error(message);
  process.exit(1);
}

const runNpm = (args, stdio) =>
  execFileSync('npm', args, { cwd: ROOT, stdio, shell: process.platform === 'win32' });

function isSuccessful(callback) {
  try {
    callback();
    return true;
  } catch {
    return false;
  }
}

/** Doesn't use the `engines` of other packages, since it runs before they are installed. */
function checkNodeVersion() {
  const { engines } = JSON.parse(readFileSync(`${ROOT}package.json`, 'utf8'));
  const minVersion = engines.node.replace('>=', '');
  const { node } = process.versions;
  if (node.localeCompare(minVersion, 'en', { numeric: true }) < 0)
    exitWithError(`Dovu needs Node ${minVersion} or newer. This is Node ${node}.`);
}

/**
 * Installs missing or outdated packages. Scripts that `package.json` lists call this before they import
 * any package.
 */
export function installPackages() {
  checkNodeVersion();
  const installedLock = `${ROOT}node_modules/.package-lock.json`;
  const projectLock = `${ROOT}package-lock.json`;
  const isInstalled = existsSync(installedLock);
  if (isInstalled && statSync(installedLock).mtimeMs >= statSync(projectLock).mtimeMs) return;
  // In a fresh checkout the lock file is always newer, so compare the installed versions.
  if (isInstalled && isSuccessful(() => runNpm(['ls', '--depth=0', '--silent'], 'ignore'))) return;

  // Without a connection, `npm ci` would retry for minutes.
  if (!isSuccessful(() => runNpm(['view', 'expo', 'version', '--fetch-retries=0'], 'ignore')))
    exitWithError('The packages can’t be installed: npm can’t reach its registry. Are you online?');
  console.log('Installing packages (once, about a minute) …');
  const args = ['ci', '--no-audit', '--no-fund', '--loglevel=error'];
  if (!isSuccessful(() => runNpm(args, 'inherit')))
    exitWithError('The packages can’t be installed, for the reason above.');
}
