/*
 * Measures the store in Node, without a browser: restoring it, logging meals and selecting the
 * values of a day. One file with the whole history is written to a temporary folder up front, and
 * the tests open stores on it or on copies. Each duration is set against parsing or serialising
 * the complete state as JSON, and the medians of several rounds form the ratio that is checked.
 */
import { copyFileSync, mkdtempSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import dayjs from 'dayjs';
import { afterAll, expect, test } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { DATE_STRING_FORMAT, DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { getSavedSlices } from '@/app/state/rootReducer';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createDiaryHistory, createMeal } from '../diaryHistory';
import { createNodeFileSystem } from '../nodeFileSystem';
import { writeStore } from '../writeStore';

// Measures the app with five years of data. Both sides of a ratio are measured in turns, so that
// other programs affect them equally. Files are written synchronously, so their time is included.

const FILE = 'store';
const MEALS_A_DAY = 5;
const ROUNDS = 9;
/**
 * Taken once, so that the day and the meal's time still match if the run passes midnight.
 */
const now = dayjs();
const today = now.format(DATE_STRING_FORMAT);

const folder = mkdtempSync(join(tmpdir(), 'dovu-speed-'));
// Awaited at the top level, so the file is complete before the first test opens it.
await writeStore(createFileStorage(FILE, createNodeFileSystem(folder)), createDiaryHistory());
afterAll(() => rmSync(folder, { recursive: true }));

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;

/**
 * Awaiting also accepts synchronous work, so parsing and restoring are timed in the same way.
 */
async function time(work: () => unknown) {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

/**
 * Doesn't restore yet, which lets a test time the restoring on its own.
 */
function open(file = FILE) {
  const store = createStore();
  const persistor = persist(store, createFileStorage(file, createNodeFileSystem(folder)));
  return { store, persistor };
}

async function openRestored(file = FILE) {
  const opened = open(file);
  await opened.persistor.restore();
  return opened;
}

const editableMeal = createMeal(now.format(DATE_TIME_STRING_FORMAT));
const logMeal = () => Actions.MealsDiary.addMeal({ date: today, editableMeal, kcalNorm: 2000 });

function report(what: string, value: string, limit: string) {
  console.log(`${what.padEnd(62)} ${value.padStart(8)}  (${limit})`);
}

test('restoring the store', async () => {
  const { store } = await openRestored();
  // The yardstick is the JSON of the slices that are saved, not of the whole state.
  const json = JSON.stringify(getSavedSlices(store.getState()));
  const parsing: number[] = [];
  const restoring: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Collect garbage, so that one measurement doesn't slow the next.
    globalThis.gc?.();
    parsing.push(await time(() => JSON.parse(json)));
    globalThis.gc?.();
    // Each round restores into a new store, created outside the measured time.
    const { persistor } = open();
    restoring.push(await time(persistor.restore));
  }
  // Restoring in 120 ms against parsing in 300 ms gives 0.4, which passes.
  const ratio = median(restoring) / median(parsing);
  report(
    `Restoring ${(json.length / 1e6).toFixed(0)} MB, against one JSON.parse`,
    `${ratio.toFixed(2)} ×`,
    'at most 0.5',
  );
  expect(ratio).toBeLessThanOrEqual(0.5);
});

test('logging a meal', async () => {
  const serialising: number[] = [];
  const first: number[] = [];
  const last: number[] = [];
  let bytes = 0;
  for (let round = 0; round < ROUNDS; round++) {
    const file = `${FILE} ${round}`;
    const path = join(folder, file);
    // Logs into a copy, so that each round starts from the same file and the other tests find it
    // unchanged.
    copyFileSync(join(folder, FILE), path);
    const { store, persistor } = await openRestored(file);
    globalThis.gc?.();
    const log = () => {
      store.dispatch(logMeal());
      // Returning the promise makes the measurement include writing the file, not just the
      // dispatch.
      return persistor.flush();
    };
    first.push(await time(log));
    // Logs meals 2, 3 and 4 without timing them. The first was timed above, and the fifth is timed
    // below as the last of the day.
    for (let meal = 2; meal < MEALS_A_DAY; meal++) await log();
    const sizeBefore = statSync(path).size;
    last.push(await time(log));
    // Keeps the largest growth of any round, as the limit on size has to hold in the worst case.
    bytes = Math.max(bytes, statSync(path).size - sizeBefore);
    serialising.push(await time(() => JSON.stringify(getSavedSlices(store.getState()))));
    rmSync(path);
  }
  // Here the full serialisation is the numerator, so higher is better: 500 ms against 4 ms gives
  // 125.
  const ratios = [
    { what: 'the first meal after a start', ratio: median(serialising) / median(first) },
    { what: 'the last of a day', ratio: median(serialising) / median(last) },
  ];
  for (const { what, ratio } of ratios) {
    report(
      `Serialising everything, against logging ${what}`,
      `${ratio.toFixed(0)} ×`,
      'at least 100',
    );
  }
  report("What a day's last meal adds to the file", `${(bytes / 1000).toFixed(1)} KB`, 'under 30');
  for (const { ratio } of ratios) expect(ratio).toBeGreaterThanOrEqual(100);
  expect(bytes).toBeLessThan(30_000);
});

test('the selectors of a day', async () => {
  const { store } = await openRestored();
  const selecting: number[] = [];
  const serialising: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Changes the day before each measurement, so that results remembered for the previous state
    // don't make the selectors look free.
    store.dispatch(logMeal());
    const state = store.getState();
    selecting.push(
      await time(() => {
        // The results are ignored, since only the time to compute them matters. All four read the
        // same state.
        Selectors.MealsDiary.selectById(state, today);
        Selectors.Global.selectDCIForDate(state, today);
        Selectors.Global.selectBurnedCaloriesByDate(today)(state);
        Selectors.Water.selectById(state, today);
      }),
    );
    serialising.push(await time(() => JSON.stringify(getSavedSlices(state))));
  }
  const ratio = median(serialising) / median(selecting);
  report(
    "Serialising everything, against the day's selectors after a change",
    `${ratio.toFixed(0)} ×`,
    'at least 100',
  );
  expect(ratio).toBeGreaterThanOrEqual(100);
});
