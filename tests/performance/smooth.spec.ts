/*
 * Checks that changing the day, scrolling and logging a meal don't block the page for long while
 * the diary holds years of data. The store is seeded before the app opens, then an observer
 * collects long tasks in a global array of the page. longestTask empties that array around an
 * action, and its result is compared with a limit measured on the same page. The second half
 * repeats this with a slowed processor and a limit measured anew.
 */
import { type Page } from '@playwright/test';
import dayjs from 'dayjs';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { DATE_STRING_FORMAT } from '@/app/state/meals/types';
import { createDiaryHistory, createMeal } from '../diaryHistory';
import { expect, test } from '../e2e/fixtures';
import { updateUserProperties, recognizeMeal } from '../e2e/mealEntry';
import { seedStore } from '../e2e/storedState';
import { getLongTaskLimit } from './reference';

const ROUNDS = 3;

// The photos of the sample meals are missing, which the browser logs as errors.
// eslint-disable-next-line no-empty-pattern
test.use({ errors: async ({}, use) => use([]) });

/**
 * The date and the meals replace those of one generated day, whose other fields are kept. The
 * meals are named Bite 0 to Bite 39, so seeing the last name shows that the whole list has
 * arrived.
 */
const addFortyMeals = (page: Page, date: string) =>
  page.evaluate(action => globalThis.__dovu?.dispatch?.(action), {
    type: 'mealsDiary/upsertMany',
    payload: [
      {
        ...Object.values(createDiaryHistory(1).mealsDiary.entities)[0],
        date,
        meals: Array.from({ length: 40 }, (_, index) =>
          toMealRecord(
            { ...createMeal(`${date} 08:00:00`), name: `Bite ${index}` },
            `bite-${index}`,
          ),
        ),
      },
    ],
  });

/**
 * The order matters: the app reads the stored data when it starts, and the observer belongs to the
 * loaded page, so it can only be added after the navigation.
 */
async function openWithHistory(page: Page) {
  await seedStore(page, createDiaryHistory());
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  await updateUserProperties(page, { goodPhotoModalWasShown: true });
  await page.evaluate(() => {
    const tasks: number[] = [];
    new PerformanceObserver(list =>
      list.getEntries().forEach(({ duration }) => tasks.push(duration)),
    ).observe({ type: 'longtask' });
    // Loading the page again would drop this array, so the measured actions have to stay within
    // the running app.
    Object.assign(globalThis, { tasks });
  });
  // Wait for background work after the start, which other tests measure.
  await page.waitForTimeout(2000);
}

/**
 * Empties the array in place, because the observer keeps pushing to that same array.
 */
const takeTasks = (page: Page) =>
  page.evaluate(() => (globalThis as { tasks?: number[] }).tasks?.splice(0) ?? []);

/**
 * The longest time for which `act` blocks the page. Uses the best of several rounds, since other
 * programs are running.
 */
async function longestTask(page: Page, name: string, act: (round: number) => Promise<void>) {
  const longest: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    // Drops tasks from before the action, such as those of the previous round.
    await takeTasks(page);
    await act(round);
    // Leaves time for work that the action triggers late, and for the observer to deliver its
    // entries.
    await page.waitForTimeout(800);
    // The 0 stands for a round without long tasks, since Math.max of nothing is -Infinity.
    longest.push(Math.max(0, ...(await takeTasks(page))));
  }
  // Rounds of 120, 70 and 90 ms give 70 ms, so a single undisturbed round is enough to pass.
  const best = Math.min(...longest);
  console.log(`${name}: ${best > 0 ? `${Math.round(best)} ms` : 'under 50 ms'}`);
  return best;
}

async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/**
 * Matches a label such as "Today, 15 May", but not the plain "Today" button that changeDay
 * presses.
 */
const today = (page: Page) => page.getByRole('button', { name: /^Today, \d+ / });

async function changeDay(page: Page) {
  await today(page).click();
  await page.getByRole('button', { name: 'Previous month' }).click();
  // The 15th exists in whichever month is shown.
  await page.getByRole('button', { name: /, 15 / }).click();
  // Returns to the current day, so that the next round starts from the same state.
  await page.getByRole('button', { name: 'Today', exact: true, disabled: false }).click();
  await expect(today(page)).toBeVisible();
}

async function scroll(page: Page) {
  const { height = 0 } = page.viewportSize() ?? {};
  await page.mouse.move(100, height / 2);
  // Scrolls 30 × 150 = 4500 pixels down and the same distance up, so that the next round starts at
  // the top again.
  for (const notch of [150, -150]) {
    for (let step = 0; step < 30; step++) {
      await page.mouse.wheel(0, notch);
      await page.waitForTimeout(30);
    }
  }
}

async function logMeal(page: Page) {
  await recognizeMeal(page);
  await page.waitForTimeout(1500);
  // Discards the tasks of recognizing the meal, so that only those from pressing Log Food onwards
  // count.
  await takeTasks(page);
  await page.getByRole('button', { name: 'Log Food' }).click();
  await expect(today(page)).toBeVisible();
}

test('home and logging stay smooth with five years of data', async ({ page }) => {
  test.setTimeout(240_000);
  await openWithHistory(page);
  await addFortyMeals(page, dayjs().format(DATE_STRING_FORMAT));
  await expect(page.getByText('Bite 39')).toBeVisible();
  const limit = await getLongTaskLimit(page);
  expect(await longestTask(page, 'Changing the day', () => changeDay(page))).toBeLessThan(limit);
  expect(await longestTask(page, 'Scrolling 40 meals', () => scroll(page))).toBeLessThan(limit);

  await slowDown(page);
  // The throttling slows the reference too. If it grows from 20 to 80 ms, the limit grows from 60
  // to 240 ms.
  const slowLimit = await getLongTaskLimit(page);
  const slowly = 'processor slowed 4 times';
  expect(
    await longestTask(page, `Changing the day, ${slowly}`, () => changeDay(page)),
  ).toBeLessThan(slowLimit);
  expect(await longestTask(page, `Scrolling 40 meals, ${slowly}`, () => scroll(page))).toBeLessThan(
    slowLimit,
  );
  expect(await longestTask(page, `Logging a meal, ${slowly}`, () => logMeal(page))).toBeLessThan(
    slowLimit,
  );
});
