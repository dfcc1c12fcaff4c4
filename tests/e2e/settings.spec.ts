/*
 * Changes settings and checks that the other screens and the stored state follow. `openSettings`
 * prepares the common start: a fixed time, a stored diary with one meal, then a calorie goal and a
 * target weight that are dispatched into the running app. From there, the tests edit values
 * through the visible controls and go back with the browser's history. Expected numbers result
 * from the 2,000 kcal and 80 kg set at the start and from the edits that follow.
 */
import { type Page } from '@playwright/test';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { expect, test } from './fixtures';
import { updateUserProperties } from './mealEntry';
import { readStore, seedStore } from './storedState';

// A Wednesday: on weekends, the goal can be higher.
const TODAY = '2026-03-18';

const macros = {
  kcal: 500,
  protein: 30,
  carbs: 60,
  fats: 16,
  fiber: 5,
  sugar: 9,
  water: 0,
  sodium: 1,
};
/**
 * The amount is one unit, so the total of the day can reuse `macros` unchanged.
 */
const porridge = {
  name: 'Porridge',
  datetime: `${TODAY} 08:00:00`,
  units: MealUnits.g,
  macrosPerUnit: macros,
  displayMode: MealDisplayMode.amount,
  amount: 1,
  amountPerServing: 1,
};

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Opens the settings of a user who logged porridge today. */
async function openSettings(page: Page) {
  const meals = [toMealRecord(porridge, 'porridge')];
  const day = { date: TODAY, kcalNorm: 2000, macrosTotal: macros, meals };
  // Fixes what `Date` returns while timers keep running, so the seeded day remains today
  // throughout the test.
  await page.clock.setFixedTime(`${TODAY}T12:30:00`);
  // The diary must be stored before the page loads. The user properties follow by dispatch, once
  // the “Profile” button shows that the app is running.
  await seedStore(page, {
    root: 'app',
    mealsDiary: { ids: [TODAY], entities: { [TODAY]: day } },
  });
  await page.goto('/');
  await button(page, 'Profile').waitFor();
  await updateUserProperties(page, {
    calorieNorm: 2000,
    targetWeight: 80,
  });
  await button(page, 'Profile').click();
}

/**
 * Two steps: from the page of a setting to the settings, and from there to the home screen.
 */
async function goHome(page: Page) {
  await page.goBack();
  await page.goBack();
}

test('new goals are applied on the home screen immediately', async ({ page }) => {
  await openSettings(page);
  await button(page, 'Nutrition Goals').click();
  await button(page, 'Calorie Goal, 2 000 kcal').click();
  await page.getByRole('textbox').fill('1400');
  await button(page, 'Save').click();
  const warning = page.getByRole('dialog', { name: /^Goal Too Low/ });
  await expect(warning).toBeFocused();
  // Escape must close just the warning. The text field behind it is filled again right after.
  await page.keyboard.press('Escape');
  await expect(warning).toBeHidden();
  // The space and the unit are part of the input and must not keep it from being read as 2,400.
  await page.getByRole('textbox').fill('2 400 kcal');
  // The second click hits the closing screen, and must not close the next one.
  await button(page, 'Save').dblclick();
  await expect(button(page, 'Calorie Goal, 2 400 kcal')).toBeVisible();
  await button(page, 'Diet Type, Balanced').press('Enter');
  const diet = (name: string) => page.getByRole('menuitemradio', { name });
  await expect(diet('Balanced')).toBeVisible();
  // The first arrow key goes to the selected option, not to the one after it.
  await page.keyboard.press('ArrowDown');
  await expect(diet('Balanced')).toBeFocused();
  await page.keyboard.press('End');
  await expect(diet('Balanced')).not.toBeFocused();
  await diet('Low-carb').press('ArrowDown');
  await diet('Keto').press('Enter');
  // 80% of 2,400 kcal are 1,920 kcal, which at 9 kcal per gram make 213 g of fat.
  await expect(button(page, 'Fat 80%, 213 g')).toBeVisible();
  await goHome(page);
  await expect(page.getByText('Goal: 2 400 kcal')).toBeVisible();
  await expect(page.getByText('/ 213 g')).toBeVisible();

  await button(page, 'Profile').click();
  await button(page, 'Nutrition Goals').click();
  await button(page, 'Protein 15%, 90 g').click();
  const editor = page.getByRole('dialog');
  const protein = editor.getByRole('slider', { name: 'Protein' });
  // With 80% fat and 15% protein, 5% are left for carbs. One more percent of protein makes 101%,
  // and the shares can't be saved until they add up.
  await protein.press('ArrowUp');
  await expect(editor.getByText('101%')).toBeVisible();
  await expect(editor.getByRole('button', { name: 'Save' })).toBeDisabled();
  // In grams, there is no sum to keep: the calorie goal follows from the amounts instead.
  await editor.getByRole('tab', { name: 'Grams' }).click();
  await protein.press('PageUp');
  await editor.getByRole('button', { name: 'Save' }).click();
  await expect(button(page, 'Diet Type, Custom')).toBeVisible();
  await expect(button(page, 'Protein 17%, 101 g')).toBeVisible();
  await goHome(page);
  // 101 g of protein, 213 g of fat and 30 g of carbs give 404 + 1,917 + 120 = 2,441 kcal. The goal
  // is calculated from whole grams, so it no longer is the 2,400 entered before.
  await expect(page.getByText('Goal: 2 441 kcal')).toBeVisible();
});

test('the language can be changed while its page is open', async ({ page }) => {
  await openSettings(page);
  await button(page, 'Language, English').press('Enter');
  await button(page, 'العربية').click();
  await expect(page.getByRole('heading', { name: 'لغة الواجهة' })).toBeVisible();
  await button(page, 'English').click();
  await expect(page.getByRole('heading', { name: 'Interface Language' })).toBeVisible();
  await page.goBack();
  // The focus returns to the row that opened the page, although its label changed twice in the
  // meantime.
  await expect(button(page, 'Language, English')).toBeFocused();
});

test('changing the units doesn’t change any weight', async ({ page }) => {
  await openSettings(page);
  const metric = page.getByRole('switch', { name: 'Metric system' });
  await metric.press('Space');
  await expect(metric).not.toBeChecked();
  await button(page, 'Weight Goal, 176.4 lb').click();
  const wheels = page.getByRole('slider', { name: 'Weight Goal' });
  await expect(wheels.first()).toHaveAttribute('aria-valuetext', '176.4 lb');
  // Saves without moving a wheel. 80 kg are shown as 176.4 lb, which would convert back to 80.01
  // kg, so an untouched value must not be replaced by the rounded one.
  await button(page, 'Save').click();
  await metric.press('Enter');
  await expect(metric).toBeChecked();
  await expect(button(page, 'Weight Goal, 80 kg')).toBeVisible();
  // The label could hide a small deviation by rounding, so the stored number is compared too.
  await expect
    .poll(async () => (await readStore(page)).userProperties)
    .toMatchObject({ targetWeight: 80, isMetric: true });
});

test('the browser’s back button closes a dialog with its screen', async ({ page }) => {
  await openSettings(page);
  await button(page, 'Begin Again').click();
  const question = page.getByRole('dialog', { name: 'Begin Again?' });
  await expect(question).toBeVisible();
  await page.clock.runFor(1000);
  // A single step back has to close both the question and the settings below it.
  await page.goBack();
  await expect(button(page, 'Profile')).toBeInViewport();
  await expect(question).toBeHidden();
});
