import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { slicesRestored } from '@/app/state/rootReducer';
import { createFileStorage } from '@/platform/storage/fileStorage';
import { createNodeFileSystem } from '@/platform/storage/nodeFileSystem';
import { createDiaryHistory, createMeal } from '@/tests/diaryHistory';
import { type ArchiveIndex } from './archive';
import { type EntitySlice, type Patch, type PlainObject } from './patches';
import { encodeLine, decodeLine, LINE_END } from './lines';
import { isLazySlice } from './lazySlice';
import { serializeStore } from './serialization';
import { isLazy } from './lazy';

const folder = mkdtempSync(join(tmpdir(), 'dovu-archive-'));
afterAll(() => rmSync(folder, { recursive: true }));

const DAYS = 60;
const LATEST_DAYS = 28;
const history = createDiaryHistory(DAYS, '2026-03-02');
const [oldest = '', second = '', third = ''] = history.mealsDiary.ids;
const latest = history.mealsDiary.ids.at(-1) ?? '';
// As in `createDiaryHistory`.
const MIN_DAILY_STEPS = 1600;
const getWorkoutId = (day: string) => `${day} 18:00:00 / 56`;

function open(name: string) {
  const store = createStore();
  return {
    store,
    persistor: persist(store, createFileStorage(name, createNodeFileSystem(folder))),
  };
}

/** Moves the latest days from the archive index ("table") to separate lines, as older apps did. */
function toOlderFormat(text: string) {
  return text.split(LINE_END).flatMap(line => {
    const [[[kind, name = ''], archiveIndex]] = line.startsWith(',[[["table"')
      ? (JSON.parse(decodeLine(line) ?? '') as [[string[], ArchiveIndex]])
      : [[[]]];
    if (!archiveIndex || !name) return line ? [line + LINE_END] : [];
    const { start, lengths } = archiveIndex;
    const { ids, entities } = (history as unknown as Record<string, EntitySlice>)[name]!;
    const archive = name === 'mealsDiary' || name === 'water' ? ids.slice(0, -LATEST_DAYS) : ids;
    const lazyEntries = archive.map(id => {
      const { meals: _meals, items: _items, ...head } = entities[id] as PlainObject;
      return [id, head];
    });
    const olderIndex = {
      start,
      lengths: lengths.slice(0, archive.length),
      entities: Object.fromEntries(lazyEntries),
    };
    const latestRecords = ids
      .slice(archive.length)
      .map(id => [[name, 'entities', id], entities[id]]);
    return [[[kind, name], olderIndex], ...latestRecords].map(patch =>
      encodeLine([patch as Patch]),
    );
  });
}

it.each([
  { what: 'this version', toLines: (text: string) => [text], isSliceLazy: true },
  { what: 'older versions', toLines: toOlderFormat, isSliceLazy: false },
])('changes lazy days like all others, written by $what', async format => {
  const written = serializeStore(6, history);
  const archive = [...(written.archive ?? [])];
  const lines = format.toLines([...written.lines].join(''));
  const storage = createFileStorage(format.what, createNodeFileSystem(folder));
  await storage.replace(lines, archive);

  const expectedStore = createStore();
  expectedStore.dispatch(slicesRestored(structuredClone(history)));
  const editableMeal = createMeal(`${oldest} 12:00:00`);
  const drink = { volume: 300, datetime: `${oldest} 12:00:00` };
  const changes = [
    Actions.MealsDiary.addMeal({ date: oldest, editableMeal, kcalNorm: 2000 }),
    Actions.MealsDiary.removeMeal({ date: second, mealId: `${second}-1` }),
    Actions.MealsDiary.updateKcalNorm({ date: third, kcalNorm: 1700 }),
    Actions.Water.addWater({ date: oldest, waterItem: drink }),
    Actions.Steps.upsertMany([{ date: `${oldest} 12:00:00`, count: 9, caloriesBurned: 1 }]),
    Actions.PhysicalActivities.removeOne(getWorkoutId(second)),
    Actions.PhysicalActivities.removeOne(getWorkoutId(latest)),
  ];
  const { store, persistor } = open(format.what);
  await persistor.restore();
  expect(isLazy(store.getState().mealsDiary.entities[oldest] ?? {})).toBe(true);
  const stepsOn = (day: string) => Selectors.Steps.selectStepsByDate(store.getState(), day).count;
  expect(stepsOn(latest)).toBeGreaterThan(MIN_DAILY_STEPS);
  expect(isLazySlice(store.getState().steps)).toBe(format.isSliceLazy);
  expect(stepsOn(second)).toBeGreaterThan(MIN_DAILY_STEPS);
  for (const change of changes) [expectedStore, store].forEach(({ dispatch }) => dispatch(change));
  await persistor.flush();

  const restarted = open(format.what);
  await restarted.persistor.restore();
  // The records of a single day are restored, with their changes, without loading all others.
  const getExercise = (day: string, { getState }: typeof expectedStore) => [
    Selectors.Steps.selectStepsByDate(getState(), day),
    Selectors.PhysicalActivities.selectActivitiesByDate(getState(), day),
  ];
  for (const day of [oldest, second, third, latest]) {
    expect(getExercise(day, restarted.store)).toEqual(getExercise(day, expectedStore));
  }
  const getSlices = ({ getState }: typeof expectedStore) => {
    const { mealsDiary, water, weights, steps, physicalActivities } = getState();
    return { mealsDiary, water, weights, steps, physicalActivities };
  };
  expect(Selectors.MealsDiary.getCompletedDaysCount(restarted.store.getState())).toBe(
    Selectors.MealsDiary.getCompletedDaysCount(expectedStore.getState()),
  );
  for (const { getState } of [store, restarted.store]) {
    expect(getSlices({ getState } as typeof expectedStore)).toEqual(getSlices(expectedStore));
  }
});
