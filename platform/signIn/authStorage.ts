import {
  aesDecryptAsync,
  AESEncryptionKey,
  aesEncryptAsync,
  AESKeySize,
  AESSealedData,
} from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { reportError } from '@/platform/errors/errors';
import { fromHex, toHex } from '@/platform/random/hex';
import { type AuthStorage } from './authStorage.types';
import { openStorage } from '@/platform/storage/storage';

const FOLDER = 'sessions';
const { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: keychainAccessible } = SecureStore;

// Secure storage is too small for a session (about 2 KB), so it only holds the encryption key.
async function readKey(name: string): Promise<AESEncryptionKey | undefined> {
  const stored = await SecureStore.getItemAsync(name, { keychainAccessible });
  return stored ? AESEncryptionKey.import(stored, 'base64') : undefined;
}

async function createKey(name: string): Promise<AESEncryptionKey> {
  const key = await AESEncryptionKey.generate(AESKeySize.AES256);
  await SecureStore.setItemAsync(name, await key.encoded('base64'), { keychainAccessible });
  return key;
}

async function decrypt(encrypted: string, key: AESEncryptionKey): Promise<string | null> {
  try {
    // Android doesn't accept Base64 here.
    const bytes = await aesDecryptAsync(AESSealedData.fromCombined(fromHex(encrypted)), key);
    // Android may append zeros.
    return new TextDecoder().decode(bytes).split('\0', 1)[0] ?? null;
  } catch (error) {
    reportError(error, 'warning');
    return null;
  }
}

async function replaceLine(name: string, line: string) {
  const storage = openStorage(FOLDER, name);
  await storage.read();
  const finish = await storage.replace({ lines: [line], archive: [] });
  await finish('');
  return storage;
}

export const authStorage: AuthStorage = {
  async getItem(name) {
    const log = await openStorage(FOLDER, name).read();
    const encrypted = log?.lines.trim();
    if (!encrypted) return null;
    // A restored backup contains the file without its key. The user has to sign in again.
    const key = await readKey(name);
    return key ? decrypt(encrypted, key) : null;
  },
  async setItem(name, value) {
    const key = (await readKey(name)) ?? (await createKey(name));
    const encrypted = await aesEncryptAsync(new TextEncoder().encode(value), key);
    const line = `${toHex(await encrypted.combined())}\n`;
    await replaceLine(name, line);
  },
  async removeItem(name) {
    // `openStorage` can't delete files, so an empty line replaces the session.
    if (!(await openStorage(FOLDER, name).exists())) return;
    const storage = await replaceLine(name, '\n');
    await storage.deleteOldLogs();
  },
};
