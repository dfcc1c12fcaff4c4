import { installPackages, ROOT } from './lib/install.mjs';
import { bundle } from './lib/bundle.mjs';
import { SAMPLES } from '../devserver/accounts.mjs';
import { endIfFailed } from './lib/run.mjs';
import { serve } from './lib/server.mjs';
import { readSettings } from './lib/settings.mjs';

const USUAL_PORT = 4173;

const others = readSettings();
installPackages();
console.log('Building the app …');
endIfFailed(await bundle('web'));

const settings = { folder: `${ROOT}dist/web`, others };

/** Takes the next port when one is taken, so that the same diary is found there the next time, too. */
const serveFrom = port =>
  serve({ ...settings, port }).catch(error => {
    if (error.code !== 'EADDRINUSE' || process.env.PORT) throw error;
    console.log(
      `Port ${port} is taken. The next one has a diary of its own; that one's isn't lost.`,
    );
    return serveFrom(port + 1);
  });

const { address } = await serveFrom(Number(process.env.PORT ?? USUAL_PORT));
console.log(`\nDovu is ready: ${address}\n(Stop it with Ctrl+C.)\n\n${SAMPLES}`);
