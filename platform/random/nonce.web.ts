import { toHex } from './hex';

export const createSecret = (): string => toHex(crypto.getRandomValues(new Uint8Array(32)));

export async function digest(text: string): Promise<string> {
  return toHex(
    new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text))),
  );
}
