/*
 * Tests that the diary survives what happens to a browser's storage: several tabs, early reloads,
 * large histories, damaged files and denied access. Most tests seed the store while the app isn't
 * running, start the app, and then compare the screen or the stored slices. Saving happens in the
 * background, so the store is polled instead of being read once. The tests of damaged files launch
 * their own browser on a folder on disk, and must close it before they touch its files.
 */
import { readdirSync, readFileSync, renameSync, rmSync, statSync, truncateSync } from 'node:fs';
import { join } from 'node:path';
import { type BrowserContext, type Page } from '@playwright/test';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { createDiaryHistory } from '../diaryHistory';
import { expect, test } from './fixtures';
import { dispatch, openApp } from './appDriver';
import { readStore, seedStore } from './storedState';

test('several tabs save to the same store without overwriting each other', async ({
  page,
  context,
}) => {
  await seedStore(page, createDiaryHistory(3));
  const tabs = [page, await context.newPage()];
  const readFeedback = async () => (await readStore(page)).feedback;
  let launchingCount = 0;
  // Loads both tabs twice, so the count has to go 1, 2, 3, 4. A tab that saved an outdated copy
  // would set it back.
  for (const tab of [...tabs, ...tabs]) {
    await tab.goto('/');
    launchingCount++;
    await expect.poll(readFeedback).toMatchObject({ launchingCount });
  }
  expect((await readStore(page)).mealsDiary).toMatchObject({ ids: { length: 3 } });
});

test('a slow device saves changes that were made right before a reload', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
  // Wait until the launch itself has been saved.
  await expect(async () => {
    // Two reads 500 ms apart must be equal. If they differ, or if nothing has been stored yet, the
    // block runs again.
    const stored = await readStore(page);
    expect(stored.feedback).toBeDefined();
    await page.waitForTimeout(500);
    expect(await readStore(page)).toEqual(stored);
  }).toPass();
  const browser = await page.context().newCDPSession(page);
  // Goes through the DevTools protocol, which only Chromium offers. The rate is a factor: 20 is
  // twenty times slower, 1 is normal speed.
  const slowDown = (rate: number) => browser.send('Emulation.setCPUThrottlingRate', { rate });

  await slowDown(20);
  await dispatch(page, 'root/update', 'app');
  // Enough to save on a busy machine, but shorter than any debounce.
  await page.waitForTimeout(200);
  // Loading the page again discards everything that is only in memory.
  await page.goto('/');
  await slowDown(1);
  // The app started with the sign-in button, so the tabs can only appear if the update was stored
  // before the reload.
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('restores five years of data', async ({ page }) => {
  await seedStore(page, createDiaryHistory());
  await page.goto('/');
  // 5 × 365 = 1825, so a single lost day would break the streak.
  await expect(page.getByRole('button', { name: '1825 days streak' })).toBeVisible();
});

test('a meal of an old day can be deleted right after the start', async ({ page }) => {
  const slices = createDiaryHistory(100);
  const [date = ''] = slices.mealsDiary.ids;
  // `rest` is what must remain of the day after its first meal is deleted.
  const [removed, ...rest] = slices.mealsDiary.entities[date]?.meals ?? [];
  await seedStore(page, slices);
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  await dispatch(page, 'mealsDiary/removeMeal', { date, mealId: removed?.id });
  // `toMatchObject` compares arrays with their length, so the check fails as long as the removed
  // meal is still stored.
  await expect
    .poll(async () => (await readStore(page)).mealsDiary)
    .toMatchObject({ entities: { [date]: { meals: rest } } });
});

test('restores the archive and changes of a test build', async ({ page }) => {
  // Creates the database and leaves the page on an empty document, so that no running app
  // interferes with the writing below.
  await seedStore(page, {});
  // With latin1, each byte becomes one character, so byte offsets can be used to slice the string.
  const file = readFileSync('app/state/persistence/testBuild.txt', 'latin1');
  // The header holds the offset at which the archive ends, counted from the start of the file.
  // With a header of `\t500\n`, which has 5 characters, the archive is 5 to 500, and the text
  // starts at 500.
  const [header = '', digits] = /^\t(\d+)\n/.exec(file) ?? [];
  await page.evaluate(
    ([archive = '', text = '']) =>
      new Promise<void>(resolve => {
        const request = indexedDB.open('persistStore', 1);
        request.onsuccess = () => {
          const transaction = request.result.transaction('persist-trivelon', 'readwrite');
          const entries = transaction.objectStore('persist-trivelon');
          // Removes the seeded records. The archive has to be added before the text, since the
          // keys are assigned in ascending order and records are read in that order.
          entries.clear();
          entries.add(new Blob([archive]));
          entries.add(text);
          // Resolves only after the commit, so that the following navigation can't interrupt the
          // writing.
          transaction.oncomplete = () => resolve(request.result.close());
        };
      }),
    [file.slice(header.length, Number(digits)), file.slice(Number(digits))],
  );
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  const date = '2026-02-02';
  // Changes a restored day. Its meal must still be there afterwards, next to the new goal.
  await dispatch(page, 'mealsDiary/updateKcalNorm', { date, kcalNorm: 1234 });
  await expect
    .poll(async () => (await readStore(page)).mealsDiary)
    .toMatchObject({
      entities: {
        [date]: { kcalNorm: 1234, meals: { length: 1 } },
        // Changed while the test build was writing the archive.
        '2026-01-30': { meals: [{}, { name: 'Added later' }] },
      },
    });
});

/** All answers of the web questionnaire. */
const ANSWERS = {
  achieve: 'gain weight',
  birthYear: 1990,
  gender: 'Male',
  units: 'Metric (m, kg)',
  height: 180,
  weight: 75,
  targetWeight: 80,
  activityLevel: 'Active',
  workouts: 'Sometimes',
  speed: 0.5,
  dietType: 'Balanced',
  dietaryRestriction: ['None'],
  firstMealTime: '2026-03-18 09:00:00',
  lastMealTime: '2026-03-18 19:00:00',
  weekends: 'Not sure, maybe',
  addBurnedCalories: false,
};

test('if the calorie goal is lost, the app asks for the missing answers instead of using a default', async ({
  page,
}) => {
  // Has to come before the app loads, so that the app's timers use the clock that `runFor`
  // advances below.
  await page.clock.install();
  // The explicit `undefined` replaces the goal that `seedStore` would otherwise fill in, because
  // these properties are spread after its defaults.
  const userProperties = { calorieNorm: undefined, onboardingData: ANSWERS };
  await seedStore(page, { ...createDiaryHistory(3), userProperties });
  await page.goto('/');
  await expect(page.getByText("Now let's finish your plan")).toBeVisible();
  // The request to finish the plan has to survive a reload, too.
  await page.reload();
  for (const name of ['Next', 'Allow Notifications', "Let's Get Started!"]) {
    const button = page.getByRole('button', { name, exact: true });
    // A page ignores presses right after it appears, which may be part of a double tap.
    await expect(async () => {
      await page.clock.runFor(1000);
      await expect(button).toBeVisible({ timeout: 100 });
    }).toPass();
    // Runs another second, because the button may have appeared only at the end of the previous
    // one.
    await page.clock.runFor(1000);
    await button.click();
  }
  await expect(page.getByRole('button', { name: '3 days streak' })).toBeVisible();
  await expect(page.getByText('Goal: 1 500 kcal')).toBeHidden();
});

/** Browsers store large values in separate files. The first one is the archive of older days. */
const LARGE_VALUE_FILE = /indexeddb\.blob\W\w+\W\w+\W\w+$/;

test.describe('damaged browser files', () => {
  // `beforeEach` sets these three variables anew for each test.
  let folder = '';
  let files: string[] = [];
  let launchBrowser: () => Promise<{ browser: BrowserContext; page: Page }>;

  test.beforeEach(async ({ baseURL, playwright, launchOptions }, info) => {
    // The output path belongs to a single test, so each test damages a browser folder of its own.
    folder = info.outputPath('browser');
    launchBrowser = async () => {
      // A persistent context is launched by hand and not by the `page` fixture, so it needs the
      // base URL and the viewport here.
      const options = { ...launchOptions, baseURL, viewport: { width: 390, height: 844 } };
      const browser = await playwright.chromium.launchPersistentContext(folder, options);
      return { browser, page: browser.pages()[0]! };
    };
    const { browser, page } = await launchBrowser();
    await page.goto('/');
    // Waits for the first launch to be saved. Otherwise, the app could still be writing when the
    // store is seeded.
    await expect.poll(async () => (await readStore(page)).feedback).toBeDefined();
    await seedStore(page, createDiaryHistory(60));
    // The files are complete and free to be changed only after the browser has exited.
    await browser.close();
    // Sorted, so that the index passed to `findFile` doesn't depend on the order in which the file
    // system lists them.
    files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort();
  });

  const findFile = (name: RegExp, index = 0) =>
    join(folder, files.filter(file => name.test(file)).at(index) ?? '');

  for (const { lostData, getPath, message, buttonAfterReload } of [
    {
      lostData: 'the older days',
      // A function, because the loop runs when the tests are declared, before `beforeEach` has
      // filled `files`.
      getPath: () => findFile(LARGE_VALUE_FILE),
      message: /Part of your diary is missing.+\d{4} – .+\d{4}/s,
      buttonAfterReload: '28 days streak',
    },
    {
      lostData: 'the profile and recent days',
      // The second large file. The goal is lost with the profile, so the app asks its questions
      // again, which start with "Next".
      getPath: () => findFile(LARGE_VALUE_FILE, 1),
      message: /Part of your diary is missing/,
      buttonAfterReload: 'Next',
    },
    {
      lostData: 'everything',
      // Delete the whole folder: if only the newest file is missing, the browser restores the data
      // of the first launch.
      getPath: () => findFile(/indexeddb\.leveldb$/),
      message: /Your diary is missing/,
      buttonAfterReload: 'Sign In',
    },
  ]) {
    test(`reports the loss of ${lostData} once, and restores the rest`, async () => {
      // `recursive` is needed for the last case, which deletes a folder.
      rmSync(getPath(), { recursive: true });
      const { browser, page } = await launchBrowser();
      await page.goto('/');
      await expect(page.getByText(message)).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      // Reading fails until the app has saved the rest. A reload before that reports the loss again.
      await expect(() => readStore(page)).toPass();
      await page.reload();
      await expect(page.getByRole('button', { name: buttonAfterReload })).toBeVisible();
      await expect(page.getByText(message)).toBeHidden();
      await browser.close();
    });
  }

  // Of the 60 seeded days, 28 are outside the archive and 32 inside. With half of the file, at
  // least 12 of those 32 must be readable: 28 + 12 = 40.
  for (const { part, remainingDays } of [
    { part: 0.5, remainingDays: 40 },
    // Also happens after a power loss. The latest 28 days aren't in the archive.
    { part: 0, remainingDays: 28 },
  ]) {
    test(`an archive that is cut off at ${part * 100} % only loses its end`, async () => {
      const archive = findFile(LARGE_VALUE_FILE);
      truncateSync(archive, Math.floor(statSync(archive).size * part));
      const { browser, page } = await launchBrowser();
      await page.goto('/');
      await expect(page.getByText(/Part of your diary is missing/)).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      await expect(async () => {
        const { entities } = (await readStore(page)).mealsDiary as MealsDiaryState;
        // Days without meals don't count as restored.
        const days = Object.values(entities).filter(({ meals }) => meals.length > 0);
        expect(days.length).toBeGreaterThanOrEqual(remainingDays);
      }).toPass();
      await browser.close();
    });
  }

  test('if the store can’t be opened, it isn’t changed, and the app tells how to start again', async () => {
    // Without this file, the browser can't open the database.
    const manifest = findFile(/leveldb.+MANIFEST/);
    // Renamed instead of deleted, so that the intact database can be put back below.
    renameSync(manifest, `${folder}/hidden`);
    const damaged = await launchBrowser();
    // A small screen with text of double size makes the message longer than the screen, so it has
    // to scroll.
    await damaged.page.setViewportSize({ width: 320, height: 568 });
    await damaged.page.addInitScript(() => {
      const largeText = new CSSStyleSheet();
      largeText.replaceSync('html { font-size: 200% }');
      document.adoptedStyleSheets = [largeText];
    });
    await damaged.page.goto('/');
    const message = damaged.page.getByText('that erases your diary for good');
    const button = damaged.page.getByRole('button', { name: 'Try Again' });
    await message.hover();
    await damaged.page.mouse.wheel(0, 2000);
    const getTop = async () => (await button.boundingBox())?.y ?? 0;
    const getEnd = () => message.evaluate(text => text.getBoundingClientRect().bottom);
    // After scrolling to the end, the last line must be above the button and not behind it. The
    // position of the button is read once, and that of the text until the scrolling is over.
    await expect.poll(getEnd).toBeLessThan(await getTop());
    await button.click();
    await damaged.browser.close();

    renameSync(`${folder}/hidden`, manifest);
    const { browser, page } = await launchBrowser();
    await page.goto('/');
    // All 60 days are back, so neither the failed start nor "Try Again" has replaced the store.
    await expect(page.getByRole('button', { name: '60 days streak' })).toBeVisible();
    await browser.close();
  });
});

test('records without a date don’t hide the others', async ({ page }) => {
  const day = '2026-03-02';
  const sample = { count: 900, caloriesBurned: 45 };
  // The weight of 70, the steps and the activity have no `date`. Only the weight of 71 is
  // complete.
  await seedStore(page, {
    root: 'app',
    weights: {
      ids: [day, '2026-03-01'],
      entities: { [day]: { value: 70 }, '2026-03-01': { date: '2026-03-01', value: 71 } },
    },
    steps: { ids: [`${day} 12:00:00`], entities: { [`${day} 12:00:00`]: sample } },
    physicalActivities: { ids: ['chess'], entities: { chess: { id: 'chess', caloriesBurned: 9 } } },
  });
  await page.goto('/');
  for (const name of ['Weight', 'Wellness', 'Home']) {
    await page.getByRole('tab', { name }).click();
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible();
    // Gives a failing screen time to show its error, since a check for something hidden passes at
    // once.
    await page.waitForTimeout(500);
    await expect(page.getByRole('heading', { name: 'This screen can’t be shown' })).toBeHidden();
  }
});

test('without access to databases, the app works and warns that nothing is saved', async ({
  page,
  errors,
}) => {
  // Runs before the scripts of the page. The getters throw as soon as a property is read, as in a
  // browser that blocks storage.
  await page.addInitScript(() => {
    const forbid = () => {
      throw new DOMException('Denied', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get: forbid });
    IDBFactory.prototype.open = forbid;
    // Only Firefox forbids this, too.
    Object.defineProperty(window, 'BroadcastChannel', { get: forbid });
  });
  await openApp(page);
  await expect(page.getByText('your browser lets Dovu save nothing')).toBeVisible();
  await page.reload();
  // Nothing could be saved, so the app starts from the beginning again.
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
  // The sign-in library logs that it has no channel.
  errors.length = 0;
});
