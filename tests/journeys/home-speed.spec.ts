import { type Page } from '@playwright/test';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { createFiveYears, createMeal } from '../fiveYears';
import { expect, test } from './app';
import { seedStore } from './storedState';

const TODAY = '2026-03-18';
const FEAST = '2026-03-17';

/** Five years of diary, with 40 meals on the last day. */
function createPast() {
  const past = createFiveYears(undefined, TODAY);
  const feast = past.mealsDiary.entities[FEAST]!;
  feast.meals = Array.from({ length: 40 }, (_, at) => {
    const time = `${8 + Math.floor(at / 4)}:${10 + (at % 4)}:00`.padStart(8, '0');
    return toMealRecord({ ...createMeal(`${FEAST} ${time}`), name: `Bite ${at}` }, `bite-${at}`);
  });
  return past;
}

/** The longest time for which the page couldn't answer while something was done, in ms. */
async function getLongestTask(page: Page, act: () => Promise<void>) {
  await page.evaluate(() => {
    const tasks: number[] = [];
    new PerformanceObserver(list =>
      list.getEntries().forEach(({ duration }) => tasks.push(duration)),
    ).observe({ type: 'longtask' });
    Object.assign(globalThis, { tasks });
  });
  await act();
  await page.waitForTimeout(1000);
  const tasks = await page.evaluate(() => (globalThis as { tasks?: number[] }).tasks ?? []);
  return Math.max(0, ...tasks);
}

test('days change and scroll smoothly on a slow phone with five years of diary', async ({
  page,
}) => {
  await page.clock.setFixedTime(`${TODAY}T12:30:00`);
  await seedStore(page, createPast());
  await page.goto('/');
  const calendar = page.getByRole('button', { name: 'Today, 18 Mar' });
  await expect(calendar).toBeVisible();
  await page.evaluate(() =>
    globalThis.__dovu?.dispatch?.({
      type: 'userProperties/update',
      payload: { bigLogButtonModalWasShown: true },
    }),
  );
  // What the start still has to do is no part of it.
  await page.waitForTimeout(2000);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  await calendar.click();
  const feast = page.getByRole('button', { name: 'Tuesday, 17 March' });
  await expect(feast).toBeVisible();
  await page.waitForTimeout(500);
  const change = await getLongestTask(page, () => feast.click());
  await expect(page.getByText('Bite 39')).toBeVisible();
  await page.getByText('Bite 39').hover();
  const scroll = await getLongestTask(page, async () => {
    for (let step = 0; step < 30; step++) {
      await page.mouse.wheel(0, 150);
      await page.waitForTimeout(30);
    }
  });
  await expect(page.getByText('Bite 0', { exact: true })).toBeVisible();
  expect(change).toBeLessThan(200);
  expect(scroll).toBeLessThan(200);
});
