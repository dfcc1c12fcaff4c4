import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createNodeFileSystem } from '@/platform/storage/nodeFileSystem';
import { createDiaryHistory } from '@/tests/diaryHistory';
import { isEntitySlice, type PlainObject } from './patches';
import { encodeLine } from './lines';
import { createPersistor } from './persistor';
import { getSourceLine } from './lazy';

/** `DAYS=1825 ROUNDS=2000 npx vitest run damage` runs a longer test. */
const DAYS = Number(process.env.DAYS ?? 60);
const ROUNDS = Number(process.env.ROUNDS ?? 60);
const MAX_RANGE_LENGTH = 20_000;

const folder = mkdtempSync(join(tmpdir(), 'dovu-damage-'));
afterAll(() => rmSync(folder, { recursive: true }));

const reportError = vi.hoisted(() => vi.fn());
vi.mock('@/platform/errors/errors', () => ({ reportError }));

async function open(name: string) {
  let slices: PlainObject = {};
  const persistor = createPersistor({
    storage: createFileStorage(name, createNodeFileSystem(folder)),
    migrations: { 6: state => state },
    sortComparers: {},
    recalculators: {},
    getSlices: () => slices,
    setSlices: restored => (slices = restored),
    wasDataDeleted: () => false,
    onDataDeleted() {},
    subscribe() {},
    runAfterStartup() {},
  });
  await persistor.restore();
  return { persistor, getSlices: () => slices, setSlices: (next: PlainObject) => (slices = next) };
}

/** Returns each record's line. Lazy records keep theirs, since parsing them is slow. */
function getLines(slices: PlainObject) {
  const lines = new Map<string, string>();
  for (const [name, slice] of Object.entries(slices)) {
    const entities = isEntitySlice(slice) ? slice.entities : { [name]: { slice } };
    for (const [id, record] of Object.entries(entities)) {
      const path = isEntitySlice(slice) ? [name, 'entities', id] : [name];
      lines.set(path.join(), getSourceLine(record as PlainObject) ?? encodeLine([[path, record]]));
    }
  }
  return lines;
}

let undamaged = Buffer.alloc(0);
let records = new Map<string, string>();

beforeAll(async () => {
  const { persistor, getSlices, setSlices } = await open('undamaged');
  const { mealsDiary, ...slices } = createDiaryHistory(DAYS, '2026-12-01');
  setSlices({ ...slices, mealsDiary });
  await persistor.flush();
  // Only the index of a compacted file contains this word.
  await vi.waitFor(() =>
    expect(readFileSync(join(folder, 'undamaged'), 'latin1')).toContain('table'),
  );
  // Appends changes of days throughout the snapshot, some of which change twice.
  const { ids, entities } = mealsDiary;
  for (let index = 0; index < DAYS / 2; index++) {
    const id = ids[Math.floor((index * 7) / 3) % ids.length] ?? '';
    const day = { ...entities[id], kcalNorm: index };
    const diary = getSlices().mealsDiary as typeof mealsDiary;
    setSlices({
      ...getSlices(),
      mealsDiary: { ids, entities: { ...diary.entities, [id]: day } },
    });
    await persistor.flush();
  }
  undamaged = readFileSync(join(folder, 'undamaged'));
  records = getLines(getSlices());
}, 120_000);

/** Returns the keys of the records whose lines overlap the damaged range. */
function getAffectedRecords(from: number, to: number) {
  const start = undamaged.lastIndexOf('\n', from - 1) + 1;
  const end = undamaged.indexOf('\n', to - 1);
  const lines = undamaged.toString('latin1', start, end < 0 ? undefined : end).split('\n');
  return new Set(
    lines.flatMap(line =>
      [...line.matchAll(/\["(\w+)"(?:,"entities","([^"]+)")?\],/g)].map(([, name, id]) =>
        id ? `${name},entities,${id}` : name,
      ),
    ),
  );
}

const random = (limit: number) => Math.floor(Math.random() * limit);

function flipOneBit(bytes: Buffer) {
  const offset = random(bytes.length);
  bytes.writeUInt8(bytes.readUInt8(offset) ^ (1 << random(8)), offset);
  return { bytes, from: offset, to: offset + 1 };
}

function zeroRange(bytes: Buffer) {
  const from = random(bytes.length - MAX_RANGE_LENGTH);
  const to = from + 1 + random(MAX_RANGE_LENGTH);
  return { bytes: bytes.fill(0, from, to), from, to };
}

function cutRange(bytes: Buffer) {
  const { from, to } = zeroRange(bytes);
  return { bytes: Buffer.concat([bytes.subarray(0, from), bytes.subarray(to)]), from, to };
}

it.each([
  { what: 'one flipped bit', damage: flipOneBit, rounds: ROUNDS },
  { what: 'a range of zeros', damage: zeroRange, rounds: ROUNDS / 8 },
  { what: 'a missing range', damage: cutRange, rounds: ROUNDS / 8 },
])(
  '$what only affects the records of its lines, and is reported',
  async ({ damage, rounds }) => {
    for (let round = 0; round < rounds; round++) {
      const { bytes, from, to } = damage(Buffer.from(undamaged));
      const name = `damaged ${round}`;
      writeFileSync(join(folder, name), bytes);
      reportError.mockClear();
      const { persistor, getSlices } = await open(name);
      expect(persistor.getStatus()).toBe('saved');
      await persistor.loadArchive();
      expect(reportError, `from ${from} to ${to}`).toHaveBeenCalled();

      const restored = getLines(getSlices());
      const differing = [...records].filter(([key, record]) => restored.get(key) !== record);
      const allowed = getAffectedRecords(from, to);
      expect(differing.filter(([key]) => !allowed.has(key)).map(([key]) => key)).toEqual([]);
      expect([...restored.keys()].filter(key => !records.has(key))).toEqual([]);
      readdirSync(folder).forEach(file => file.startsWith(name) && rmSync(join(folder, file)));
    }
  },
  ROUNDS * 2000,
);
