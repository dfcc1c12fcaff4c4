import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { createNodeFileSystem } from '@/tests/nodeFileSystem';
import { createRandom } from '@/tests/random';
import { createFileStorage } from './fileStorage';
import { type LogStorage } from './types';

/** `ROUNDS=1000 npx vitest run fileStorage` runs a longer test, `SEED=7 ROUNDS=1` repeats a round. */
const ROUNDS = Number(process.env.ROUNDS ?? 20);
const FIRST_SEED = Number(process.env.SEED ?? Date.now() % 1_000_000);
const BLOCK = 4096;

let folder = '';
beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'dovu-lines-'))));
afterEach(() => rmSync(folder, { recursive: true }));

const open = () => createFileStorage('lines', createNodeFileSystem(folder));

async function replace(storage: LogStorage, name: string) {
  const createLines = (kind: string) =>
    Array.from({ length: 100 }, (_, index) => `${name} ${kind} ${index} ${'.'.repeat(500)}\n`);
  const log = { lines: createLines('line'), archive: createLines('archived') };
  const finish = await storage.replace(log);
  return finish(`${name} last\n`);
}

const readAll = async (storage: LogStorage) => {
  const log = await storage.read();
  return log?.archive?.readAll() ?? log?.lines ?? '';
};

it('returns to the old log if a power loss has damaged the new one', async () => {
  await open().append('old\n');
  for (let seed = FIRST_SEED; seed < FIRST_SEED + ROUNDS; seed++) {
    const random = createRandom(seed);
    const storage = open();
    const before = await readAll(storage);
    await replace(storage, `log ${seed}`);
    await storage.append('changed\n');

    // Blocks that didn't reach the disk are missing at the end, or contain zeros.
    const path = join(folder, 'lines.new');
    const bytes = readFileSync(path);
    const start = random(Math.ceil(bytes.length / BLOCK)) * BLOCK;
    const isCut = random(2) === 0;
    writeFileSync(
      path,
      isCut
        ? bytes.subarray(0, start)
        : bytes.fill(0, start, Math.min(start + BLOCK, bytes.length)),
    );

    const restored = await readAll(open());
    // Only the lines that were appended to the new log may be damaged.
    const isComplete = restored.includes(`log ${seed} archived 99`);
    expect(isComplete || restored === before, `SEED=${seed}`).toBe(true);
    if (isComplete) expect(restored, `SEED=${seed}`).toContain(`log ${seed} line 0`);
  }
});

it('keeps using the old log if a new one can’t be written', async () => {
  const files = createNodeFileSystem(folder);
  const storage = createFileStorage('lines', {
    ...files,
    write(name, text, offset) {
      if (name === 'lines.new' && text.includes('archived 50')) throw new Error('No space left');
      return files.write(name, text, offset);
    },
  });
  await storage.append('old\n');
  await expect(replace(storage, 'new')).rejects.toThrow('No space left');
  await storage.append('since\n');
  expect(await readAll(open())).toBe('old\nsince\n');
});

it('restores logs that a test build was replacing when it was killed', async () => {
  for (const name of ['lines.former', 'lines.next']) {
    writeFileSync(join(folder, name), 'old\n');
    const storage = open();
    expect(await storage.exists()).toBe(true);
    expect(await readAll(storage)).toBe('old\n');
    rmSync(join(folder, 'lines'));
  }
});

it('loses nothing if a test build is started in between', async () => {
  const storage = open();
  await storage.append('old\n');
  await replace(storage, 'new');
  await storage.append('since\n');
  // It deletes these before it finds out that it can't read the log.
  for (const name of ['lines.former', 'lines.next']) rmSync(join(folder, name), { force: true });
  expect(await readAll(open())).toContain('since\n');
});
