import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { authStorage } from '../../platform/signIn/authStorage';

const files = new Map();
const keychain = new Map();

vi.mock('../../platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('../../platform/storage/storage', () => ({
  openStorage: (folder, name) => ({
    exists: async () => files.has(name),
    read: async () => ({ lines: [files.get(name) ?? ''] }),
    async replace(chunks) {
      files.set(name, '');
      for await (const chunk of chunks) files.set(name, files.get(name) + chunk);
    },
  }),
}));
vi.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
  getItemAsync: async name => keychain.get(name) ?? null,
  setItemAsync: async (name, value) => void keychain.set(name, value),
}));

// As on Android: sealed data only accepts bytes, and decrypted data has padding.
vi.mock('expo-crypto', () => {
  const ALGORITHM = 'aes-256-gcm';
  const createKey = bytes => ({ bytes, encoded: async encoding => bytes.toString(encoding) });
  return {
    AESKeySize: { AES256: 256 },
    AESEncryptionKey: {
      generate: async size => createKey(randomBytes(size / 8)),
      import: async (text, encoding) => createKey(Buffer.from(text, encoding)),
    },
    AESSealedData: {
      fromCombined(bytes) {
        if (!ArrayBuffer.isView(bytes)) throw new TypeError('Expected bytes');
        return bytes;
      },
    },
    async aesEncryptAsync(bytes, { bytes: secret }) {
      const initializationVector = randomBytes(12);
      const cipher = createCipheriv(ALGORITHM, secret, initializationVector);
      const sealed = [
        initializationVector,
        cipher.update(bytes),
        cipher.final(),
        cipher.getAuthTag(),
      ];
      return { combined: async () => new Uint8Array(Buffer.concat(sealed)) };
    },
    async aesDecryptAsync(sealed, { bytes: secret }) {
      const cipher = createDecipheriv(ALGORITHM, secret, sealed.subarray(0, 12));
      cipher.setAuthTag(sealed.subarray(-16));
      const text = cipher.update(sealed.subarray(12, -16));
      return new Uint8Array(Buffer.concat([text, cipher.final(), Buffer.alloc(16)]));
    },
  };
});

test('restores a session, and stores it encrypted', async () => {
  const session = JSON.stringify({ access_token: 'secret', user: { name: 'Ångström' } });
  await authStorage.setItem('session', session);
  expect(await authStorage.getItem('session')).toBe(session);
  expect([...files.values(), ...keychain.values()].join()).not.toContain('secret');

  keychain.clear();
  expect(await authStorage.getItem('session')).toBeNull();
});
