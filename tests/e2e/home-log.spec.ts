/*
 * Checks how meals, water and burned calories change the numbers on the home screen, and how its
 * rows, pages and menus react to swipes and long presses. Each test starts with openHome, which
 * fixes the date and seeds one meal for today and one for the day before. The expected numbers
 * follow from these meals and a goal of 2000 kcal. Later changes come from the interface or, for
 * steps and settings, from actions sent straight to the store.
 */
import { type Page } from '@playwright/test';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { expect, test } from './fixtures';
import { swipe } from './gestures';
import { dispatch } from './appDriver';
import { seedStore } from './storedState';

const TODAY = '2026-03-18';
const YESTERDAY = '2026-03-17';
/**
 * Shared by both meals. The page test relies on the carbs of 60 and on the sodium of 0.75, which
 * is shown as 0.8.
 */
const NUTRIENTS = {
  protein: 30,
  carbs: 60,
  fats: 16,
  fiber: 9.5,
  sugar: 12.4,
  water: 0,
  sodium: 0.75,
};

/**
 * Builds a day with a single meal of amount 1, so the macros per unit are also the day's total.
 * With another meal or amount, the total would have to be calculated.
 */
function createDay(date: string, name: string, kcal: number) {
  const macros = { kcal, ...NUTRIENTS };
  const meal = toMealRecord(
    {
      name,
      datetime: `${date} 08:00:00`,
      units: MealUnits.g,
      displayMode: MealDisplayMode.amount,
      amount: 1,
      amountPerServing: 1,
      macrosPerUnit: macros,
    },
    name,
  );
  return { date, kcalNorm: 2000, macrosTotal: macros, meals: [meal] };
}

/**
 * Opens the home screen on a Wednesday with porridge of 504 kcal, and soup of 300 kcal the day
 * before.
 */
async function openHome(page: Page) {
  const [yesterday, today] = [createDay(YESTERDAY, 'Soup', 300), createDay(TODAY, 'Porridge', 504)];
  // Only the date stands still. Timers keep running, so animations and long presses still work.
  await page.clock.setFixedTime(`${TODAY}T12:30:00`);
  await seedStore(page, {
    root: 'app',
    userProperties: { calorieNorm: 2000 },
    mealsDiary: { ids: [YESTERDAY, TODAY], entities: { [YESTERDAY]: yesterday, [TODAY]: today } },
  });
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
}

test('meals can be logged again and deleted, and count for their day', async ({ page }) => {
  await openHome(page);
  const porridge = page.getByRole('button', { name: 'Porridge' });
  // 2000 - 504 = 1496.
  await expect(page.getByRole('button', { name: 'Left: 1 496 kcal' })).toBeVisible();

  await page.getByRole('button', { name: 'Add Water' }).click();
  // The second click must not add another 250 ml, as the next check shows.
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(page.getByRole('button', { name: /Water Intake, 250\sml/ })).toBeVisible();

  // Holding the button for 800 ms counts as a long press and opens the menu.
  await porridge.click({ delay: 800 });
  await page.getByRole('menuitem', { name: 'Log Again' }).click();
  // Moves the day one back, so the copy belongs to Tuesday.
  await page.getByRole('slider').first().press('ArrowDown');
  await page.getByRole('button', { name: 'Done' }).dblclick();
  // The copy must not appear among today's meals.
  await expect(porridge).toHaveCount(1);

  await page.getByRole('button', { name: 'Today, 18 Mar' }).click();
  await page.getByRole('button', { name: 'Tuesday, 17 March' }).click();
  // Soup and the copied porridge: 2000 - 300 - 504 = 1196.
  await expect(page.getByRole('button', { name: 'Left: 1 196 kcal' })).toBeVisible();
  // The water was added to today and must not show up on the day before.
  await expect(page.getByRole('button', { name: /Water Intake, 0\sml/ })).toBeVisible();

  // A short swipe uncovers the button without asking for confirmation.
  await swipe(page, porridge, -60);
  await expect(page.getByRole('button', { name: 'Delete' })).toBeVisible();
  await expect(page.getByText('Delete Meal?')).toBeHidden();
  // Continues from the open row, so together with the first swipe it has moved by 100 points, and
  // the question appears.
  await swipe(page, porridge, -40);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('button', { name: 'Delete' })).toBeHidden();

  // A long swipe asks at once, without stopping at the uncovered button.
  await swipe(page, porridge, -140);
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  // Only the soup is left: 2000 - 300 = 1700.
  await expect(page.getByRole('button', { name: 'Left: 1 700 kcal' })).toBeVisible();
  await expect(porridge).toBeHidden();
  await page.getByRole('button', { name: 'Today' }).click();
  // Deleting the copy must leave the original porridge of today untouched.
  await expect(page.getByRole('button', { name: 'Left: 1 496 kcal' })).toBeVisible();
});

test('burned calories increase the goal, and the app explains why', async ({ page }) => {
  await openHome(page);
  await dispatch(page, 'userProperties/update', { addBurnedCalories: true, healthEnabled: true });
  await dispatch(page, 'steps/upsertMany', [
    { date: `${TODAY} 09:00:00`, count: 12_340, caloriesBurned: 617 },
  ]);
  // The goal grows to 2000 + 617 = 2617, of which 504 are eaten, so 2113 are left.
  await expect(page.getByRole('button', { name: 'Left: 2 113 kcal' })).toBeVisible();
  const banner = page.getByRole('button', { name: 'Goal is higher today!' });
  await expect(banner).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(banner).toBeHidden();

  await page.getByRole('button', { name: 'Goal: 2 617 kcal' }).click();
  const sheet = page.getByRole('dialog', { name: 'How we calculate daily goal' });
  for (const text of ['2 000 kcal', '+617 kcal', '2 617↑ kcal']) {
    await expect(sheet.getByText(text, { exact: true })).toBeVisible();
  }
  await page.getByRole('button', { name: 'Got It' }).click();
  await expect(sheet).toBeHidden();
  // Pressing the number switches it from what is left to what was eaten, which burned calories
  // don't change.
  await page.getByRole('button', { name: 'Left: 2 113 kcal' }).click();
  await expect(page.getByRole('button', { name: 'Eaten: 504 kcal' })).toBeVisible();
});

test('nutrients and steps are on pages that can be swiped', async ({ page }) => {
  await openHome(page);
  await expect(page.getByText('60 / 225 g')).toBeInViewport();
  // The wheel acts on whatever is under the pointer, so the pointer has to be on the pages first.
  await page.getByText('60 / 225 g').hover();
  await page.mouse.wheel(300, 0);
  await expect(page.getByText('0.8 / 2.2 g')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('60 / 225 g')).not.toBeInViewport();

  // The wheel turned the first page, and dragging has to turn the next one as well.
  await swipe(page, page.getByText('0.8 / 2.2 g'), -150);
  await expect(page.getByRole('button', { name: 'Steps, 0 / 10 000' })).toBeInViewport({
    ratio: 1,
  });
});

test.describe('with touch', () => {
  // Tapping requires a context with touch support.
  test.use({ hasTouch: true });

  test('a long press opens the menu of a meal, which stays open afterwards', async ({ page }) => {
    await openHome(page);
    const porridge = page.getByRole('button', { name: 'Porridge' });
    // Waits until the launch screen no longer blocks touches.
    await porridge.tap({ trial: true });
    const { x, y } = (await porridge.boundingBox())!;
    // A tap can't be held down, so the touch is sent through the browser's debugging protocol,
    // which only Chromium offers.
    const browser = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
      browser.send('Input.dispatchTouchEvent', { type, touchPoints });

    await touch('touchStart', [{ x: x + 80, y: y + 40 }]);
    const edit = page.getByRole('menuitem', { name: 'Edit' });
    await expect(edit).toBeVisible();
    // The list holds the fingers that still touch the screen, so it is empty when the last one is
    // lifted.
    await touch('touchEnd', []);
    // Leaves time for a click that follows the release, which might close the menu or choose an
    // entry.
    await page.waitForTimeout(300);
    await edit.tap();
    await expect(page.getByRole('heading', { name: 'Macronutrients' })).toBeVisible();
  });
});
