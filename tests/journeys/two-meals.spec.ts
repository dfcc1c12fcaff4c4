import { type Page } from '@playwright/test';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { expect, test } from './app';
import { openApp } from './openApp';
import { readStore } from './storedState';

const RICE = '200 g rice';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const openLink = (page: Page, url: string) =>
  page.evaluate(link => globalThis.__dovu?.openLink?.(link), url);

async function readNames(page: Page) {
  const diary = (await readStore(page)).mealsDiary as MealsDiaryState | undefined;
  return Object.values(diary?.entities ?? {})
    .flatMap(day => day.meals.map(({ name }) => name))
    .sort();
}

async function describeMeal(page: Page, userDescription: string) {
  await page.evaluate(params => globalThis.__dovu?.navigate?.('trivelon.meal', params), {
    mode: 'analyze',
    userDescription,
  });
}

/** Types a meal into the entry that a reminder's link opens over everything. */
async function typeByLink(page: Page, name: string) {
  await openLink(page, 'trivelon://meal-input-entry/manual');
  await page.getByRole('textbox', { name: 'Enter what you ate' }).click();
  for (const words of [name, '100', '50', '10', '1', '1']) {
    await page.keyboard.type(words);
    await page.keyboard.press('Enter');
  }
  await button(page, 'Continue').click();
  await expect(button(page, 'Calories 50')).toBeVisible();
}

async function logByLink(page: Page, name: string) {
  await typeByLink(page, name);
  await button(page, 'Save').click();
}

test.beforeEach(({ page }) => openApp(page, { isStreakCompleted: true }));

test.afterEach(({ server }) => server.behave());

test('a result waits unchanged while another meal is logged, and asks before it goes', async ({
  page,
}) => {
  await describeMeal(page, RICE);
  await expect(button(page, 'Calories 260')).toBeVisible();
  await logByLink(page, 'Apple');
  await expect(button(page, 'Calories 260')).toBeVisible();

  const question = page.getByRole('dialog', { name: 'Leave without tracking?' });
  const leave = [() => openLink(page, 'trivelon://weight'), () => page.goBack()];
  for (const tryToLeave of leave) {
    await tryToLeave();
    // The second press reaches nothing that lies behind the question.
    await question.getByRole('button', { name: 'Keep' }).dblclick();
    await expect(question).toBeHidden();
    expect(await page.evaluate(() => globalThis.__dovu?.getRoute?.())).toBe('trivelon.meal');
    await expect(button(page, 'Calories 260')).toBeVisible();
  }
  await button(page, 'Log Food').click();
  await expect.poll(() => readNames(page)).toEqual(['Apple', 'Rice']);

  await describeMeal(page, RICE);
  await expect(button(page, 'Calories 260')).toBeVisible();
  await typeByLink(page, 'Pear');
  await openLink(page, 'trivelon://weight');
  await question.getByRole('button', { name: 'Discard' }).click();
  await expect(button(page, 'Calories 50')).toBeHidden();
  await question.getByRole('button', { name: 'Keep' }).click();
  await expect(button(page, 'Calories 260')).toBeVisible();
  await openLink(page, 'trivelon://weight');
  await question.getByRole('button', { name: 'Discard' }).click();
  await expect(page.getByRole('tab', { name: 'Weight', selected: true })).toBeVisible();
});

test('each of two meals gets its own answer', async ({ page, server }) => {
  await server.behave({ delayMs: 3000 });
  await describeMeal(page, RICE);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await logByLink(page, 'Apple');
  await expect(button(page, 'Calories 260')).toBeVisible();
  await button(page, 'Log Food').click();
  await expect.poll(() => readNames(page)).toEqual(['Apple', 'Rice']);
});
