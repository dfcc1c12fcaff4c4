import { toHex } from './hex';

/** A fresh text that nobody can guess. */
export const createSecret = (): string => toHex(crypto.getRandomValues(new Uint8Array(32)));

/** The text's SHA-256 digest in lower-case hexadecimal digits. */
export async function digest(text: string): Promise<string> {
  return toHex(
    new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))),
  );
}
