import { existsSync, readFileSync } from 'node:fs';
import { ROOT } from './install.mjs';

const NAMES = ['MODEL_URL', 'MODEL_NAME', 'MODEL_KEY', 'PRODUCTS_URL'];

const environment = { ...process.env };
// Hide these from child processes. They are set to '' instead of deleted, because Expo loads
// missing variables from `.env` and logs them.
for (const name of NAMES) process.env[name] = '';

function exitWithError(complaint) {
  console.error(complaint);
  process.exit(1);
}

const isAddress = text => URL.canParse(text) && /^https?:/.test(text);

/**
 * Reads the upstream services of the local back end from the environment or `.env`: a vision model
 * (MODEL_URL up to `/v1`, MODEL_NAME and MODEL_KEY), and Open Food Facts, unless PRODUCTS_URL is
 * "off". Bundles and tests don't have access to them.
 */
export function readServerConfig() {
  const file = `${ROOT}.env`;
  const lines = existsSync(file) ? readFileSync(file, 'utf8') : '';
  const entries = [
    ...lines.matchAll(/^\s*(?:export )?(\w+)\s*=[ \t]*(["']?)(.*?)\2\s*(?:\s#.*)?$/gm),
  ];
  const {
    MODEL_URL: url,
    MODEL_NAME: name,
    MODEL_KEY: key,
    PRODUCTS_URL: products = 'https://world.openfoodfacts.org',
    EXPO_PUBLIC_SUPPORT_EMAIL: contact,
  } = { ...Object.fromEntries(entries.map(([, name, , value]) => [name, value])), ...environment };
  if (url && !isAddress(url)) {
    exitWithError(`MODEL_URL is "${url}". It looks like this: http://localhost:1234/v1`);
  }
  const isOff = products === 'off' || !products;
  if (!isOff && !isAddress(products))
    exitWithError(`PRODUCTS_URL is "${products}", not an address or "off".`);
  return {
    model: url ? { url, name, key } : undefined,
    products: isOff ? undefined : { url: products, contact },
  };
}
