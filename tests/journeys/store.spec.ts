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
