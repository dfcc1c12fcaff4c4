import { randomBytes } from '@/platform/random/randomBytes';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** Returns an unguessable, URL-safe ID. */
export const newId = (): string =>
  Array.from(randomBytes(21), byte => ALPHABET[byte % ALPHABET.length]).join('');
