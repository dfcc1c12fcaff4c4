import { installPackages, ROOT } from './lib/install.mjs';
import { bundle } from './lib/bundle.mjs';
import { SAMPLES } from '../devserver/accounts.mjs';
import { readModelSettings } from './lib/model.mjs';
import { serve } from './lib/server.mjs';

const USUAL_PORT = 4173;

installPackages();
console.log('Building the app …');
const { code, output } = await bundle('web');
if (code !== 0) {
  console.error(output);
  process.exit(code);
}

const settings = { folder: `${ROOT}dist/web`, model: readModelSettings() };
const port = Number(process.env.PORT ?? USUAL_PORT);
let hint = '';
const { address } = await serve({ ...settings, port }).catch(error => {
  if (error.code !== 'EADDRINUSE' || process.env.PORT) throw error;
  hint = `Port ${port} is taken. This address has a diary of its own: that of the usual one isn't lost.\n`;
  return serve(settings);
});
console.log(`\nDovu is ready: ${address}\n${hint}(Stop it with Ctrl+C.)\n\n${SAMPLES}`);
