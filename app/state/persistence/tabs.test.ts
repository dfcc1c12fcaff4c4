/*
 * Runs several stores against one fake IndexedDB, each store playing a browser tab, to check that
 * saved changes merge, deletions win, and a log written by a newer app version stays untouched. A
 * tab changes its own store, `flush` saves the change, and the other tabs pick it up
 * asynchronously, so expectations about them are polled with `vi.waitFor`. Opening a further tab
 * shows what storage alone can restore. Apart from one test, all use the same database and nothing
 * empties it in between, so each test inherits the records of earlier ones, and most log on dates
 * of their own.
 */
import 'fake-indexeddb/auto';
import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { expect, it, vi } from 'vitest';
import { createStore, persist } from '@/app/state/createStore';
import { Actions, Selectors } from '@/app/state/redux';
import { CURRENT_VERSION } from '@/app/state/migrations/migrations';
import { openStorage } from '@/platform/storage/storage';
import { createDiaryHistory, createMeal } from '@/tests/diaryHistory';
import { writeStore } from '@/tests/writeStore';

const DAY = '2026-03-02';
const HOUR = 3_600_000;

/**
 * Resolves only after `restore`, so a tab starts with everything that was flushed before it was
 * opened. `onDataDeleted` is passed on to `persist`.
 */
async function openTab(onDataDeleted?: () => void) {
  const store = createStore();
  const storage = openStorage('persistStore', 'persist-trivelon');
  const persistor = persist(store, storage, onDataDeleted);
  await persistor.restore();
  return {
    persistor,
    log(name: string, date = DAY) {
      const editableMeal = { ...createMeal(`${date} 12:00:00`), name };
      store.dispatch(Actions.MealsDiary.addMeal({ date, editableMeal, kcalNorm: 2000 }));
    },
    toggleFast: (customEndDate: number) =>
      store.dispatch(Actions.Fasting.toggle({ customEndDate })),
    status: () => store.getState().fasting.status,
    fasts: () => Selectors.FastingHistory.selectAll(store.getState()),
    deleteAll: () => store.dispatch(Actions.Global.clearAllData()),
    clearDiary: () => store.dispatch(Actions.MealsDiary.removeAll()),
    // Asks for 40 days, more than the 28 latest ones that `serializeStore` keeps out of the
    // archive, so that old days can end up there.
    addWeeks() {
      const { entities } = createDiaryHistory(40, '2026-03-01').mealsDiary;
      store.dispatch(Actions.MealsDiary.upsertMany(Object.values(entities)));
    },
    drink: (volume: number) =>
      store.dispatch(
        Actions.Water.addWater({ date: DAY, waterItem: { volume, datetime: `${DAY} 12:00:00` } }),
      ),
    // Gives one row per day, the date followed by its meal names. The names are sorted because the
    // order in which tabs merge their meals doesn't matter here.
    diary: () =>
      Selectors.MealsDiary.selectAll(store.getState()).map(({ date, meals }) => [
        date,
        ...meals.map(({ name }) => name).sort(),
      ]),
    water: () => Selectors.Water.selectById(store.getState(), DAY)?.totalVolume,
    uuid: () => store.getState().userProperties.uuid,
  };
}

it('merges simultaneous and successive changes of two tabs', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  // Both tabs save first, then the expected diary must appear in each of them and in a newly
  // opened tab, which has nothing but the stored data to go by.
  const expectDiary = async (...diary: string[][]) => {
    await Promise.all([firstTab.persistor.flush(), secondTab.persistor.flush()]);
    for (const tab of [firstTab, secondTab, await openTab()]) {
      await vi.waitFor(() => expect(tab.diary()).toEqual(diary));
    }
  };

  // None of these four changes is flushed before the next, so each tab still lacks the other's
  // meal and water when it makes its own.
  firstTab.log('oats');
  secondTab.log('soup');
  firstTab.drink(200);
  secondTab.drink(300);
  await expectDiary([DAY, 'oats', 'soup']);
  // Both amounts must count: 200 + 300 = 500. If the later save simply overwrote the earlier one,
  // the total would be 200 or 300.
  expect([firstTab.water(), secondTab.water()]).toEqual([500, 500]);
  expect(firstTab.uuid()).toBe(secondTab.uuid());

  secondTab.log('tea');
  await expectDiary([DAY, 'oats', 'soup', 'tea']);

  // The later date is logged first, yet the days are expected in order of date.
  firstTab.log('fish', '2026-03-04');
  secondTab.log('cake', '2026-03-03');
  await expectDiary([DAY, 'oats', 'soup', 'tea'], ['2026-03-03', 'cake'], ['2026-03-04', 'fish']);
});

it('deletes records that another tab has just added', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  secondTab.log('cake', '2026-03-05');
  await secondTab.persistor.flush();
  // The first tab must have received the cake before it clears its diary, since the deletion is
  // meant to cover a record that it didn't create itself.
  await vi.waitFor(() => expect(firstTab.diary()).toEqual(secondTab.diary()));
  await firstTab.persistor.flush();
  firstTab.clearDiary();
  // Logged after the clearing but saved in the same flush, so the deletion must not take the tea
  // with it.
  firstTab.log('tea');
  await firstTab.persistor.flush();
  for (const tab of [secondTab, await openTab()]) {
    await vi.waitFor(() => expect(tab.diary()).toEqual([[DAY, 'tea']]));
  }
});

it('keeps the changes of one tab while another compacts the data', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  // Six meals share a day: index 0 falls on 2026-04-10 and index 69 on 2026-04-21, since 10 +
  // floor(69 / 6) = 21.
  const meals = Array.from({ length: 70 }, (_, index) => ({
    name: `meal ${index}`,
    date: `2026-04-${String(10 + Math.floor(index / 6))}`,
  }));
  for (const { name, date } of meals) {
    // The second tab logs seven of the 70 meals (7, 17, … 67). The first tab logs the others and
    // flushes after every tenth meal, while the second one isn't flushed explicitly until the end.
    (name.endsWith('7') ? secondTab : firstTab).log(name, date);
    if (name.endsWith('9')) await firstTab.persistor.flush();
  }
  await Promise.all([firstTab.persistor.flush(), secondTab.persistor.flush()]);
  // Compares dates as strings: `2026-04-10` sorts after its prefix `2026-04`, whereas the March
  // days of earlier tests sort before it.
  const last = (await openTab()).diary().filter(([date = '']) => date > '2026-04');
  expect(last.flatMap(([, ...names]) => names).sort()).toEqual(
    meals.map(({ name }) => name).sort(),
  );
});

it('restores changes that were saved after the page preloaded the store', async () => {
  const page = readFileSync('public/index.html', 'utf8');
  // Takes the inline script from the real page, so the test covers the code that the browser runs
  // before the app loads.
  const [, storePreload = ''] = /<script>([^<]*window\.storePreload[^<]*)</.exec(page) ?? [];
  const savingTab = await openTab();
  savingTab.addWeeks();
  savingTab.log('oats', '2026-05-01');
  await savingTab.persistor.flush();
  // A new context has no browser globals, so those the script needs are handed in. Passing
  // `globalThis` as `window` makes its result available to the app code here.
  runInNewContext(storePreload, { window: globalThis, indexedDB, fetch, URL });
  expect((await globalThis.storePreload)?.values.length).toBeGreaterThan(1);
  // Saved after the preload, so the preloaded values can't contain the soup. The next tab must
  // find it in storage as well.
  savingTab.log('soup', '2026-05-01');
  await savingTab.persistor.flush();

  const preloadedTab = await openTab();
  await vi.waitFor(() =>
    expect(preloadedTab.diary().at(-1)).toEqual(['2026-05-01', 'oats', 'soup']),
  );
  expect(preloadedTab.diary()).toEqual(savingTab.diary());
});

it('appends nothing to data that another tab has replaced', async () => {
  // A separate database, so that these raw lines don't mix with the stores of the other tests.
  const [firstTab, secondTab] = [openStorage('stale', 'lines'), openStorage('stale', 'lines')];
  await firstTab.append('first\n');
  await secondTab.read();
  await secondTab.append('second\n');
  // Replacing takes two steps: `replace` returns a function, which adds the last lines and tells
  // whether the new log was accepted.
  const finish = await secondTab.replace({ lines: ['all\n'], archive: [] });
  expect(await finish('last\n')).toBe(true);
  // The first tab still refers to the replaced data, so its append must be refused and leave no
  // trace in the lines read below.
  expect(await firstTab.append('third\n')).toBe(false);
  expect((await secondTab.read())?.lines).toBe('all\nlast\n');
});

const openDatabase = () =>
  new Promise<IDBDatabase>(resolve => {
    // Without a version number, IndexedDB opens an existing database at its current version and
    // needs no upgrade.
    const request = indexedDB.open('persistStore');
    request.onsuccess = () => resolve(request.result);
  });

it('saves everything again after the browser’s data was cleared', async () => {
  const tab = await openTab();
  tab.log('oats', '2026-06-01');
  await tab.persistor.flush();
  const database = await openDatabase();
  const clearing = database.transaction('persist-trivelon', 'readwrite');
  clearing.objectStore('persist-trivelon').clear();
  // The clearing must be committed before the tab saves again.
  await new Promise(resolve => (clearing.oncomplete = resolve));

  tab.log('soup', '2026-06-01');
  await tab.persistor.flush();
  const last = await openTab();
  // Saving only the soup as a change would lose the oats and the install ID, which were in the
  // cleared data. The tab must therefore write its whole state.
  expect(last.diary()).toEqual(tab.diary());
  expect(last.uuid()).toBe(tab.uuid());
});

it('keeps a single record of a fast that two tabs end simultaneously', async () => {
  const [firstTab, secondTab] = [await openTab(), await openTab()];
  const start = Date.parse(`${DAY} 08:00`);
  firstTab.toggleFast(start);
  await firstTab.persistor.flush();
  await vi.waitFor(() => expect(secondTab.status()).toBe('fasting'));
  // Both tabs end the same fast before hearing from each other, and their end times differ by a
  // second, so the two records aren't identical.
  firstTab.toggleFast(start + 12 * HOUR);
  secondTab.toggleFast(start + 12 * HOUR + 1000);
  await Promise.all([firstTab.persistor.flush(), secondTab.persistor.flush()]);
  await vi.waitFor(() => expect(firstTab.fasts()).toEqual(secondTab.fasts()));
  expect(firstTab.fasts()).toHaveLength(1);
  expect([firstTab.status(), secondTab.status()]).toEqual(['eating', 'eating']);
});

it('discards deleted data that another tab still has', async () => {
  const onDataDeleted = vi.fn();
  const [firstTab, secondTab] = [await openTab(), await openTab(onDataDeleted)];
  firstTab.log('oats', '2026-07-01');
  await firstTab.persistor.flush();
  await vi.waitFor(() => expect(secondTab.diary()).toEqual(firstTab.diary()));

  firstTab.deleteAll();
  // The second tab doesn't know of the deletion yet. Its soup belongs to the deleted data and must
  // vanish with the oats, while the tea logged afterwards stays.
  secondTab.log('soup', '2026-07-01');
  await Promise.all([firstTab.persistor.flush(), secondTab.persistor.flush()]);
  firstTab.log('tea', '2026-07-02');
  await firstTab.persistor.flush();
  for (const tab of [firstTab, secondTab, await openTab()]) {
    await vi.waitFor(() => expect(tab.diary()).toEqual([['2026-07-02', 'tea']]));
  }
  expect(onDataDeleted).toHaveBeenCalledOnce();
});

it('doesn’t overwrite data that a newer app version has written in another tab', async () => {
  const tab = await openTab();
  const other = openStorage('persistStore', 'persist-trivelon');
  await other.read();
  await writeStore(other, { root: 'app', news: 1 }, CURRENT_VERSION + 1);
  // Remembers the log as the newer version left it. The tab's flush must not change a single
  // character.
  const { lines } = (await other.read())!;
  tab.log('tea');
  await tab.persistor.flush();
  expect(tab.persistor.status.get()).toBe('outdated');
  expect((await other.read())?.lines).toBe(lines);
});

it('doesn’t replace the log if a newer app version writes while it is compacted', async () => {
  const store = createStore();
  const storage = openStorage('persistStore', 'persist-trivelon');
  const other = openStorage('persistStore', 'persist-trivelon');
  // Wraps the real storage so that a newer version writes between the two steps of a replacement,
  // after `replace` has prepared the log and before the returned function commits it.
  const persistor = persist(store, {
    ...storage,
    async replace(...newLog) {
      const commit = await storage.replace(...newLog);
      await other.read();
      await writeStore(other, { root: 'app', news: 1 }, CURRENT_VERSION + 1);
      // Saving a change at this point lets the tab run into the newer data before it gets the
      // chance to commit.
      store.dispatch(Actions.UserProperties.update({ height: 170 }));
      await persistor.flush();
      return commit;
    },
  });
  await persistor.restore();
  await persistor.purge();
  expect(persistor.status.get()).toBe('outdated');
  // The text `news` comes from the newer version's state, so finding it shows that the commit
  // didn't replace that log.
  expect((await other.read())?.lines).toContain('news');
});
