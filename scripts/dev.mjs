// Runs the app as it is written: each saved change is seen at once, in the browser and in the app that
// `npx expo run:android` or `run:ios` has put on a phone.
import { spawn } from 'node:child_process';
import { createServer } from 'node:http';
import { INSTALL_LINK_HELP, SIGN_IN_HELP } from '../devserver/accounts.mjs';
import { createDevServer } from '../devserver/devServer.mjs';
import { installPackages, ROOT } from './lib/install.mjs';
import { readServerConfig } from './lib/serverConfig.mjs';

const settings = readServerConfig();
installPackages();
console.log(`\n${SIGN_IN_HELP}\n${INSTALL_LINK_HELP}\n`);

// The bundler hands on to it what is for it (metro.config.js), and needn't know its settings.
const answer = createDevServer(settings);
const server = createServer(async (req, res) => {
  if (!(await answer(req, res))) res.writeHead(404).end();
});
await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));

const bundler = spawn('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], {
  cwd: ROOT,
  env: {
    ...process.env,
    LOCAL_BACK_END: `http://127.0.0.1:${server.address().port}`,
    // The versions are pinned: nobody should follow its advice to change them.
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
  },
  stdio: 'inherit',
  shell: process.platform === 'win32',
});
// Ctrl+C is for both; the bundler takes its leave first.
process.on('SIGINT', () => {});
bundler.on('exit', code => process.exit(code ?? 1));
