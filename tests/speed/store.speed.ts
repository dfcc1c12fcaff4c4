import { mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import dayjs from 'dayjs';
import { afterAll, expect, test } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { DATE_STRING_FORMAT, DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { savedSlices } from '@/app/state/rootReducer';
import { storeText } from '@/app/state/storeFile/text';
import { fileLines } from '@/platform/storage/fileLines';
import { nodeFiles } from '@/platform/storage/nodeFiles';
import { createFiveYears, createMeal } from '../fiveYears';

// What somebody with five years of diary waits for. Ratios are of times taken in turns, since other
// programs slow both sides alike; files are written at once here, so their time counts in full.

const FILE = 'store';
const ROUNDS = 9;
const now = dayjs();
const today = now.format(DATE_STRING_FORMAT);

const folder = mkdtempSync(join(tmpdir(), 'dovu-speed-'));
const written = storeText(6, createFiveYears());
await fileLines(FILE, nodeFiles(folder)).replace(written.lines, written.apart);
afterAll(() => rmSync(folder, { recursive: true }));

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;

async function time(work: () => unknown) {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

function open() {
  const store = createStore();
  const persistor = persist(store, fileLines(FILE, nodeFiles(folder)));
  return { store, persistor };
}

async function openRestored() {
  const opened = open();
  await opened.persistor.restore();
  return opened;
}

const editableMeal = createMeal(now.format(DATE_TIME_STRING_FORMAT));
const logMeal = () => Actions.MealsDiary.addMeal({ date: today, editableMeal, kcalNorm: 2000 });

function report(what: string, value: string, limit: string) {
  console.log(`${what.padEnd(62)} ${value.padStart(8)}  (${limit})`);
}

test('restoring', async () => {
  const { store } = await openRestored();
  const json = JSON.stringify(savedSlices(store.getState()));
  const parsing: number[] = [];
  const restoring: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // What one leaves behind is cleared away before the other.
    globalThis.gc?.();
    parsing.push(await time(() => JSON.parse(json)));
    globalThis.gc?.();
    restoring.push(await time(open().persistor.restore));
  }
  const ratio = median(restoring) / median(parsing);
  report(
    `Restoring ${(json.length / 1e6).toFixed(0)} MB, against one JSON.parse`,
    `${ratio.toFixed(2)} ×`,
    'at most 1.5',
  );
  expect(ratio).toBeLessThanOrEqual(1.5);
});

test('logging a meal', async () => {
  const serialising: number[] = [];
  const first: number[] = [];
  const later: number[] = [];
  let bytes = 0;
  for (let round = 0; round < ROUNDS; round++) {
    const { store, persistor } = await openRestored();
    const log = () => {
      store.dispatch(logMeal());
      return persistor.flush();
    };
    const sizeBefore = statSync(join(folder, FILE)).size;
    first.push(await time(log));
    bytes = Math.max(bytes, statSync(join(folder, FILE)).size - sizeBefore);
    later.push(await time(log));
    serialising.push(await time(() => JSON.stringify(savedSlices(store.getState()))));
  }
  const ratios = [
    { what: 'the first meal after a start', ratio: median(serialising) / median(first) },
    { what: 'the next meal', ratio: median(serialising) / median(later) },
  ];
  for (const { what, ratio } of ratios) {
    report(
      `Serialising everything, against logging ${what}`,
      `${ratio.toFixed(0)} ×`,
      'at least 100',
    );
  }
  report('What a logged meal adds to the file', `${(bytes / 1000).toFixed(1)} KB`, 'under 30');
  for (const { ratio } of ratios) expect(ratio).toBeGreaterThanOrEqual(100);
  expect(bytes).toBeLessThan(30_000);
});

test("the day's selectors", async () => {
  const { store } = await openRestored();
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    store.dispatch(logMeal());
    const state = store.getState();
    times.push(
      await time(() => {
        Selectors.MealsDiary.selectById(state, today);
        Selectors.Global.selectDCIForDate(state, today);
        Selectors.Global.selectBurnedCaloriesByDate(today)(state);
        Selectors.Water.selectById(state, today);
      }),
    );
  }
  report("The day's selectors after a change", `${median(times).toFixed(2)} ms`, 'under 1');
  expect(median(times)).toBeLessThan(1);
});
