import { installPackages, ROOT } from './lib/install.mjs';
import { bundle } from './lib/bundle.mjs';
import { SIGN_IN_HELP } from '../devserver/accounts.mjs';
import { exitOnFailure } from './lib/run.mjs';
import { serve } from './lib/server.mjs';
import { readServerConfig } from './lib/serverConfig.mjs';

const DEFAULT_PORT = 4173;

const upstreams = readServerConfig();
installPackages();
console.log('Building the app …');
exitOnFailure(await bundle('web'));

const settings = { folder: `${ROOT}dist/web`, upstreams };

/** Tries the next port, not a random one: browsers keep a separate diary for each origin. */
const serveAtFreePort = port =>
  serve({ ...settings, port }).catch(error => {
    if (error.code !== 'EADDRINUSE' || process.env.PORT) throw error;
    console.log(
      `Port ${port} is taken. The next one has a diary of its own; that one's isn't lost.`,
    );
    return serveAtFreePort(port + 1);
  });

const { address } = await serveAtFreePort(Number(process.env.PORT ?? DEFAULT_PORT));
console.log(`\nDovu is ready: ${address}\n(Stop it with Ctrl+C.)\n\n${SIGN_IN_HELP}`);
