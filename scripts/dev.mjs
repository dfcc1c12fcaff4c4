// Runs the app with fast refresh, in the browser and in development builds on phones
// (`npx expo run:android` or `run:ios`). The bundler also serves the local back end (metro.config.js).
import { spawn } from 'node:child_process';
import { installPackages, ROOT } from './lib/install.mjs';

installPackages();
const { INSTALL_LINK_HELP, SIGN_IN_HELP } = await import('../devserver/accounts.mjs');
const { readServerConfig } = await import('./lib/serverConfig.mjs');

// Exits if it is invalid.
readServerConfig();
console.log(`\n${SIGN_IN_HELP}\n${INSTALL_LINK_HELP}\n`);

// The bundler would exit if it can’t open a browser. WSL uses the one of Windows.
const hasBrowser =
  process.platform !== 'linux' ||
  ['DISPLAY', 'WAYLAND_DISPLAY', 'WSL_DISTRO_NAME'].some(name => process.env[name]);

const bundler = spawn('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], {
  cwd: ROOT,
  // Versions are pinned, so hide Expo's advice to change them.
  env: {
    ...(!hasBrowser && { BROWSER: 'none' }),
    ...process.env,
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
  },
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
// Ctrl+C is sent to both processes. Wait for the bundler to exit.
process.on('SIGINT', () => {});
bundler.on('exit', code => process.exit(code ?? 1));
