/*
 * Writes a diary to a real file, damages a copy of its bytes in a different way for each case, and
 * checks that restoring loses or changes no record outside the damaged lines. The setup saves the
 * history, then a series of changes, and keeps the resulting bytes and records as the reference
 * for the rounds. Each round writes its damaged bytes to the same path, restores them with a new
 * persistor, and compares the result with the reference. The lines around the damaged offsets then
 * tell which records may differ. Rounds share the file, so one has to finish its writing before
 * the next begins.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import { CURRENT_VERSION } from '@/app/state/migrations/migrations';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createDiaryHistory } from '@/tests/diaryHistory';
import { createNodeFileSystem } from '@/tests/nodeFileSystem';
import { createRandom } from '@/tests/random';
import { writeStore } from '@/tests/writeStore';
import { isEntitySlice, type PlainObject } from './patches';
import { createPersistor } from './persistor';

/** `ROUNDS=1000 npx vitest run damage` runs a longer test, and `SEED=7 ROUNDS=1` repeats a round. */
const ROUNDS = Number(process.env.ROUNDS ?? 20);
/**
 * Appears in the message of a failed round, since the default depends on the time and couldn't be
 * found out afterwards.
 */
const FIRST_SEED = Number(process.env.SEED ?? Date.now() % 1_000_000);
const DAYS = 60;
const MAX_RANGE_LENGTH = 20_000;

const folder = mkdtempSync(join(tmpdir(), 'dovu-damage-'));
afterAll(() => rmSync(folder, { recursive: true }));

// The damage is deliberate, so the app's error reporting is replaced by a function that does
// nothing.
vi.mock('@/platform/errors/errors', () => ({ reportError() {} }));

/**
 * Starts from empty slices and reads the file again, as a restart of the app would.
 */
async function open() {
  let slices: PlainObject = {};
  let repair = () => {};
  const persistor = createPersistor({
    storage: createFileStorage('store', createNodeFileSystem(folder)),
    currentVersion: CURRENT_VERSION,
    migrate: state => state,
    sortComparers: {},
    recalculators: {},
    getSlices: () => slices,
    setSlices: restored => (slices = restored),
    wasDataDeleted: () => false,
    onDataDeleted() {},
    subscribe() {},
    // Keeps the callback instead of running it, so that a test can look at the restored records
    // before the repair starts.
    runAfterStartup: callback => (repair = callback),
  });
  await persistor.restore();
  return {
    ...persistor,
    // Looks up the variable when called, so a callback that is registered after this object was
    // created is found, too.
    repair: () => repair(),
    getSlices: () => slices,
    setSlices: (next: PlainObject) => (slices = next),
  };
}

/** Returns the JSON of each record by its slice and ID. */
function getRecords(slices: PlainObject) {
  // An entity gets a key like "mealsDiary,2026-11-30", and a slice without entities is one record
  // under its name. findRecords must build the same keys.
  const records = Object.entries(slices).flatMap(([name, slice]) =>
    isEntitySlice(slice)
      ? Object.entries(slice.entities).map(([id, record]) => [`${name},${id}`, record] as const)
      : [[name, slice] as const],
  );
  return new Map(records.map(([key, record]) => [key, JSON.stringify(record)]));
}

const path = join(folder, 'store');
let undamaged = Buffer.alloc(0);
let records = new Map<string, string>();

beforeAll(async () => {
  const history = createDiaryHistory(DAYS, '2026-12-01');
  await writeStore(createFileStorage('store', createNodeFileSystem(folder)), history);
  const { flush, getSlices, setSlices } = await open();
  // Changes days throughout the diary, some of them twice.
  const { ids, entities } = history.mealsDiary;
  for (let index = 0; index < DAYS / 2; index++) {
    // With 60 IDs, index 1 picks position 2 and index 25 picks 58. Index 26 gives 60, which wraps
    // to position 0, the day that index 0 already changed.
    const id = ids[Math.floor((index * 7) / 3) % ids.length] ?? '';
    // Read anew each time, since the slices must keep the changes of the previous rounds of this
    // loop.
    const diary = getSlices().mealsDiary as typeof history.mealsDiary;
    const day = { ...entities[id], kcalNorm: index };
    setSlices({
      ...getSlices(),
      mealsDiary: { ids, entities: { ...diary.entities, [id]: day } },
    });
    // Saves each change on its own. A single flush after the loop would see just the final state
    // of a day that changes twice.
    await flush();
  }
  // Read after the last flush, so that the bytes and the records below describe the same state.
  undamaged = readFileSync(path);
  records = getRecords(getSlices());
});

/** Returns the records in the lines between two offsets. */
function findRecords(from: number, to: number) {
  // Offsets on a line break count as part of the line before it. In "aa\n\nbb\n\n", offset 5 finds
  // "bb" and offset 2 finds "aa", but offset 3 finds nothing, as the first break still separates
  // the lines.
  const end = undamaged.indexOf('\n', to);
  // Latin-1 turns each byte into one character. The lower limit of 0 matters because a negative
  // offset would search from the end of the buffer.
  const text = undamaged.toString(
    'latin1',
    undamaged.lastIndexOf('\n', Math.max(0, from - 1)) + 1,
    end < 0 ? undefined : end,
  );
  // Matches the path at the start of a patch, with or without an entity ID. The checksum that ends
  // a line isn't followed by a single bracket and a comma, so it doesn't match.
  const paths = text.matchAll(/\["(\w+)"(?:,"entities","([^"]+)")?\],/g);
  return new Set(Array.from(paths, ([, name, id]) => (id ? `${name},${id}` : name)));
}

type Random = ReturnType<typeof createRandom>;

/**
 * Starts early enough that even the longest range ends within the file, which must therefore be
 * longer than MAX_RANGE_LENGTH.
 */
const pickRange = (random: Random) => {
  const from = random(undamaged.length - MAX_RANGE_LENGTH);
  return { from, to: from + 1 + random(MAX_RANGE_LENGTH) };
};

it.each<{
  what: string;
  /** An unfinished last line isn't, since it also remains when the app is killed. */
  isReported: boolean;
  /**
   * Gets a copy that it may change in place. Returns the bytes to write and the offsets where the
   * damage starts and ends, counted in the undamaged file.
   */
  damage(bytes: Buffer, random: Random): [Buffer, number, number];
}>([
  {
    what: 'one flipped bit',
    isReported: true,
    damage(bytes, random) {
      const offset = random(bytes.length);
      // XOR with a single set bit changes the byte whatever its value was.
      bytes.writeUInt8(bytes.readUInt8(offset) ^ (1 << random(8)), offset);
      return [bytes, offset, offset];
    },
  },
  {
    what: 'a range of zeros',
    isReported: true,
    damage(bytes, random) {
      const { from, to } = pickRange(random);
      return [bytes.fill(0, from, to), from, to];
    },
  },
  {
    what: 'a missing range',
    isReported: true,
    damage(bytes, random) {
      const { from, to } = pickRange(random);
      // Joins the start of one line to the rest of another, so both count as damaged.
      return [Buffer.concat([bytes.subarray(0, from), bytes.subarray(to)]), from, to];
    },
  },
  {
    what: 'a missing end',
    isReported: false,
    damage(bytes, random) {
      const length = random(bytes.length);
      return [bytes.subarray(0, length), length, bytes.length];
    },
  },
])(
  '$what only affects the records of its lines',
  async ({ damage, isReported }) => {
    for (let seed = FIRST_SEED; seed < FIRST_SEED + ROUNDS; seed++) {
      const [bytes, from, to] = damage(Buffer.from(undamaged), createRandom(seed));
      const round = `SEED=${seed}, from ${from} to ${to}`;
      // A round should depend on its damaged file alone, not on a file that an earlier round left
      // behind.
      rmSync(`${path}.new`, { force: true });
      writeFileSync(path, bytes);
      const { repair, purge, status, getSlices, lostRecords } = await open();
      expect(status.get(), round).toBe('saved');
      const restored = getRecords(getSlices());
      // A lost record gives undefined here, which also differs from its JSON.
      const changed = [...records.keys()].filter(key => restored.get(key) !== records.get(key));
      repair();
      // Damage may leave the restored records as they were, for example if it hits a line break.
      // There is no loss to wait for then.
      if (changed.length > 0 && isReported)
        await vi.waitFor(() => expect(lostRecords.get()?.[0], round).toBeDefined(), 20_000);
      const affected = findRecords(from, to);
      expect(
        changed.filter(key => !affected.has(key)),
        round,
      ).toEqual([]);
      // Otherwise, the next round could read a log that is still being replaced.
      await purge();
    }
  },
  ROUNDS * 5000,
);
