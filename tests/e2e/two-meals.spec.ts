/*
 * Tests what happens to a recognized meal when a link opens a second one over it. The first meal
 * comes from a mocked recognition and has 260 calories, and the second is typed in and has 50, so
 * the calorie button tells which one is in front. Logged meals are compared by their names in the
 * store.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { describeMeal } from './mealEntry';
import { getRoute, openApp, openLink } from './appDriver';
import { readMeals } from './storedState';

const RICE = '200 g rice';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * Sorted, so the order in which the meals were saved doesn't matter.
 */
const readNames = async (page: Page) => (await readMeals(page)).map(({ name }) => name).sort();

/** Enters a meal by the link of a reminder, which opens over other screens. */
async function enterMealByLink(page: Page, name: string) {
  await openLink(page, 'meal-input-entry/manual');
  await page.getByRole('textbox', { name: 'Enter what you ate' }).click();
  // Types without selecting a field, so each Enter has to lead to the next one. The second number
  // is the 50 calories expected below.
  for (const text of [name, '100', '50', '10', '1', '1']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await button(page, 'Continue').click();
  await expect(button(page, 'Calories 50')).toBeVisible();
}

async function logMealByLink(page: Page, name: string) {
  await enterMealByLink(page, name);
  await button(page, 'Save').click();
}

test.beforeEach(({ page }) => openApp(page));

// Sets up the recognition without options again, since a test may have given it a delay.
test.afterEach(({ server }) => server.mockRecognition());

test('a result stays unchanged while another meal is logged, and is only discarded after confirmation', async ({
  page,
}) => {
  await describeMeal(page, RICE);
  await expect(button(page, 'Calories 260')).toBeVisible();
  await logMealByLink(page, 'Apple');
  await expect(button(page, 'Calories 260')).toBeVisible();

  const question = page.getByRole('dialog', { name: 'Leave without tracking?' });
  // Both a link to another screen and the back button have to ask first.
  const waysToLeave = [() => openLink(page, 'weight'), () => page.goBack()];
  for (const tryToLeave of waysToLeave) {
    await tryToLeave();
    // The second click must not reach anything behind the dialog.
    await question.getByRole('button', { name: 'Keep' }).dblclick();
    await expect(question).toBeHidden();
    // The address of the link must not be applied after "Keep".
    expect(await getRoute(page)).toBe('trivelon.meal');
    await expect(button(page, 'Calories 260')).toBeVisible();
  }
  await button(page, 'Log Food').click();
  await expect.poll(() => readNames(page)).toEqual(['Apple', 'Rice']);

  await describeMeal(page, RICE);
  await expect(button(page, 'Calories 260')).toBeVisible();
  await enterMealByLink(page, 'Pear');
  // Two unsaved meals are open now, so leaving asks twice: first for the pear, then for the rice
  // below it. Discarding the pear must not discard the rice.
  await openLink(page, 'weight');
  await question.getByRole('button', { name: 'Discard' }).click();
  await expect(button(page, 'Calories 50')).toBeHidden();
  await question.getByRole('button', { name: 'Keep' }).click();
  await expect(button(page, 'Calories 260')).toBeVisible();
  // Only the rice is left, so a single "Discard" leads to the weight.
  await openLink(page, 'weight');
  await question.getByRole('button', { name: 'Discard' }).click();
  await expect(page.getByRole('tab', { name: 'Weight', selected: true })).toBeVisible();
});

test('a meal still gets its response if another one is logged meanwhile', async ({
  page,
  server,
}) => {
  await server.mockRecognition({ delayMs: 3000 });
  await describeMeal(page, RICE);
  // The request is still pending when the other meal is opened over this one.
  await expect(page.getByRole('progressbar')).toBeVisible();
  await logMealByLink(page, 'Apple');
  await expect(button(page, 'Calories 260')).toBeVisible();
  await button(page, 'Log Food').click();
  await expect.poll(() => readNames(page)).toEqual(['Apple', 'Rice']);
});
