import { cpSync, readdirSync, rmSync, statSync } from 'node:fs';
import { createFiveYears } from '../fiveYears';
import { expect, test } from './app';
import { dispatch } from './openApp';
import { readStore, seedStore } from './storedState';

test('tabs of one browser add to what is stored, and never undo each other', async ({
  page,
  context,
}) => {
  await seedStore(page, createFiveYears(3));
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
  await expect.poll(async () => (await readStore(page)).feedback).toBeDefined();
  const browser = await page.context().newCDPSession(page);
  const slowDown = (rate: number) => browser.send('Emulation.setCPUThrottlingRate', { rate });

  await slowDown(20);
  await dispatch(page, 'root/update', 'app');
  await page.waitForTimeout(50);
  await page.goto('/');
  await slowDown(1);
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('five years of diary open, and all their days count', async ({ page }) => {
  await seedStore(page, createFiveYears());
  await page.goto('/');
  await expect(page.getByRole('button', { name: '1825 days streak' })).toBeVisible();
});

test('a meal of an old day can be removed right after the start', async ({ page }) => {
  const slices = createFiveYears(100);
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
  await seedStore(page, { ...createFiveYears(3), userProperties });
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

test('a browser that has lost a file still opens the rest, and says what is missing', async ({
  page: _,
  baseURL,
  playwright,
  launchOptions,
}, info) => {
  const open = async (folder: string) => {
    const options = { ...launchOptions, baseURL, viewport: { width: 390, height: 844 } };
    const browser = await playwright.chromium.launchPersistentContext(
      info.outputPath(folder),
      options,
    );
    return { browser, page: browser.pages()[0]! };
  };
  const first = await open('whole');
  await seedStore(first.page, createFiveYears(60));
  await first.browser.close();
  const files = readdirSync(info.outputPath('whole'), { recursive: true, encoding: 'utf8' })
    .filter(file => /indexeddb\.blob.*\d$/.test(file))
    .filter(file => statSync(info.outputPath('whole', file)).isFile());
  expect(files).toHaveLength(2);

  const missing = [/Logged Food: .+ – .+/, /Profile/];
  const left = ['28 days streak', 'Next'];
  for (const [at, file] of files.sort().entries()) {
    cpSync(info.outputPath('whole'), info.outputPath(file), { recursive: true });
    rmSync(info.outputPath(file, file));
    const { browser, page } = await open(file);
    await page.goto('/');
    await expect(page.getByText(missing[at]!)).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await page.reload();
    await expect(page.getByRole('button', { name: left[at] })).toBeVisible();
    await expect(page.getByText('Part of your diary is missing')).toBeHidden();
    await browser.close();
  }
});
