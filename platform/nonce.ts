import {
  CryptoDigestAlgorithm,
  CryptoEncoding,
  digestStringAsync,
  getRandomBytes,
} from 'expo-crypto';

const toHex = (bytes: Uint8Array) =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

/** A fresh text that nobody can guess. */
export const createSecret = (): string => toHex(getRandomBytes(32));

/** The text's SHA-256 digest, in lower-case hexadecimal digits or in Base64. */
export const digest = (text: string, encoding = CryptoEncoding.HEX): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text, { encoding });
