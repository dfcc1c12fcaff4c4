/*
 * Checks how a recognised meal changes when its ingredients, amount, units or nutrition values are
 * edited, and what is stored once it is logged. Every test starts from a freshly opened app, and
 * most have a meal recognised before they edit it. The recognition server is mocked, and tests
 * switch its answers to failures or delays to reach states that would otherwise pass too quickly.
 * The usual last step is to log the meal and compare the stored record with the edits.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { updateUserProperties, enableCardLayout, recognizeMeal } from './mealEntry';
import { openApp, openScreen } from './appDriver';
import { readMeals } from './storedState';

test.beforeEach(async ({ page }) => {
  await openApp(page);
});
// A test can end with a failure or a long delay still set. The call without options follows each
// test so that such a setting doesn't reach the next one.
test.afterEach(({ server }) => server.mockRecognition());

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).click();

const ingredient = (page: Page, name: string) => page.getByRole('button', { name });

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const toggleCalculatedValues = (page: Page) => page.getByRole('switch').click();

/**
 * Waits for the home screen and for exactly one stored meal, then reads it again because the poll
 * returns no value. It can't be used when a second meal is expected: the length would never be 1
 * and the poll would time out.
 */
async function logMeal(page: Page, button = 'Log Food') {
  await press(page, button);
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect.poll(() => readMeals(page)).toHaveLength(1);
  return (await readMeals(page))[0]!;
}

test('a renamed ingredient is analysed again, also after a failure, and scales with its amount', async ({
  page,
  server,
  errors,
}) => {
  await recognizeMeal(page);
  await ingredient(page, 'Rice, 200 g').click();
  await field(page, 'Ingredient Name').fill('Potato');

  // The failed analysis must leave the form as it was: the new name stays, and so do the 260 kcal
  // that belong to 200 g of rice.
  await server.mockRecognition({ answer: 'status500', delayMs: 800 });
  await press(page, 'Continue');
  await press(page, 'OK');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(field(page, 'Ingredient Name')).toHaveValue('Potato');
  await expect(field(page, 'Calories')).toHaveValue('260');
  // Drops the errors that the provoked failure has caused. The array is emptied in place, because
  // assigning a new one would change only the local variable and not the fixture's list.
  errors.length = 0;

  // The delay keeps the progress text on the screen long enough to be seen.
  await server.mockRecognition({ delayMs: 3000 });
  await press(page, 'Continue');
  await expect(page.getByText('Calculating nutrition for Potato')).toBeVisible();
  // Waits until the rice value is replaced. Reading the calories earlier could return 260 and make
  // the halving below compare with the wrong food.
  await expect(field(page, 'Calories')).not.toHaveValue('260');
  const kcal = Number(await field(page, 'Calories').inputValue());
  await field(page, 'Amount eaten').fill('100');
  // Going from 200 g to 100 g halves the calories, rounded to a whole number: 155 would become 78.
  await expect(field(page, 'Calories')).toHaveValue(`${Math.round(kcal / 2)}`);
  await press(page, 'Done');

  await expect(ingredient(page, 'Potato, 100 g')).toBeVisible();
  const meal = await logMeal(page);
  // 100 g of potato plus the untouched 100 g of chicken give 200 g. The empty object accepts any
  // second ingredient but still requires that there are exactly two.
  expect(meal).toMatchObject({ amount: 200, ingredients: [{ name: 'Potato', amount: 100 }, {}] });
});

test('a new ingredient keeps millilitres, and one with known values needs no analysis', async ({
  page,
}) => {
  await recognizeMeal(page, '200 g rice');
  await press(page, 'Add new ingredient');
  await field(page, 'Ingredient Name').fill('Milk');
  await page.getByRole('radio', { name: 'milliliters' }).click();
  await field(page, 'Amount eaten').fill('150');
  await press(page, 'Continue');
  await press(page, 'Add Ingredient');
  await expect(ingredient(page, 'Milk, 150 ml')).toBeVisible();

  await press(page, 'Add new ingredient');
  await field(page, 'Ingredient Name').fill('Secret Sauce');
  // With all values filled in, Add Ingredient is pressed without Continue, so no analysis takes
  // place.
  const values = { 'Amount eaten': 10, Calories: 50, Carbs: 1, Protein: 2, Fat: 3 };
  for (const [name, value] of Object.entries(values)) await field(page, name).fill(`${value}`);
  // The second click must not add it again or press "Log Food" below.
  await page.getByRole('button', { name: 'Add Ingredient' }).dblclick();
  await expect(ingredient(page, 'Secret Sauce, 10 g')).toHaveCount(1);

  const { amount, macrosTotal, ingredients = [] } = await logMeal(page);
  expect(ingredients.map(({ name, units }) => [name, units])).toEqual([
    ['Rice', 'g'],
    ['Milk', 'ml'],
    ['Secret Sauce', 'g'],
  ]);
  // 200 g + 150 ml + 10 g = 360, so a millilitre counts as a gram in the total.
  expect(amount).toBe(360);
  // The sauce alone brings 50 kcal, so more than that shows that the analysed ingredients are
  // counted as well.
  expect(macrosTotal.kcal).toBeGreaterThan(50);
});

test('correcting a meal scales its ingredients, and a closed sheet changes nothing', async ({
  page,
}) => {
  await recognizeMeal(page);
  await updateUserProperties(page, { isMetric: false });
  const openMeal = () => page.getByRole('button', { name: /^Amount/ }).click();

  await openMeal();
  const carbs = await field(page, 'Carbs').inputValue();
  // The switch allows the nutrition values to be typed by hand. Switching it back discards the
  // 1120 and restores the calculated carbs.
  await toggleCalculatedValues(page);
  await field(page, 'Carbs').fill('1120');
  await toggleCalculatedValues(page);
  await expect(field(page, 'Carbs')).toHaveValue(carbs);
  await field(page, 'Amount eaten').fill('5');
  await press(page, 'Close');
  // Closing the sheet discards the 5 as well. The meal still weighs 300 g, which is 10.58 oz and
  // is shown as 11 oz.
  await expect(page.getByRole('button', { name: /11 oz/ })).toBeVisible();

  await openMeal();
  await field(page, 'Meal Name').fill('Lunch');
  await field(page, 'Amount eaten').fill('');
  await press(page, 'Continue');
  await expect(page.getByText('Invalid value entered')).toBeVisible();
  // Choosing servings after the rejected empty amount makes the form valid again. Two servings of
  // 300 g are 600 g, and the ingredients grow in step from 200 and 100 g to 400 and 200 g.
  await page.getByRole('radio', { name: 'Serving' }).click();
  await field(page, 'Amount eaten').fill('2');
  await press(page, 'Continue');

  const meal = await logMeal(page);
  expect(meal).toMatchObject({ name: 'Lunch', amount: 600, displayMode: 'serving' });
  expect(meal.ingredients?.map(({ amount }) => amount)).toEqual([400, 200]);
});

test('changing the ingredients updates the dietary tags, and a failed update marks them as undetected', async ({
  page,
  server,
  errors,
}) => {
  await enableCardLayout(page);
  await updateUserProperties(page, {
    eatingStyle: 'Vegan',
    foodAllergies: ['Nuts', 'Lactose'],
  });
  const badge = (name: string) => page.getByRole('button', { name, exact: true });
  // The listener is attached before the recognition so that no request is missed. The single match
  // found later therefore belongs to the deletion, and recognising the meal needed no separate tag
  // request.
  const requestedUrls: string[] = [];
  page.on('request', request => requestedUrls.push(request.url()));
  await recognizeMeal(page);
  await expect(badge('Animal products')).toBeVisible();

  await ingredient(page, 'Chicken Breast').click();
  await press(page, 'Delete');
  await expect(badge('Vegan')).toBeVisible();
  await expect(badge('No nuts or peanuts')).toBeVisible();
  expect(requestedUrls.filter(url => url.includes('dietary-tags'))).toHaveLength(1);

  // Only the tag endpoint fails here. Restoring the chicken changes the ingredients and asks for
  // tags again, and after the failure the earlier badges must go, since they described a meal
  // without chicken.
  await server.mockRecognition({ endpoint: 'classify-dietary-tags', answer: 'status500' });
  await press(page, /^Revert: chicken breast$/i);
  await expect(badge('Ingredients undetected')).toBeVisible();
  await expect(badge('No nuts or peanuts')).toHaveCount(0);
  errors.length = 0;

  await badge('Ingredients undetected').click();
  await press(page, 'Got It');
  const { dietaryTags } = await logMeal(page);
  // One entry with the status notChecked replaces all the tags, so the stored meal doesn't keep
  // claims that no longer hold.
  expect(dietaryTags).toEqual([{ title: 'Ingredients undetected', status: 'notChecked' }]);
});

test('dietary tags are requested again if a reload interrupts the request', async ({
  page,
  server,
}) => {
  await enableCardLayout(page);
  await updateUserProperties(page, { eatingStyle: 'Vegan' });
  await recognizeMeal(page);
  // A delay of 20 seconds ensures that the tag request is still running when the page reloads.
  await server.mockRecognition({ endpoint: 'classify-dietary-tags', delayMs: 20_000 });
  await ingredient(page, 'Chicken Breast').click();
  await press(page, 'Delete');
  await expect(page.getByRole('progressbar')).toBeVisible();
  // The delay is removed before the reload. In the other order, the repeated request could still
  // be held back.
  await server.mockRecognition();
  await page.reload();
  await expect(page.getByRole('button', { name: 'Vegan', exact: true })).toBeVisible();
});

test('a logged meal opens with its editor, and stores the correction', async ({ page }) => {
  await recognizeMeal(page, '200 g rice');
  const { id, datetime } = await logMeal(page);
  await openScreen(page, 'trivelon.meal', {
    mode: 'edit',
    mealId: id,
    date: datetime.slice(0, 10),
    openEditorImmediately: true,
  });
  await expect(field(page, 'Amount eaten')).toHaveValue('200');
  // One step back leaves both the editor and the meal for the home screen, and one step forward
  // brings the editor back.
  await page.goBack();
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.goForward();
  await expect(field(page, 'Amount eaten')).toHaveValue('200');

  await toggleCalculatedValues(page);
  await field(page, 'Calories').fill('333');
  await press(page, 'Done');
  // One meal is already stored before saving, so logMeal may return it before the change is
  // written. The fields compared here are the same before and after; the new calories are polled
  // separately. A correction saved as a second meal would break the expected count of 1.
  expect(await logMeal(page, 'Save')).toMatchObject({ id, datetime, amount: 200 });
  await expect.poll(async () => (await readMeals(page))[0]?.macrosTotal.kcal).toBe(333);
});
