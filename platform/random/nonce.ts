import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';
import { toHex } from './hex';

/** Returns a cryptographically secure random string. */
export const createSecret = (): string => toHex(getRandomBytes(32));

/** SHA-256 in lower-case hexadecimal. */
export const digest = (text: string): Promise<string> =>
  digestStringAsync(CryptoDigestAlgorithm.SHA256, text);
