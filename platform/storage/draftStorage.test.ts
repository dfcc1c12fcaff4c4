import { beforeEach, expect, it, vi } from 'vitest';
import { type draftStorage } from './draftStorage';

/** Simulated files. As on the device, neither writing nor replacing a file is atomic. */
const disk = vi.hoisted(() => {
  const files = new Map<string, string>();
  return {
    files,
    stepsLeft: Infinity,
    step(change: () => void) {
      if (disk.stepsLeft-- <= 0) throw new Error('Killed');
      change();
    },
  };
});

vi.mock('expo-file-system', () => ({
  Paths: { document: '' },
  File: class {
    constructor(
      _: string,
      public name: string,
    ) {}
    get exists() {
      return disk.files.has(this.name);
    }
    textSync = () => disk.files.get(this.name);
    delete = () => disk.step(() => disk.files.delete(this.name));
    create = () => disk.step(() => disk.files.set(this.name, ''));
    open = () => ({
      writeBytes: (bytes: Uint8Array) => {
        const text = new TextDecoder().decode(bytes);
        disk.step(() => disk.files.set(this.name, text.slice(0, 2)));
        disk.step(() => disk.files.set(this.name, text));
      },
      close() {},
    });
    moveSync(target: { name: string; exists: boolean; delete: () => void }) {
      if (target.exists) target.delete();
      disk.step(() => disk.files.set(target.name, disk.files.get(this.name) ?? ''));
      disk.files.delete(this.name);
    }
  },
}));

async function restart(): Promise<typeof draftStorage> {
  disk.stepsLeft = Infinity;
  vi.resetModules();
  // @ts-expect-error The extension selects the native variant instead of the `.web` one.
  return (await import('./draftStorage.ts')).draftStorage;
}

beforeEach(() => disk.files.clear());

it.each([0, 1, 2, 3, 4])(
  'keeps a complete draft if the app is killed after %i steps',
  async steps => {
    (await restart()).write('old');
    const app = await restart();
    disk.stepsLeft = steps;
    expect(() => app.write('new')).toThrow('Killed');

    const next = await restart();
    expect(next.read()).toBe(steps < 4 ? 'old' : 'new');
    next.write('newer');
    expect((await restart()).read()).toBe('newer');
  },
);

it('deletes its files when there is no draft', async () => {
  const app = await restart();
  app.write('old');
  app.write('');
  expect([(await restart()).read(), disk.files.size]).toEqual(['', 0]);
});
