import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';
import { toHex } from './hex';

/** A fresh text that nobody can guess. */
export const createSecret = (): string => toHex(getRandomBytes(32));

/** The text's SHA-256 digest in lower-case hexadecimal digits. */
export const digest = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
