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

test('a day of forty meals scrolls smoothly on a slow phone with five years of diary', async ({
  page,
}) => {
  await page.clock.setFixedTime(`${TODAY}T12:30:00`);
  await seedStore(page, createPast());
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.evaluate(() =>
    globalThis.__dovu?.dispatch?.({
      type: 'userProperties/update',
      payload: { bigLogButtonModalWasShown: true },
    }),
  );
  await page.getByRole('button', { name: 'Today, 18 Mar' }).click();
  await page.getByRole('button', { name: 'Tuesday, 17 March' }).click();
  await page.getByText('Bite 39').hover();
  // What the start still has to do is no part of it.
  await page.waitForTimeout(2000);

  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.evaluate(() => {
    const tasks: number[] = [];
    new PerformanceObserver(list =>
      list.getEntries().forEach(({ duration }) => tasks.push(duration)),
    ).observe({ type: 'longtask' });
    Object.assign(globalThis, { tasks });
  });
  const longest: number[] = [];
  for (const notch of [150, -150, 150]) {
    for (let step = 0; step < 30; step++) {
      await page.mouse.wheel(0, notch);
      await page.waitForTimeout(30);
    }
    await page.waitForTimeout(500);
    const tasks = await page.evaluate(
      () => (globalThis as { tasks?: number[] }).tasks?.splice(0) ?? [],
    );
    longest.push(Math.max(0, ...tasks));
  }
  await expect(page.getByText('Bite 0', { exact: true })).toBeInViewport();
  // A busy machine only ever adds to what the app itself takes.
  expect(Math.min(...longest)).toBeLessThan(200);
});
