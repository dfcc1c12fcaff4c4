// Serves an existing bundle, for example to the e2e tests: `node scripts/serve.mjs [port]`.
import { ROOT } from './lib/install.mjs';
import { serve } from './lib/server.mjs';

const { address } = await serve({ folder: `${ROOT}dist/web`, port: Number(process.argv[2] ?? 0) });
console.log(address);
