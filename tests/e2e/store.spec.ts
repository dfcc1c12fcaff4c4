import { readdirSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { type BrowserContext, type Page } from '@playwright/test';
import { createDiaryHistory } from '../diaryHistory';
import { expect, test } from './fixtures';
import { dispatch, openApp } from './appDriver';
import { readStore, seedStore } from './storedState';

test('tabs of one browser add to what is stored, and never undo each other', async ({
  page,
  context,
}) => {
  await seedStore(page, createDiaryHistory(3));
  const tabs = [page, await context.newPage()];
  const launches = async () => (await readStore(page)).feedback;
  let launchingCount = 0;
  for (const tab of [...tabs, ...tabs]) {
    await tab.goto('/');
    launchingCount++;
    await expect.poll(launches).toMatchObject({ launchingCount });
  }
  expect((await readStore(page)).mealsDiary).toMatchObject({ ids: { length: 3 } });
});

test('a slow device keeps what was entered just before the page is left', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
  // What the launch itself has to save comes first.
  await expect(async () => {
    const stored = await readStore(page);
    expect(stored.feedback).toBeDefined();
    await page.waitForTimeout(500);
    expect(await readStore(page)).toEqual(stored);
  }).toPass();
  const browser = await page.context().newCDPSession(page);
  const slowDown = (rate: number) => browser.send('Emulation.setCPUThrottlingRate', { rate });

  await slowDown(20);
  await dispatch(page, 'root/update', 'app');
  // Long enough for a busy machine, too short for any delay that is meant.
  await page.waitForTimeout(200);
  await page.goto('/');
  await slowDown(1);
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('five years of diary open, and all their days count', async ({ page }) => {
  await seedStore(page, createDiaryHistory());
  await page.goto('/');
  await expect(page.getByRole('button', { name: '1825 days streak' })).toBeVisible();
});

test('a meal of an old day can be removed right after the start', async ({ page }) => {
  const slices = createDiaryHistory(100);
  const [date = ''] = slices.mealsDiary.ids;
  const [removed, ...rest] = slices.mealsDiary.entities[date]?.meals ?? [];
  await seedStore(page, slices);
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  await dispatch(page, 'mealsDiary/removeMeal', { date, mealId: removed?.id });
  await expect
    .poll(async () => (await readStore(page)).mealsDiary)
    .toMatchObject({ entities: { [date]: { meals: rest } } });
});

/** All that the questions for those who come from the web ask. */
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

test('whoever’s goal is lost gets no made-up one, but the open questions until they are answered', async ({
  page,
}) => {
  await page.clock.install();
  const userProperties = { calorieNorm: undefined, onboardingData: ANSWERS };
  await seedStore(page, { ...createDiaryHistory(3), userProperties });
  await page.goto('/');
  await expect(page.getByText("Now let's finish your plan")).toBeVisible();
  await page.reload();
  for (const name of ['Next', 'Allow Notifications', "Let's Get Started!"]) {
    const button = page.getByRole('button', { name, exact: true });
    // A page takes a press right after it has come for the second one of a double tap.
    await expect(async () => {
      await page.clock.runFor(1000);
      await expect(button).toBeVisible({ timeout: 100 });
    }).toPass();
    await page.clock.runFor(1000);
    await button.click();
  }
  await expect(page.getByRole('button', { name: '3 days streak' })).toBeVisible();
  await expect(page.getByText('Goal: 1500 kcal')).toBeHidden();
});

/** Browsers keep large values in files of their own, here first the older days. */
const LARGE = /indexeddb\.blob\W\w+\W\w+\W\w+$/;

test.describe('a browser’s files', () => {
  let folder = '';
  let files: string[] = [];
  let open: () => Promise<{ browser: BrowserContext; page: Page }>;

  test.beforeEach(async ({ baseURL, playwright, launchOptions }, info) => {
    folder = info.outputPath('browser');
    open = async () => {
      const options = { ...launchOptions, baseURL, viewport: { width: 390, height: 844 } };
      const browser = await playwright.chromium.launchPersistentContext(folder, options);
      return { browser, page: browser.pages()[0]! };
    };
    const { browser, page } = await open();
    await page.goto('/');
    await expect.poll(async () => (await readStore(page)).feedback).toBeDefined();
    await seedStore(page, createDiaryHistory(60));
    await browser.close();
    files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).sort();
  });

  const find = (name: RegExp, at = 0) =>
    join(folder, files.filter(file => name.test(file)).at(at) ?? '');

  for (const { what, file, says, shows } of [
    {
      what: 'the older days',
      file: () => find(LARGE),
      says: /Logged Food: .+ – .+/,
      shows: '28 days streak',
    },
    {
      what: 'the small things',
      file: () => find(LARGE, 1),
      says: /Profile/,
      shows: 'Next',
    },
    {
      what: 'everything',
      // All of its files: without the newest one alone the browser goes back to the first launch.
      file: () => find(/indexeddb\.leveldb$/),
      says: /Your diary is missing/,
      shows: 'Sign In',
    },
  ]) {
    test(`one with ${what} is lost: that is said once, and the rest is there`, async () => {
      rmSync(file(), { recursive: true });
      const { browser, page } = await open();
      await page.goto('/');
      await expect(page.getByText(says)).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      // Until the rest is written anew, each start finds the loss.
      await expect(() => readStore(page)).toPass();
      await page.reload();
      await expect(page.getByRole('button', { name: shows })).toBeVisible();
      await expect(page.getByText(says)).toBeHidden();
      await browser.close();
    });
  }

  test('without one the diary can’t be opened: another begins, and takes it in once it can', async () => {
    const manifest = find(/leveldb.+MANIFEST/);
    renameSync(manifest, `${folder}/hidden`);
    const later = await open();
    await later.page.goto('/');
    await later.page.getByRole('button', { name: 'Start an Empty Diary' }).click();
    await expect(later.page.getByRole('button', { name: 'Sign In' })).toBeVisible();
    await later.browser.close();

    renameSync(`${folder}/hidden`, manifest);
    const { browser, page } = await open();
    await page.goto('/');
    await expect(page.getByRole('button', { name: '60 days streak' })).toBeVisible();
    await browser.close();
  });
});

test('where a browser forbids databases the app works, and says that nothing is kept', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const forbid = () => {
      throw new DOMException('Denied', 'SecurityError');
    };
    Object.defineProperty(window, 'localStorage', { get: forbid });
    IDBFactory.prototype.open = forbid;
  });
  await openApp(page);
  await expect(page.getByText('your browser lets Dovu save nothing')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible();
});
