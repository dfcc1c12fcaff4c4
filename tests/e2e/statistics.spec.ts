/*
 * Checks the statistics screen twice: with a seeded diary and water log, and with an empty store.
 * Plain numbers become days in the stored shape of ids and entities, which are written to the
 * browser before the app starts. The clock is set before the first load, because streaks and
 * labels depend on today being 18 March 2026.
 */
import { type Page } from '@playwright/test';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { createMeal } from '../diaryHistory';
import { expect, test } from './fixtures';
import { updateUserProperties } from './mealEntry';
import { openScreen } from './appDriver';
import { seedStore } from './storedState';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

const toEntityState = <Day extends { date: string }>(days: Day[]) => ({
  ids: days.map(({ date }) => date),
  entities: Object.fromEntries(days.map(day => [day.date, day])),
});

function createDay(date: string, kcal: number) {
  // The meal keeps the calories that `createMeal` gave it. Only the total of the day is set to
  // `kcal`.
  const meal = toMealRecord(createMeal(`${date} 12:00:00`), date);
  return { date, kcalNorm: 2000, macrosTotal: { ...meal.macrosTotal, kcal }, meals: [meal] };
}

/** Scrolls to a bar first, since scrolling closes the open tooltip. */
async function pressBar(page: Page, name: RegExp) {
  await button(page, name).hover();
  await button(page, name).click();
}

/** Opens the statistics on a Wednesday. */
async function openStatistics(page: Page, slices: object = {}) {
  await page.clock.install({ time: '2026-03-18T12:00:00' });
  await seedStore(page, { root: 'app', ...slices });
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'trivelon.statistics', { openedFrom: 'settings' });
}

test('tiles and charts show data of the diary', async ({ page }) => {
  // Above the goal of 2000 kcal, up to 2259 kcal count as achieved.
  const eaten = {
    '03-09': 2260,
    '03-10': 2259,
    '03-11': 1999,
    '03-12': 900,
    '03-17': 1,
    '03-18': 1500,
  };
  const water = { date: '2026-03-18', volumeGoal: 2500, totalVolume: 3000, items: [] };
  await openStatistics(page, {
    mealsDiary: toEntityState(
      Object.entries(eaten).map(([day, kcal]) => createDay(`2026-${day}`, kcal)),
    ),
    water: toEntityState([water]),
  });
  // Goes from the title up to its parent, whose text ends with the value. That's why the patterns
  // below end with `$`.
  const tile = (title: string) => page.getByText(title).locator('..');
  await expect(tile('Days of tracking calories')).toHaveText(/6$/);
  // Only 2259 counts: 2260 is one too many, and 1999 is one below the goal.
  await expect(tile('Days with goal achieved')).toHaveText(/1🏆$/);
  // 17 and 18 March. The gap from 13 to 16 March separates them from the four days of the longest
  // streak, 9 to 12 March.
  await expect(tile('Current streak')).toHaveText(/2$/);
  await expect(tile('Longest streak')).toHaveText(/4$/);

  const caloriesTooltip = page.getByText('18 Mar 2026, Wed', { exact: true });
  // `\s` also matches a non-breaking space between the thousands.
  await pressBar(page, /^18 Mar 2026, Wed, 1\s500 kcal$/);
  await expect(caloriesTooltip).toBeVisible();
  // Only one tooltip is open at a time.
  await pressBar(page, /^18 Mar, Wed, 3\s000 ml$/);
  await expect(page.getByText('18 Mar, Wed', { exact: true })).toBeVisible();
  await expect(caloriesTooltip).toBeHidden();

  await updateUserProperties(page, { isMetric: false });
  await expect(page.getByRole('heading', { name: 'Daily Water Intake (fl oz)' })).toBeVisible();
  // 3000 ml / 29.57 = 101.4 fl oz. The open screen has to convert it without a reload.
  await expect(button(page, '18 Mar, Wed, 101.4 fl oz')).toBeVisible();
});

test('empty charts have buttons to log a first entry', async ({ page }) => {
  await openStatistics(page);
  await button(page, 'Track Water').click();
  await button(page, 'Save').click();
  // Several screens can have such a button at once, and a locator that matches more than one can't
  // be clicked.
  await button(page, 'Close').last().click();
  await expect(button(page, /^18 Mar, Wed, \d+ ml$/)).toBeVisible();
  await expect(button(page, 'Track Water')).toBeHidden();

  await button(page, 'Track Activity').click();
  await expect(page.getByRole('heading', { name: 'Activity Tracker' })).toBeVisible();
  await button(page, 'Close').last().click();
  await button(page, 'Track Food').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Statistics' })).toBeHidden();
});
