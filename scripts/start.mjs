import { installPackages, ROOT } from './lib/install.mjs';
import { bundle } from './lib/bundle.mjs';
import { SAMPLES } from '../devserver/accounts.mjs';
import { serve } from './lib/server.mjs';

const USUAL_PORT = 4173;

installPackages();
console.log('Building the app …');
const { code, output } = await bundle('web');
if (code !== 0) {
  console.error(output);
  process.exit(code);
}

const folder = `${ROOT}dist/web`;
const port = Number(process.env.PORT ?? USUAL_PORT);
const { address } = await serve({ folder, port }).catch(error => {
  if (error.code !== 'EADDRINUSE' || process.env.PORT) throw error;
  return serve({ folder });
});
console.log(`\nDovu is ready: ${address}\n(Stop it with Ctrl+C.)\n\n${SAMPLES}`);
