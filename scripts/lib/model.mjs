import { existsSync, readFileSync } from 'node:fs';
import { ROOT } from './install.mjs';

/**
 * The vision model that somebody names for trying the app, in the environment or in `.env`: MODEL_URL
 * (up to `/v1`), MODEL_NAME and MODEL_KEY. Neither the built app nor a test gets to know them.
 */
export function readModelSettings() {
  const file = `${ROOT}.env`;
  const lines = existsSync(file) ? readFileSync(file, 'utf8') : '';
  const written = [
    ...lines.matchAll(/^\s*(?:export )?(MODEL_\w+)\s*=\s*(["']?)(.*?)\2\s*(?:\s#.*)?$/gm),
  ];
  const all = {
    ...Object.fromEntries(written.map(([, name, , value]) => [name, value])),
    ...process.env,
  };
  const { MODEL_URL: url, MODEL_NAME: name, MODEL_KEY: key } = all;
  if (url && !(URL.canParse(url) && /^https?:/.test(url))) {
    console.error(`MODEL_URL is "${url}". It looks like this: http://localhost:1234/v1`);
    process.exit(1);
  }
  return url ? { url, name, key } : undefined;
}
