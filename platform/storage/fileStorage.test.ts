import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { createFileStorage } from './fileStorage';
import { createNodeFileSystem } from './nodeFileSystem';
import { type AppendOnlyStorage } from './types';

let folder = '';
beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'dovu-lines-'))));
afterEach(() => rmSync(folder, { recursive: true }));

const open = () => createFileStorage('lines', createNodeFileSystem(folder));

const readText = async (lines: AppendOnlyStorage) => (await lines.read()).lines.join('');

it.each([
  { what: 'nothing', damage: () => '', found: 'old' },
  { what: 'a part', damage: (text: string) => text.slice(0, 6), found: 'old' },
  { what: 'a gap', damage: (text: string) => text.replace('new', '\0\0\0'), found: 'old' },
  { what: 'all but a later change', damage: (text: string) => `${text}\0\0`, found: 'new' },
])('survives a power loss that leaves $what of a new file', async ({ damage, found }) => {
  const lines = open();
  await lines.append('old\n');
  await lines.replace(['new\n', 'newer\n']);
  const file = join(folder, 'lines');
  writeFileSync(file, damage(readFileSync(file, 'latin1')));

  const reopened = open();
  expect(await reopened.exists()).toBe(true);
  expect(await readText(reopened)).toContain(found);
  await reopened.append('last\n');
  const text = await readText(open());
  expect(text.trim().split(/\s+/)).toEqual(
    found === 'old' ? ['old', 'last'] : ['new', 'newer', 'last'],
  );
});

it.each([
  { what: 'once', failures: 1 },
  { what: 'and the old one can’t be restored at first', failures: 2 },
])('keeps using the old file if a new one can’t replace it $what', async ({ failures }) => {
  let failuresLeft = failures;
  const files = createNodeFileSystem(folder);
  const lines = createFileStorage('lines', {
    ...files,
    move(from, to) {
      if (to === 'lines' && failuresLeft-- > 0) throw new Error('Refused');
      return files.move(from, to);
    },
  });
  await lines.append('old\n');
  await expect(lines.replace(['new\n'])).rejects.toThrow('Refused');
  await lines.append('since\n');
  expect(await readText(open())).toBe('old\nsince\n');
});
