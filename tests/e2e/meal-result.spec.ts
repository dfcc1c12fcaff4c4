/*
 * Checks the result screen of a recognised meal: removing and restoring ingredients, and changing
 * the amount directly in the card layout. The default meal of 200 g rice and 100 g chicken is the
 * base for the expected numbers. Tests compare what the screen shows, rounded and in the chosen
 * unit, with the stored record, which is in grams.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { updateUserProperties, enableCardLayout, recognizeMeal } from './mealEntry';
import { openApp } from './appDriver';
import { readMeals, readStore } from './storedState';

/**
 * Several buttons can match a pattern, such as one delete button per ingredient, so the first is
 * taken.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).first().click();

async function logMeal(page: Page) {
  await press(page, 'Log Food');
  await expect(page.getByRole('tablist')).toBeVisible();
  // Requires exactly one stored meal, so a meal logged twice fails here too.
  await expect.poll(() => readMeals(page)).toHaveLength(1);
  return (await readMeals(page))[0]!;
}

test.beforeEach(async ({ page }) => {
  await openApp(page);
});

test('a deleted ingredient doesn’t count, and can be restored until the meal is logged', async ({
  page,
}) => {
  await recognizeMeal(page);
  const tile = (text: string) => page.getByRole('button', { name: text, exact: true });
  await expect(tile('Amount 300 g')).toBeVisible();
  // 260 kcal of rice and 165 kcal of chicken make 425.
  await expect(tile('Calories 425')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Rice, 200 g, 260 kcal' })).toBeVisible();

  await press(page, 'Delete: Rice');
  // Deleted rice offers Revert instead of Delete, so the first remaining match is the chicken.
  // With nothing left to count, logging is disabled.
  await press(page, /^Delete: /);
  await expect(tile('Calories 0')).toBeVisible();
  await expect(tile('Log Food')).toBeDisabled();
  await press(page, 'Revert: Rice');
  await expect(tile('Amount 200 g')).toBeVisible();
  await expect(tile('Calories 260')).toBeVisible();

  const meal = await logMeal(page);
  expect(meal).toMatchObject({ amount: 200, macrosTotal: { kcal: 260 } });
  // The chicken was still deleted when the meal was logged, so it isn't stored at all.
  expect(meal.ingredients?.map(({ name }) => name)).toEqual(['Rice']);
  await expect(page.getByRole('button', { name: meal.name })).toContainText('260 kcal');
});

test.describe('with an editable amount', () => {
  // Runs after the outer hook has opened the app. The layout and units are set before the
  // recognition, so the result appears in them from the start.
  test.beforeEach(async ({ page }) => {
    await enableCardLayout(page);
    await updateUserProperties(page, { isMetric: false });
    await recognizeMeal(page);
  });

  test('the amount scales the meal, and is stored in grams', async ({ page }) => {
    const amount = page.getByRole('textbox');
    await expect(amount).toHaveValue('1');
    await press(page, 'Servings');
    // The button switches from servings to ounces: 300 g are 10.58 oz, shown as 11.
    await expect(amount).toHaveValue('11');
    // Focusing the field keeps the exact 300 g.
    await amount.click();
    await page.getByRole('heading', { name: 'Ingredients' }).click();
    // If leaving the field took over the rounded 11 oz, the meal would weigh about 312 g and the
    // rice would show 7.3 oz instead of 7.1.
    await expect(page.getByRole('button', { name: 'Rice, 7.1 oz, 260 kcal' })).toBeVisible();

    await amount.fill('21,2');
    await page.getByRole('heading', { name: 'Ingredients' }).click();
    // 21.2 oz are about 601 g, or 2.003 times the meal: 425 becomes 851 kcal, and the rice grows
    // to 14.1 oz and 521 kcal.
    await expect(page.getByText('851')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Rice, 14.1 oz, 521 kcal' })).toBeVisible();

    // 10.6 in Arabic digits
    await amount.fill('١٠٫٦');
    const meal = await logMeal(page);
    // 10.6 oz are 300.5 g, so 425 kcal become 426. Logging directly after typing must still
    // include the new amount.
    expect(meal).toMatchObject({ units: 'g', amount: 300.5, macrosTotal: { kcal: 426 } });
    expect(meal.ingredients?.[0]).toMatchObject({ units: 'g', amount: expect.closeTo(200.3, 1) });
  });

  test('a favourite is stored with the last amount', async ({ page }) => {
    await page.getByRole('textbox').fill('2');
    await press(page, 'Add to Favorites');
    // Two servings of 300 g are 600 g, although the button is pressed while the field may still
    // have the focus.
    await expect
      .poll(async () => (await readStore(page)).favoriteMeals)
      .toMatchObject({ meals: [{ amount: 600 }] });
  });

  test('an empty amount is rejected, and nothing is logged', async ({ page }) => {
    await page.getByRole('textbox').fill('');
    await press(page, 'Log Food');
    await expect(page.getByText('Invalid value entered').first()).toBeVisible();
    // The field falls back to the last valid amount of one serving.
    await expect(page.getByRole('textbox')).toHaveValue('1');
    // The diary may not be stored at all yet, which counts as empty.
    expect((await readStore(page)).mealsDiary ?? { ids: [] }).toMatchObject({ ids: [] });
  });
});
