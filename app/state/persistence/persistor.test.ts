/*
 * Runs the real store and persistor on a file in a temporary folder, so that tests can save,
 * damage or replace that file and launch again. A launch is a call of `start`, which builds a new
 * store and restores it from whatever the folder contains. Tests then dispatch actions, await
 * `flush` and check either the raw file or the state after another launch. Work that the persistor
 * postpones until after startup is collected and runs only when a test calls `finishStartup`, so
 * no scheduled compaction interferes before that.
 */
import {
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { DATE_STRING_FORMAT } from '@/app/state/meals/types';
import { CURRENT_VERSION, migrations } from '@/app/state/migrations/migrations';
import { mealSessionActions } from '@/app/state/meals/mealSessions';
import { Actions, Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { createFileStorage, type FileSystem } from '@/platform/storage/fileStorage';
import { createDiaryHistory, createMeal } from '@/tests/diaryHistory';
import { createNodeFileSystem } from '@/tests/nodeFileSystem';
import { writeStore } from '@/tests/writeStore';
import dayjs from 'dayjs';

const NAME = 'store';

/**
 * Has to be hoisted: Vitest moves `vi.mock` calls above the imports, where an ordinary constant
 * wouldn't be initialized yet.
 */
const startup = vi.hoisted(() => ({ callbacks: [] as (() => void)[] }));
vi.mock('@/app/state/runAfterStartup', () => ({
  runAfterStartup: (callback: () => void) => startup.callbacks.push(callback),
}));
/**
 * The mock looks up `pause` on each yield, so a test can hold back running work by assigning a
 * pending promise. By default, a yield continues at once.
 */
const yields = vi.hoisted(() => ({ pause: Promise.resolve() }));
vi.mock('@/platform/yieldToMain', () => ({ createYieldToMain: () => () => yields.pause }));
/**
 * Empties the list before running the callbacks, so that each one runs only once even if
 * `finishStartup` is called again for a later launch.
 */
const finishStartup = () => startup.callbacks.splice(0).forEach(callback => callback());

let folder = '';
const getPath = () => join(folder, NAME);
/**
 * In latin1, each byte becomes one character, so lengths and offsets in the text are those in the
 * file.
 */
const readStoreFile = () => readFileSync(getPath(), 'latin1');

beforeEach(() => {
  // Drops callbacks that earlier tests left waiting, since their persistors belong to a folder
  // that is already removed.
  startup.callbacks = [];
  folder = mkdtempSync(join(tmpdir(), 'dovu-store-'));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  // A test that fails while timers are faked doesn't get to restore them itself, and the next ones
  // would hang.
  vi.useRealTimers();
  vi.restoreAllMocks();
  rmSync(folder, { recursive: true });
});

/**
 * Earlier stores aren't shut down, but they save nothing more unless they change. Passing `files`
 * lets a test simulate failing writes.
 */
async function start(files: FileSystem = createNodeFileSystem(folder)) {
  const store = createStore();
  const persistor = persist(store, createFileStorage(NAME, files));
  await persistor.restore();
  return { store, persistor };
}

const TODAY = '2026-03-02';
const logMeal = (name: string, date = TODAY) =>
  Actions.MealsDiary.addMeal({
    date,
    editableMeal: { ...createMeal(`${date} 12:00:00`), name },
    kcalNorm: 2000,
  });

/**
 * Undefined means that the day has no record at all, whereas a day without meals gives an empty
 * list.
 */
const mealsOn = ({ store }: Awaited<ReturnType<typeof start>>, date = TODAY) =>
  Selectors.MealsDiary.selectById(store.getState(), date)?.meals.map(({ name }) => name);

const write = (slices: object, version?: number) =>
  writeStore(createFileStorage(NAME, createNodeFileSystem(folder)), slices, version);

/**
 * Flushing after each meal gives each its own line in the log. With a single flush at the end,
 * `diffState` would combine them into one change of the day.
 */
async function launchAndLog(...names: string[]) {
  const { store, persistor } = await start();
  for (const name of names) {
    store.dispatch(logMeal(name));
    await persistor.flush();
  }
}

it('restores all slices, except those that aren’t persisted', async () => {
  const { store, persistor } = await start();
  // Restoring from an empty folder must not create a file: the first write happens when something
  // is dispatched.
  expect(existsSync(getPath())).toBe(false);
  store.dispatch(Actions.Root.update(Root.app));
  store.dispatch(logMeal('Crème 🍮'));
  store.dispatch(mealSessionActions.begin('soup'));
  store.dispatch(Actions.PbNonPersistent.update({ remoteConfigFetchingStatus: 'success' }));
  await persistor.flush();

  const restarted = (await start()).store.getState();
  const { mealState, pbNonPersistent, ...saved } = store.getState();
  // The JSON round trip removes undefined fields, which the file can't represent.
  expect(restarted).toMatchObject(JSON.parse(JSON.stringify(saved)));
  expect(mealState).toHaveProperty('soup');
  expect(restarted.mealState).toEqual({});
  expect(restarted.pbNonPersistent.remoteConfigFetchingStatus).toBeUndefined();
});

it('drops a partially written change and keeps working', async () => {
  await launchAndLog('oats');
  const before = readStoreFile().length;
  await launchAndLog('soup');
  const undamaged = readStoreFile();
  // The cuts all fall into the line of the soup, from just after its first byte to just before its
  // end. Even when only two bytes are missing, the whole change is dropped.
  for (const end of [before + 1, before + 9, undamaged.length - 200, undamaged.length - 2]) {
    writeFileSync(getPath(), undamaged.slice(0, end));
    expect(mealsOn(await start())).toEqual(['oats']);
    // Appending after a cut matters as much as reading: the remains of the soup must not make the
    // line of the tea unreadable.
    await launchAndLog('tea');
    expect(mealsOn(await start())).toEqual(['oats', 'tea']);
  }
});

it('restores the new file if the app was killed before renaming it', async () => {
  await launchAndLog('oats');
  // Leaves only the complete replacement under its temporary name, with no file under the usual
  // one.
  renameSync(getPath(), `${getPath()}.new`);
  expect(mealsOn(await start())).toEqual(['oats']);
});

describe('a damaged file', () => {
  const dates = ['2026-03-01', TODAY, '2026-03-03'];

  // Writes three days and appends two changes, one for each meal. Then one character is
  // overwritten by a quote, which keeps the length, so that all other lines stay where they were.
  async function damage(findOffset: (text: string) => number) {
    await write(createDiaryHistory(3, '2026-03-04'));
    await launchAndLog('soup', 'tea');
    const undamaged = readStoreFile();
    const offset = findOffset(undamaged);
    writeFileSync(getPath(), `${undamaged.slice(0, offset)}"${undamaged.slice(offset + 1)}`);
  }

  it.each([
    {
      what: 'in a record: all others are restored',
      // The path takes up 36 characters, so an offset of 400 damages the content of the record.
      // The path stays readable, which is how the lost day can be named.
      findOffset: (undamaged: string) =>
        undamaged.indexOf('"mealsDiary","entities","2026-03-01"') + 400,
      days: dates.slice(1),
      last: ['soup', 'tea'],
      lost: ['mealsDiary,entities,2026-03-01'],
    },
    {
      what: 'in the header line of the diary: all days are restored',
      // The path takes up 21 characters and stays intact. The days themselves are on other lines,
      // and `sortIds` derives the `ids` from them.
      findOffset: (undamaged: string) => undamaged.indexOf('[["mealsDiary","ids"]') + 30,
      days: dates,
      last: ['soup', 'tea'],
      lost: ['mealsDiary,ids'],
    },
    {
      what: 'in a change: the next one of the same day replaces it',
      // A change contains the whole record of the day, not just the new meal. The line of the tea
      // thus includes the soup, and the day doesn't count as lost.
      findOffset: (undamaged: string) => undamaged.indexOf('"soup"') - 1,
      days: dates,
      last: ['soup', 'tea'],
    },
    {
      what: 'in the last change: all earlier ones are restored',
      // No later line replaces this one, so the day falls back to its state with the soup only and
      // is reported, although it still exists.
      findOffset: (undamaged: string) => undamaged.indexOf('"tea"') - 1,
      days: dates,
      last: ['soup'],
      lost: [`mealsDiary,entities,${TODAY}`],
    },
  ])('damage $what', async ({ findOffset, days, last, lost = [] }) => {
    await damage(findOffset);
    const { store, persistor } = await start();
    const diary = () => Selectors.MealsDiary.selectAll(store.getState());
    expect(diary().map(({ date }) => date)).toEqual(days);
    // The history has meals on this day too, so only the two logged ones are compared.
    const logged = mealsOn({ store, persistor })?.filter(name => /^(soup|tea)$/.test(name));
    expect(logged).toEqual(last);

    // The damaged line is removed, so that the loss is only reported once.
    finishStartup();
    // `lostRecords` is set only at the end of the compaction, when the whole log has been read and
    // all damaged records are known.
    await vi.waitFor(() => expect(persistor.lostRecords.get()).toBeDefined());
    // The line with the soup also contains all slices that the history lacks.
    const lostDays = [...(persistor.lostRecords.get() ?? [])].filter(name => /Diary/.test(name));
    expect(lostDays).toEqual(lost);
    store.dispatch(logMeal('cake'));
    await persistor.flush();
    const restarted = await start();
    expect(mealsOn(restarted)).toEqual(mealsOn({ store, persistor }));
    finishStartup();
    await restarted.persistor.flush();
    expect(restarted.persistor.lostRecords.get()).toBeUndefined();
  });

  // With the stored order damaged, the `ids` have to be sorted again by the comparer of the slice.
  // Otherwise, a selector that relies on the order could find the wrong day.
  it('restores records in sort order', async () => {
    const { store, persistor } = await start();
    dates.forEach((day, index) =>
      store.dispatch(
        Actions.Steps.addOne({ date: `${day} 12:00:00`, count: index, caloriesBurned: 1 }),
      ),
    );
    await persistor.flush();
    await write(store.getState());
    // Damages the line with the order of the records, which `selectStepsByDate` relies on.
    writeFileSync(getPath(), readStoreFile().replace('[["steps"]', '[["stepz"]'));

    const restored = (await start()).store.getState();
    const counts = dates.map(day => Selectors.Steps.selectStepsByDate(restored, day).count);
    expect(counts).toEqual([0, 1, 2]);
  });
});

it('retries failed saves, reports them and leaves no partial lines', async () => {
  // The persistor waits 5000 ms between attempts, which fake timers skip.
  vi.useFakeTimers();
  let isFull = false;
  const files = createNodeFileSystem(folder);
  const { store, persistor } = await start({
    ...files,
    write(name, lines, offset) {
      if (!isFull) return files.write(name, lines, offset);
      // Writes the first 50 characters before failing, like a disk that fills up halfway. A later
      // attempt has to succeed despite these remains.
      files.write(name, lines.slice(0, 50), offset);
      throw new Error('No space left');
    },
  });
  store.dispatch(logMeal('oats'));
  await persistor.flush();

  isFull = true;
  store.dispatch(logMeal('soup'));
  // Advances the clock instead of awaiting `flush`, which doesn't resolve until a save succeeds.
  await vi.advanceTimersByTimeAsync(5000);
  expect(persistor.status.get()).toBe('notSaved');

  isFull = false;
  store.dispatch(logMeal('tea'));
  // Each attempt compares the current store with the last saved state, so one successful retry
  // saves the soup along with the tea.
  await vi.advanceTimersByTimeAsync(30_000);
  expect(persistor.status.get()).toBe('saved');
  vi.useRealTimers();
  expect(mealsOn(await start())).toEqual(['oats', 'soup', 'tea']);
});

it('compacts a long log after startup, and saves changes immediately in the meantime', async () => {
  await write(createDiaryHistory(40));
  await launchAndLog(...Array.from({ length: 40 }, (_, index) => `meal ${index}`));
  const { length } = readStoreFile();

  // Whatever yields to the main thread now waits for `resume`, so the compaction can't finish
  // before the meal below is saved.
  let resume = () => {};
  yields.pause = new Promise(resolve => (resume = resolve));
  const { store, persistor } = await start();
  finishStartup();
  store.dispatch(logMeal('the last'));
  // This resolves while the compaction is paused, because `replaceLog` serializes the store
  // outside the queue and only its final commit is enqueued.
  await persistor.flush();
  expect(readStoreFile()).toContain('"the last"');

  resume();
  // The header is written last.
  await vi.waitFor(() => expect(readFileSync(`${getPath()}.new`, 'latin1')).toMatch(/^\t/), 5000);
  expect(mealsOn(await start())).toHaveLength(41);
  // The old log repeats the same day with 1, 2 and up to 40 meals. Keeping just the latest version
  // must make the file shorter than two thirds of its former length.
  expect(readStoreFile().length).toBeLessThan(length / 1.5);
});

it('keeps no copies of data that the user has cleared', async () => {
  await launchAndLog('oats');
  // A leftover copy under another name has to disappear as well, not just the current log.
  writeFileSync(`${getPath()}.former`, readStoreFile());
  const { store, persistor } = await start();
  store.dispatch(logMeal('oats'));
  await persistor.flush();
  // Also while the log is being compacted.
  void persistor.purge();
  store.dispatch(Actions.Global.clearAllData());
  // Nothing here awaits the purge, so the folder is checked repeatedly until only the new log is
  // left.
  await vi.waitFor(() => {
    expect(readdirSync(folder)).toEqual([`${NAME}.new`]);
    expect(readFileSync(`${getPath()}.new`, 'latin1')).not.toContain('oats');
  });
  const restarted = (await start()).store.getState();
  // Shows that the new log holds the state after clearing and isn't merely empty.
  expect(restarted.userProperties.uuid).toBe(store.getState().userProperties.uuid);
  expect(mealsOn(await start())).toBeUndefined();
});

describe('data of another version', () => {
  const drink = (id: string, volume: number) => ({ id, volume, datetime: '2026-05-04 08:00:00' });
  // Each record has its own line after the header of its slice, whose `entities` are empty. The
  // doubled backslash puts a JSON escape into the file, which has to be read as `é`.
  const before = `[{"version":6}
,[["root"],"onboarding"]
,[["userProperties"],{"uuid":"Zo\\u00e9","languageCode":"fr","calorieNorm":1800}]
,[["water"],{"ids":["2026-05-03","2026-05-04"],"entities":{}}]
,[["water","entities","2026-05-03"],{"date":"2026-05-03","volumeGoal":2500,"totalVolume":200,"items":[]}]
,[["water","entities","2026-05-04"],{"date":"2026-05-04","volumeGoal":2500,"totalVolume":300,"items":[${JSON.stringify(drink('b', 300))}]}]
`;
  // These patches reach into records, and those with several values are arguments of `splice`. For
  // May 4, `1,0` inserts `c` after `b`, for a total of 300 + 400 = 700, and `0,1` then removes
  // `b`, which leaves 400. A path without a value deletes: May 3 disappears, and the language
  // returns to its initial `en`.
  const changes = `,[[["root"],"app"],[["water","entities","2026-05-04","totalVolume"],700],[["water","entities","2026-05-04","items"],1,0,${JSON.stringify(drink('c', 400))}]]
,[[["userProperties","languageCode"]],[["water","entities","2026-05-04","totalVolume"],400],[["water","entities","2026-05-04","items"],0,1],[["water","entities","2026-05-05"],{"date":"2026-05-05","volumeGoal":2500,"totalVolume":0,"items":[]}],[["water","entities","2026-05-03"]],[["water","ids"],0,2,"2026-05-04","2026-05-05"]]
`;

  it.each([
    {
      what: 'without changes',
      lines: before,
      root: Root.onboarding,
      properties: { uuid: 'Zoé', languageCode: 'fr' },
      water: { '2026-05-03': [], '2026-05-04': ['b'] },
    },
    {
      what: 'with changes that depend on earlier ones',
      lines: before + changes,
      root: Root.app,
      properties: { uuid: 'Zoé', languageCode: 'en' },
      water: { '2026-05-04': ['c'], '2026-05-05': [] },
    },
  ])('is restored from lines without checksums $what', async ({ lines, ...expected }) => {
    writeFileSync(getPath(), lines);
    const { store, persistor } = await start();
    store.dispatch(logMeal('oats'));
    await persistor.flush();
    // The second state comes from a launch after a save, so it also shows that appending to such a
    // file keeps the old lines readable.
    for (const state of [store.getState(), (await start()).store.getState()]) {
      expect(state.root).toBe(expected.root);
      expect(state.userProperties).toMatchObject(expected.properties);
      const days = Selectors.Water.selectAll(state);
      const drinks = days.map(({ date, items }) => [date, items.map(({ id }) => id)]);
      expect(Object.fromEntries(drinks)).toEqual(expected.water);
    }
    // Restoring and appending use one file. A compaction, which would write another, is at most
    // scheduled, as `finishStartup` isn't called.
    expect(readdirSync(folder)).toEqual([NAME]);
  });

  it('is migrated once', async () => {
    await write(
      { userProperties: { uuid: 'me', onboardingData: { weight: 82 } }, oldSlice: {} },
      2,
    );
    const { store, persistor } = await start();
    const today = dayjs().format(DATE_STRING_FORMAT);
    expect(Selectors.Weights.selectAll(store.getState())).toEqual([{ date: today, value: 82 }]);
    expect(store.getState()).not.toHaveProperty('oldSlice');

    // This save also stores the current version. If the next launch migrated the data again, the
    // weight of 82 from the onboarding could replace the 81.
    store.dispatch(Actions.Weights.upsertOne({ date: today, value: 81 }));
    await persistor.flush();
    const restarted = await start();
    expect(Selectors.Weights.selectAll(restarted.store.getState())).toEqual([
      { date: today, value: 81 },
    ]);
  });

  it('gets the initial value of missing fields', async () => {
    const customDietValues = { c: 0.4, p: 0.6 };
    // `speed` is optional and has no initial value.
    await write({
      userProperties: { uuid: 'me', speed: null, calorieNorm: null, customDietValues },
    });
    const { userProperties } = (await start()).store.getState();
    const initialState = createStore().getState().userProperties;
    // `calorieNorm` isn't listed, so its stored null must give way to the initial value, while
    // `speed` keeps its null. Nested objects are completed too: `f` is added to the stored `c` and
    // `p`.
    expect(userProperties).toEqual({
      ...initialState,
      uuid: 'me',
      speed: null,
      customDietValues: { c: 0.4, p: 0.6, f: 0 },
    });
  });

  it('isn’t changed if a newer app version has written it', async () => {
    await write({ root: Root.app }, CURRENT_VERSION + 1);
    const before = readStoreFile();
    const { store, persistor } = await start();
    // With this status, `start` returns before subscribing to the store, and `saveNext` finds no
    // patches. The `flush` below therefore resolves without writing.
    expect(persistor.status.get()).toBe('outdated');
    store.dispatch(logMeal('oats'));
    await persistor.flush();
    expect(readStoreFile()).toBe(before);
  });

  it('isn’t changed if a migration fails, not even when the store changes', async () => {
    await write({ userProperties: { uuid: 'me' } }, 3);
    const before = readStoreFile();
    vi.spyOn(migrations, 5).mockImplementation(() => {
      throw new Error('No such activity');
    });
    const { store, persistor } = await start();
    expect(persistor.status.get()).toBe('unreadable');
    // The migration throws after `start` has set `saved`, so there is a difference that could be
    // written. Only the status `unreadable` keeps `flush` from appending it to data that still has
    // to be migrated.
    store.dispatch(logMeal('oats'));
    await persistor.flush();
    expect(readStoreFile()).toBe(before);
  });
});
