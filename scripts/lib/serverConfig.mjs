import { existsSync, readFileSync } from 'node:fs';
import { ROOT } from './install.mjs';

const NAMES = ['MODEL_URL', 'MODEL_NAME', 'MODEL_KEY', 'PRODUCTS_URL'];

const given = { ...process.env };
// No program that is run from here gets them. The bundler would read those that aren't set from `.env`
// by itself, and write them into its log.
for (const name of NAMES) process.env[name] = '';

function stopWith(complaint) {
  console.error(complaint);
  process.exit(1);
}

const isAddress = text => URL.canParse(text) && /^https?:/.test(text);

/**
 * Whom the local back end asks for whoever tries the app, as the environment or `.env` says: a vision
 * model (MODEL_URL up to `/v1`, MODEL_NAME and MODEL_KEY), and Open Food Facts, unless PRODUCTS_URL is
 * "off". Neither the built app nor a test gets to know them.
 */
export function readServerConfig() {
  const file = `${ROOT}.env`;
  const lines = existsSync(file) ? readFileSync(file, 'utf8') : '';
  const written = [
    ...lines.matchAll(/^\s*(?:export )?(\w+)\s*=[ \t]*(["']?)(.*?)\2\s*(?:\s#.*)?$/gm),
  ];
  const {
    MODEL_URL: url,
    MODEL_NAME: name,
    MODEL_KEY: key,
    PRODUCTS_URL: products = 'https://world.openfoodfacts.org',
    EXPO_PUBLIC_SUPPORT_EMAIL: contact,
  } = { ...Object.fromEntries(written.map(([, name, , value]) => [name, value])), ...given };
  if (url && !isAddress(url)) {
    stopWith(`MODEL_URL is "${url}". It looks like this: http://localhost:1234/v1`);
  }
  const isOff = products === 'off' || !products;
  if (!isOff && !isAddress(products))
    stopWith(`PRODUCTS_URL is "${products}", not an address or "off".`);
  return {
    model: url ? { url, name, key } : undefined,
    products: isOff ? undefined : { url: products, contact },
  };
}
