import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { authStorage } from '../../platform/signIn/authStorage';

const folder = vi.hoisted(() => ({ path: '' }));
const keychain = new Map();

vi.mock('../../platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('../../platform/storage/storage', async () => {
  const { createFileStorage } = await import('../../platform/storage/fileStorage');
  const { createNodeFileSystem } = await import('../nodeFileSystem');
  return {
    openStorage: (_, name) => createFileStorage(name, createNodeFileSystem(folder.path)),
  };
});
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

beforeEach(() => (folder.path = mkdtempSync(join(tmpdir(), 'session-'))));
afterEach(() => rmSync(folder.path, { recursive: true }));

const readFiles = () =>
  readdirSync(folder.path).map(name => readFileSync(join(folder.path, name), 'latin1'));

test('restores the latest session, stores it encrypted, and deletes it', async () => {
  const createSession = token => JSON.stringify({ token, user: { name: 'Ångström' } });
  for (const token of ['first', 'second', 'third']) {
    await authStorage.setItem('session', createSession(token));
    expect(await authStorage.getItem('session')).toBe(createSession(token));
  }
  await authStorage.setItem('session', createSession('last'));
  expect([...readFiles(), ...keychain.values()].join()).not.toContain('last');

  await authStorage.removeItem('session');
  expect(readFiles().join('').trim()).toMatch(/^[\d ]*$/);
  expect(await authStorage.getItem('session')).toBeNull();
});

test('without its key, which backups lack, a session isn’t restored', async () => {
  await authStorage.setItem('session', 'secret');
  keychain.clear();
  expect(await authStorage.getItem('session')).toBeNull();
});
