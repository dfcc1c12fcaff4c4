/*
 * Drives the app in a browser through the hand-typed meal form, the favourites list, the photo
 * tips and the correction of a described meal. Each test opens the entry screen first and acts
 * through buttons and fields found by their accessible names. Results are then checked on the
 * screen, in the recorded events or in the app's stored state. That state is mostly polled,
 * because a write may finish later than the screen change that follows it. Seeded data and
 * replaced browser functions are put in place before the entry screen opens.
 */
import { type Page } from '@playwright/test';
import { type MealRecord } from '@/app/state/meals/types';
import { expect, test } from './fixtures';
import { swipe } from './gestures';
import { describeMeal, modeTab, openEntry, pressAddMeal } from './mealEntry';
import { readMeals, readStore, seedStore } from './storedState';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Types name, amount, calories, carbs, protein and fat. Enter focuses the next field, as on phones. */
async function typeMeal(page: Page, values: string[]) {
  // Only the first field is clicked. The later values land in the right fields only while Enter
  // moves the focus in the order of the list, so the order of the values matters.
  await modeTab(page, 'Manual').click();
  await field(page, 'Enter what you ate').click();
  for (const value of values) {
    await page.keyboard.type(value);
    await page.keyboard.press('Enter');
  }
}

test('a meal entered by hand is shown on the home screen with its values', async ({ page }) => {
  await openEntry(page);
  await typeMeal(page, ['Lentil soup', '250,5', '300', '40.5', '10', '0']);
  const amount = field(page, 'Amount eaten');
  // The decimal comma typed as 250,5 is accepted and shown with a point.
  await expect(amount).toHaveValue('250.5');

  // Changing the unit converts the amount instead of keeping the number: the 250.5 g typed so far
  // become 1 serving. After 2 is entered, a visit to the other tab must not reset it, and going
  // back to grams gives 2 × 250.5 = 501.
  await page.getByRole('radio', { name: 'serving' }).click();
  await expect(amount).toHaveValue('1');
  await amount.fill('2');
  await modeTab(page, 'Photo').click();
  await modeTab(page, 'Manual').click();
  await expect(amount).toHaveValue('2');
  await page.getByRole('radio', { name: 'grams' }).click();
  await expect(amount).toHaveValue('501');

  // 10000 is refused when continuing, and the form stays open so that the value can be replaced.
  // The accepted 309,5 is rounded to 310 kcal, both on the home screen and in storage.
  await field(page, 'Calories').fill('10000');
  await button(page, 'Continue').click();
  await expect(page.getByText('Invalid value entered')).toBeVisible();
  await field(page, 'Calories').fill('309,5');
  await button(page, 'Continue').click();

  await button(page, 'Save').click();
  await expect(page.getByRole('button', { name: 'Lentil soup' })).toContainText('310 kcal');
  // The stored serving is the whole amount of 501 g, not the 250.5 g that counted as one serving
  // during entry. Carbs keep their decimal, unlike the calories.
  await expect
    .poll(() => readMeals(page))
    .toMatchObject([
      {
        amount: 501,
        amountPerServing: 501,
        macrosTotal: { kcal: 310, carbs: 40.5, protein: 10, fats: 0 },
      },
    ]);
});

test('ounces are stored in grams', async ({ page }) => {
  await openEntry(page, { isMetric: false });
  await typeMeal(page, ['Apple', '10', '150', '30', '1', '0.5']);
  await expect(page.getByText('oz', { exact: true })).toBeVisible();
  await button(page, 'Continue').click();
  await button(page, 'Save').click();
  await expect(page.getByRole('button', { name: 'Apple' })).toBeVisible();
  // 10 oz × 28.3495 = 283.495 g, compared to within 0.05. The optional access covers polls that
  // run before the meal has been written.
  await expect.poll(async () => (await readMeals(page))[0]?.amount).toBeCloseTo(283.495, 1);
});

/**
 * The label contains the calories, so this finds only favourites of 100 kcal, which is the total
 * that makeFavorite sets.
 */
const favorite = (page: Page, name: string) => button(page, `${name}, 100 kcal`);

/**
 * The search is limited to the dialog because a Delete button may also exist outside it, and two
 * matches would make the click fail.
 */
const confirmDeletion = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();

/**
 * Values for one gram. With 1 kcal per gram and zeros elsewhere, the total for 100 g differs only
 * in kcal, so makeFavorite overrides just that field with 100.
 */
const NUTRIENTS = {
  kcal: 1,
  protein: 0,
  carbs: 0,
  fats: 0,
  fiber: 0,
  sugar: 0,
  water: 0,
  sodium: 0,
};

/**
 * The name doubles as the id, so names must be unique within one seeded list.
 */
const makeFavorite = (name: string) => ({
  id: name,
  name,
  datetime: '2026-03-05 08:00:00',
  amount: 100,
  amountPerServing: 100,
  units: 'g',
  displayMode: 'amount',
  macrosPerUnit: NUTRIENTS,
  macrosTotal: { ...NUTRIENTS, kcal: 100 },
});

test('a favourite can be logged again, others can be deleted', async ({ page }) => {
  const readNames = async () => {
    const { favoriteMeals } = await readStore(page);
    return (favoriteMeals as { meals: MealRecord[] }).meals.map(({ name }) => name);
  };
  await seedStore(page, {
    favoriteMeals: { meals: ['Toast', 'Muesli', 'Pizza'].map(makeFavorite) },
  });
  await openEntry(page);
  await typeMeal(page, ['Lentil soup', '250', '300', '40', '10', '8']);
  await button(page, 'Continue').click();
  await button(page, 'Add to Favorites').click();
  await button(page, 'Save').click();

  await pressAddMeal(page);
  await modeTab(page, 'Favorites').click();
  // A short swipe of 60 pixels uncovers a Delete button that removes the favourite without a
  // dialog.
  await swipe(page, favorite(page, 'Toast'), -60);
  await button(page, 'Delete').click();
  await expect(favorite(page, 'Toast')).toBeHidden();

  // A long swipe of 150 pixels asks for confirmation straight away. Cancelling has to leave the
  // favourite in the list, or the second swipe would find nothing to move.
  await swipe(page, favorite(page, 'Muesli'), -150);
  await button(page, 'Cancel').click();
  await swipe(page, favorite(page, 'Muesli'), -150);
  await confirmDeletion(page);
  await expect(favorite(page, 'Muesli')).toBeHidden();

  await page.getByRole('listitem').filter({ hasText: 'Pizza' }).getByLabel('Edit').click();
  await page.getByRole('menuitem', { name: 'Delete' }).click();
  await confirmDeletion(page);
  await expect(favorite(page, 'Pizza')).toBeHidden();
  // The three seeded favourites are gone from storage too, and the one added while logging by hand
  // is left.
  await expect.poll(readNames).toEqual(['Lentil soup']);

  await button(page, 'Lentil soup, 300 kcal').click();
  await expect(button(page, 'Log Food')).toBeVisible();
  // Going back from the opened favourite returns to the list without logging, so it can be opened
  // a second time. Only that second visit logs it.
  await page.goBack();
  await button(page, 'Lentil soup, 300 kcal').click();
  await button(page, 'Log Food').click();
  await expect(page.getByRole('button', { name: /^Lentil soup/ })).toHaveCount(2);
  // The set merges equal ids, so a size of 2 proves that the repeated meal got an id of its own
  // instead of sharing that of the first.
  await expect.poll(async () => new Set((await readMeals(page)).map(({ id }) => id)).size).toBe(2);
});

test('the photo tips don’t open while the user is typing', async ({ page, context }) => {
  // Keeps the permission request pending, even without a camera.
  await page.addInitScript(() => {
    // Init scripts run before the page's own scripts, so this must be registered before the app is
    // opened. The replacement waits for the camera permission to change and then rejects, as if no
    // camera existed.
    navigator.mediaDevices.getUserMedia = async () => {
      const status = await navigator.permissions.query({ name: 'camera' as PermissionName });
      await new Promise(resolve => status.addEventListener('change', resolve, { once: true }));
      throw new DOMException('no camera', 'NotFoundError');
    };
  });
  await openEntry(page, { goodPhotoModalWasShown: false });
  await modeTab(page, 'Manual').click();
  // Granting the permission settles the pending camera request while the Manual tab is open. That
  // is the moment when the tips could interrupt typing; they have to wait until the Photo tab is
  // shown again.
  await context.grantPermissions(['camera']);
  await typeMeal(page, ['Lentil soup', '250', '300', '40', '10', '8']);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await modeTab(page, 'Photo').click();
  await expect(page.getByRole('dialog')).toBeVisible();
});

test('a recognised meal can be corrected with a description', async ({ page }) => {
  await openEntry(page);
  await describeMeal(page, '200 g rice');
  await button(page, 'Fix Result').click();
  await field(page, 'Share your input here!').fill('and 100 g chicken breast');
  await button(page, 'Update Result').click();
  await expect(page.getByRole('heading', { name: 'Rice And Chicken Breast' })).toBeVisible();
  const events = await page.evaluate(() => globalThis.__dovu?.events?.map(({ name }) => name));
  // Sending the correction also leaves the correction form, which must not be counted as giving up
  // on it.
  expect(events).toContain('[First 3 Meals] Fix Submitted');
  expect(events).not.toContain('[First 3 Meals] Fix Abandoned');
});
