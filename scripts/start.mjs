// Builds the app for the browser and serves it together with the local back end.
import { exitWithError, installPackages, ROOT } from './lib/install.mjs';

installPackages();
const { SIGN_IN_HELP } = await import('../devserver/accounts.mjs');
const { bundle } = await import('./lib/bundle.mjs');
const { exitOnFailure } = await import('./lib/run.mjs');
const { createRequestHandler, listen } = await import('./lib/server.mjs');
const { readServerConfig } = await import('./lib/serverConfig.mjs');

const DEFAULT_PORT = 4173;

const upstreams = readServerConfig();

async function build() {
  console.log('Building the app …');
  exitOnFailure(await bundle('web', { folder: 'app' }));
  return createRequestHandler({ folder: `${ROOT}dist/app`, upstreams });
}

/** Tries the next port, not a random one: browsers keep a separate diary for each origin. */
async function listenAtFreePort(port) {
  try {
    // Requests wait for the build.
    return await listen(async (req, res) => (await requestHandler)(req, res), port);
  } catch (error) {
    if (error.code !== 'EADDRINUSE') exitWithError(`The app can’t use port ${port}: ${error.code}`);
    if (process.env.PORT) exitWithError(`Port ${port} is taken. Choose another one.`);
    console.log(
      `Port ${port} is taken. The next one has a diary of its own; that one's isn't lost.`,
    );
    return listenAtFreePort(port + 1);
  }
}

const { address } = await listenAtFreePort(Number(process.env.PORT || DEFAULT_PORT));
const requestHandler = build();
await requestHandler;
console.log(`\nDovu is ready: ${address}\n(Stop it with Ctrl+C.)\n`);
if (!upstreams.model)
  console.log('Photos are recognised as sample dishes. See “Photos” in README.md.\n');
console.log(SIGN_IN_HELP);
