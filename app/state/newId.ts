import { randomBytes } from '@/platform/random/randomBytes';

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** An id that nobody can guess, of letters that need no escaping in addresses. */
export const newId = (): string =>
  Array.from(randomBytes(21), byte => ALPHABET[byte % ALPHABET.length]).join('');
