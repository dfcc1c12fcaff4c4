import { writeSync } from 'node:fs';
import { fileLines, type Files } from '@/platform/storage/fileLines';
import { nodeFiles } from '@/platform/storage/nodeFiles';
import { type Tree } from './edits';
import { createPersistor } from './persistor';

// The program that the crash test kills: it counts up, spread over some records, saves each number
// and says so once it is saved. Files are written and swapped in two steps, as on some phones, so
// that it also dies between them.

const RECORDS = 40;
const FILLING = 'é'.repeat(300);

const pause = () => new Promise(resolve => setImmediate(resolve));

function inSteps(files: Files): Files {
  return {
    ...files,
    async write(name, text, at) {
      const half = text.length >> 1;
      await files.write(name, text.slice(0, half), at);
      await pause();
      await files.write(name, text.slice(half), at + half);
    },
    async move(from, to) {
      if (await files.exists(to)) await files.remove(to);
      await pause();
      await files.move(from, to);
    },
  };
}

export const openCounter = (folder: string, wrap = (files: Files) => files) => {
  let slices: Tree = { counter: { ids: [], entities: {} } };
  const persistor = createPersistor({
    storage: fileLines('store', wrap(nodeFiles(folder))),
    migrations: { 1: state => state },
    getSlices: () => slices,
    setSlices: restored => (slices = restored),
    subscribe() {},
  });
  const numbers = () => {
    const { entities } = slices.counter as { entities: Record<string, { number: number }> };
    return Object.values(entities).map(({ number }) => number);
  };
  function count(number: number) {
    const { ids, entities } = slices.counter as { ids: string[]; entities: Tree };
    const id = `record${number % RECORDS}`;
    slices = {
      counter: {
        ids: id in entities ? ids : [...ids, id],
        entities: { ...entities, [id]: { id, number, filling: FILLING } },
      },
    };
  }
  return { persistor, numbers, count };
};

const [, , folder] = process.argv;
if (process.env.SAVE_WITHOUT_PAUSE && folder) {
  const { persistor, numbers, count } = openCounter(folder, inSteps);
  await persistor.restore();
  for (let number = Math.max(0, ...numbers()) + 1; ; number++) {
    count(number);
    await persistor.flush();
    writeSync(1, `${number}\n`);
  }
}
