import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('../../', import.meta.url));

/** Installs missing or outdated packages. */
export function installPackages() {
  const installedLock = `${ROOT}node_modules/.package-lock.json`;
  const projectLock = `${ROOT}package-lock.json`;
  const isInstalled = existsSync(installedLock);
  if (isInstalled && statSync(installedLock).mtimeMs >= statSync(projectLock).mtimeMs) return;
  if (isInstalled && !isOutdated()) return;
  console.log('Installing packages (once, about a minute) …');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: ROOT,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
}

/** In a fresh checkout the lock file is always newer, so compare the installed versions. */
function isOutdated() {
  try {
    execFileSync('npm', ['ls', '--depth=0', '--silent'], {
      cwd: ROOT,
      stdio: 'ignore',
      shell: process.platform === 'win32',
    });
    return false;
  } catch {
    return true;
  }
}
