import { expect, it, vi } from 'vitest';

vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('expo-file-system', () => ({
  Paths: {},
  Directory: class {
    exists = true;
    delete() {
      throw new Error('Operation not permitted');
    }
  },
}));

it('opens on phones even if old copies can’t be deleted', async () => {
  // @ts-expect-error The extension selects the native variant instead of the `.web` one.
  const { openStorage } = await import('./storage.ts');
  expect(() => openStorage('folder', 'name')).not.toThrow();
});
