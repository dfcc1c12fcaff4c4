// Runs the app with fast refresh, in the browser and in development builds on phones
// (`npx expo run:android` or `run:ios`).
import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import { INSTALL_LINK_HELP, SIGN_IN_HELP } from '../devserver/accounts.mjs';
import { createDevServer } from '../devserver/devServer.mjs';
import { installPackages, ROOT } from './lib/install.mjs';
import { readServerConfig } from './lib/serverConfig.mjs';

const settings = readServerConfig();
installPackages();
console.log(`\n${SIGN_IN_HELP}\n${INSTALL_LINK_HELP}\n`);

// The bundler proxies requests to this server (metro.config.js) and doesn't get its settings.
const handleRequest = createDevServer(settings);
const server = createServer(async (req, res) => {
  if (!(await handleRequest(req, res))) res.writeHead(404).end();
});
await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));

const bundler = spawn('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], {
  cwd: ROOT,
  env: {
    ...process.env,
    LOCAL_BACK_END: `http://127.0.0.1:${server.address().port}`,
    // Versions are pinned, so hide Expo's advice to change them.
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
  },
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
// Ctrl+C is sent to both processes. Wait for the bundler to exit.
process.on('SIGINT', () => {});
bundler.on('exit', code => process.exit(code ?? 1));
