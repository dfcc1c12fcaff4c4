import { type Page } from '@playwright/test';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { expect, test } from './fixtures';
import { updateUserProperties } from './mealEntry';
import { openScreen } from './appDriver';
import { seedStore } from './storedState';

const TODAY = '2026-03-18';
const YESTERDAY = '2026-03-17';

const createDay = (date: string) => ({ date, kcalNorm: 2000, macrosTotal: {}, meals: [] });

const openActivityScreen = (page: Page, name: string, selectedDate?: string) =>
  openScreen(page, `trivelon.${name}`, { selectedDate });

test('activities from the list and from a description change the goal of their day', async ({
  page,
}) => {
  await page.clock.setFixedTime(`${TODAY}T12:30:00`);
  await seedStore(page, {
    root: 'app',
    mealsDiary: {
      ids: [YESTERDAY, TODAY],
      entities: { [YESTERDAY]: createDay(YESTERDAY), [TODAY]: createDay(TODAY) },
    },
  });
  await page.goto('/');
  const caloriesLeft = (kcal: number) =>
    page.getByRole('button', { name: `Left: ${numberToStringWithSpaces(kcal)} kcal` });
  await updateUserProperties(page, {
    calorieNorm: 2000,
    addBurnedCalories: true,
  });
  await expect(caloriesLeft(2000)).toBeVisible();

  await openActivityScreen(page, 'addActivity');
  await page.getByRole('button', { name: /^Walking/ }).click();
  await page.getByRole('slider', { name: 'hrs' }).press('ArrowUp');
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(caloriesLeft(2420)).toBeVisible();

  await openActivityScreen(page, 'addActivity', YESTERDAY);
  // Longer than a day, which is invalid.
  const tooLong = { activityName: 'Running', durationInMinutes: 1800, kcal: 20_580 };
  const endpoint = '**/get-calories-by-activity';
  await page.route(endpoint, route => route.fulfill({ json: tooLong }), { times: 1 });
  const add = page.getByRole('button', { name: 'Add Activity' });
  await page.getByRole('textbox').fill('running');
  await add.click();
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  // Waits until the previous form has faded out.
  await expect(add).toHaveCount(0);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByRole('textbox').fill('45 min cycling');
  await add.click();
  await expect(page.getByRole('heading', { name: '45 min Cycling' })).toBeVisible();
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(caloriesLeft(2420)).toBeVisible();

  await openActivityScreen(page, 'activityHistory', YESTERDAY);
  const total = await page.getByText('Total Burned Mar 17, 2026').textContent();
  const burned = Number(/(\d+)\skcal/.exec(total ?? '')?.[1]);
  expect(burned).toBeGreaterThan(100);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Today, 18 Mar' }).click();
  await page.getByRole('button', { name: 'Tuesday, 17 March' }).click();
  await expect(caloriesLeft(2000 + burned)).toBeVisible();

  // The setting only affects the goal of today.
  await updateUserProperties(page, { addBurnedCalories: false });
  await expect(caloriesLeft(2000 + burned)).toBeVisible();
  await page.getByRole('button', { name: 'Today', exact: true }).click();
  await expect(caloriesLeft(2000)).toBeVisible();
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar' });

  test('a duration is shown as hours, then minutes', async ({ page }) => {
    await page.clock.setFixedTime(`${TODAY}T12:30:00`);
    await seedStore(page, { root: 'app' });
    await page.goto('/');
    await openActivityScreen(page, 'addActivity');
    await page
      .getByRole('button', { name: /30 دقيقة/ })
      .first()
      .click();
    const dialog = page.getByRole('dialog');
    const positions: number[] = [];
    for (const text of ['0', 'ساعة', '30', 'دقيقة']) {
      positions.push((await dialog.getByText(text, { exact: true }).boundingBox())!.x);
    }
    expect(positions).toEqual(positions.toSorted((a, b) => b - a));
  });
});
