import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { exitWithError, ROOT } from './install.mjs';

const isHttpUrl = text => URL.canParse(text) && /^https?:/.test(text);

/**
 * Reads the upstream services of the local back end from the environment or `.env`: a vision model
 * (MODEL_URL up to `/v1`, MODEL_NAME and MODEL_KEY), and Open Food Facts, unless PRODUCTS_URL is
 * "off". Bundles don't contain them, since their names don't begin with EXPO_PUBLIC_.
 */
export function readServerConfig() {
  const file = `${ROOT}.env`;
  const {
    MODEL_URL: url,
    MODEL_NAME: name,
    MODEL_KEY: key,
    PRODUCTS_URL: products = 'https://world.openfoodfacts.org',
    EXPO_PUBLIC_SUPPORT_EMAIL: contact,
  } = { ...(existsSync(file) && parseEnv(readFileSync(file, 'utf8'))), ...process.env };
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
