import { type Page } from '@playwright/test';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { expect, test } from './app';
import { readStore } from './storedState';

async function describeMeal(page: Page, userDescription = '200 g rice and 100 g chicken breast') {
  await page.goto('/');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.evaluate(params => globalThis.__dovu?.navigate?.('trivelon.meal', params), {
    mode: 'analyze',
    userDescription,
  });
  await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();
}

const dispatch = (page: Page, type: string, payload: unknown) =>
  page.evaluate(action => globalThis.__dovu?.dispatch?.(action), { type, payload });

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

const ingredient = (page: Page, name: string) => page.getByRole('button', { name });

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** The meal as it stands in the diary after "Log Food". */
async function logMeal(page: Page) {
  await press(page, 'Log Food');
  await expect(page.getByRole('tablist')).toBeVisible();
  const readMeals = async () => {
    const diary = (await readStore(page)).mealsDiary as MealsDiaryState | undefined;
    return Object.values(diary?.entities ?? {}).flatMap(day => day.meals);
  };
  await expect.poll(readMeals).toHaveLength(1);
  return (await readMeals())[0]!;
}

test.afterEach(({ server }) => server.behave());

test('a renamed ingredient is found out again, also after a failure, and follows its amount', async ({
  page,
  server,
  errors,
}) => {
  await describeMeal(page);
  await ingredient(page, 'Rice 200 g').click();
  await field(page, 'Ingredient Name').fill('Potato');

  await server.behave({ answer: 'status500' });
  await press(page, 'Continue');
  await press(page, 'OK');
  await expect(page.getByText('Invalid value entered')).toBeVisible();
  await expect(field(page, 'Ingredient Name')).toHaveValue('Potato');
  await expect(field(page, 'Calories')).toHaveValue('260');
  errors.length = 0;

  await server.behave({ delayMs: 800 });
  await press(page, 'Continue');
  await expect(page.getByText('Calculating nutrition for Potato')).toBeVisible();
  await expect(field(page, 'Calories')).not.toHaveValue('260');
  const kcal = Number(await field(page, 'Calories').inputValue());
  await field(page, 'Amount eaten').fill('100');
  await expect(field(page, 'Calories')).toHaveValue(`${Math.round(kcal / 2)}`);
  await press(page, 'Done');

  await expect(ingredient(page, 'Potato 100 g')).toBeVisible();
  const meal = await logMeal(page);
  expect(meal).toMatchObject({ amount: 200, ingredients: [{ name: 'Potato', amount: 100 }, {}] });
});
