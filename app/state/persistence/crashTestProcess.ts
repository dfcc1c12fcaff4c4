import { writeSync } from 'node:fs';
import { createFileStorage, type FileSystem } from '@/platform/storage/fileStorage';
import { createDiaryHistory } from '@/tests/diaryHistory';
import { createNodeFileSystem } from '@/tests/nodeFileSystem';
import { type PlainObject } from './patches';
import { createPersistor } from './persistor';

// The crash test kills this process. It counts up, saves each number to one of several records and
// prints it once it is saved. It starts with a diary of several weeks, most of which is archived, and
// saves enough to compact the log after most starts. Files are written and moved in two steps, as on some devices, so that the process
// can be killed in between.

export const RECORD_COUNT = 40;
const PADDING = 'é'.repeat(3000);

/** Gives the test time to kill the process. */
const pause = () => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 1);

function writeInSteps(files: FileSystem): FileSystem {
  return {
    ...files,
    write(name, text, offset) {
      const half = text.length >> 1;
      files.write(name, text.slice(0, half), offset);
      pause();
      files.write(name, text.slice(half), offset + half);
    },
    move(from, to) {
      files.remove(to);
      pause();
      files.move(from, to);
    },
  };
}

const { mealsDiary } = createDiaryHistory(40, '2026-03-01');

export const openCounter = (
  folder: string,
  wrapFileSystem = (files: FileSystem) => files,
  runAfterStartup = (_: () => void) => {},
) => {
  let slices: PlainObject = {
    counter: { ids: [], entities: {} },
    mealsDiary,
  };
  const persistor = createPersistor({
    storage: createFileStorage('store', wrapFileSystem(createNodeFileSystem(folder))),
    currentVersion: 1,
    migrate: state => state,
    sortComparers: {},
    recalculators: {},
    getSlices: () => slices,
    setSlices: restored => (slices = restored),
    wasDataDeleted: () => false,
    onDataDeleted() {},
    subscribe() {},
    runAfterStartup,
  });
  const getNumbers = () => {
    const { entities } = slices.counter as { entities: Record<string, { number: number }> };
    return Object.values(entities).map(({ number }) => number);
  };
  function setNumber(number: number) {
    const { ids, entities } = slices.counter as { ids: string[]; entities: PlainObject };
    const id = `record${number % RECORD_COUNT}`;
    slices = {
      ...slices,
      counter: {
        ids: id in entities ? ids : [...ids, id],
        entities: { ...entities, [id]: { id, number, padding: PADDING } },
      },
    };
  }
  const isDiaryIntact = () => JSON.stringify(slices.mealsDiary) === JSON.stringify(mealsDiary);
  return { persistor, getNumbers, setNumber, isDiaryIntact };
};

const [, , folder] = process.argv;
if (process.env.IS_CRASH_TEST_PROCESS && folder) {
  const { persistor, getNumbers, setNumber } = openCounter(folder, writeInSteps, callback =>
    callback(),
  );
  await persistor.restore();
  for (let number = Math.max(0, ...getNumbers()) + 1; ; number++) {
    setNumber(number);
    await persistor.flush();
    writeSync(1, `${number}\n`);
    // Otherwise, the log would never be compacted, which waits for timers.
    await new Promise(resolve => setImmediate(resolve));
  }
}
