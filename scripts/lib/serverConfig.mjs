import { existsSync, readFileSync } from 'node:fs';
import { ROOT } from './install.mjs';

const VARIABLES = ['MODEL_URL', 'MODEL_NAME', 'MODEL_KEY', 'PRODUCTS_URL'];

const environment = { ...process.env };
// Hide these from child processes. They are set to '' instead of deleted, because Expo loads
// missing variables from `.env` and logs them.
for (const name of VARIABLES) process.env[name] = '';

function exitWithError(message) {
  console.error(message);
  process.exit(1);
}

const isHttpUrl = text => URL.canParse(text) && /^https?:/.test(text);

/**
 * Reads the upstream services of the local back end from the environment or `.env`: a vision model
 * (MODEL_URL up to `/v1`, MODEL_NAME and MODEL_KEY), and Open Food Facts, unless PRODUCTS_URL is
 * "off". Bundles and tests don't have access to them.
 */
export function readServerConfig() {
  const file = `${ROOT}.env`;
  const text = existsSync(file) ? readFileSync(file, 'utf8') : '';
  // Matches `NAME=value`, with optional quotes and a trailing comment.
  const entries = [
    ...text.matchAll(/^\s*(?:export )?(\w+)\s*=[ \t]*(["']?)(.*?)\2\s*(?:\s#.*)?$/gm),
  ];
  const {
    MODEL_URL: url,
    MODEL_NAME: name,
    MODEL_KEY: key,
    PRODUCTS_URL: products = 'https://world.openfoodfacts.org',
    EXPO_PUBLIC_SUPPORT_EMAIL: contact,
  } = { ...Object.fromEntries(entries.map(([, name, , value]) => [name, value])), ...environment };
  if (url && !isHttpUrl(url)) {
    exitWithError(`MODEL_URL is "${url}". It looks like this: http://localhost:1234/v1`);
  }
  const isOff = products === 'off' || !products;
  if (!isOff && !isHttpUrl(products))
    exitWithError(`PRODUCTS_URL is "${products}", not an address or "off".`);
  return {
    model: url ? { url, name, key } : undefined,
    products: isOff ? undefined : { url: products, contact },
  };
}
