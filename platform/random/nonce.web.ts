import { toHex } from './hex';

/** Returns a cryptographically secure random string. */
export const createSecret = (): string => toHex(crypto.getRandomValues(new Uint8Array(32)));

/** SHA-256 in lower-case hexadecimal. */
export async function digest(text: string): Promise<string> {
  return toHex(
    new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))),
  );
}
