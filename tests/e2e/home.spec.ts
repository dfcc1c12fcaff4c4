import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { changeProperties, mode, recognizeMeal, reopenEntry } from './mealEntry';
import { dispatch, openApp, showInBackground } from './appDriver';
import { readStore } from './storedState';

const EVENING = '2026-03-18T22:00:00';

const PORRIDGE = {
  name: 'Porridge',
  units: 'g',
  displayMode: 'amount',
  amount: 1,
  amountPerServing: 1,
  macrosPerUnit: { kcal: 504, protein: 30, carbs: 60, fats: 16 },
};

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openHome(page: Page) {
  await page.clock.install({ time: EVENING });
  await openApp(page);
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();
}

/** Enters porridge, for eight o'clock unless another hour is named. */
const eat = (page: Page, date: string, hour = '08') =>
  dispatch(page, 'mealsDiary/addMeal', {
    date,
    kcalNorm: 2000,
    editableMeal: { ...PORRIDGE, datetime: `${date} ${hour}:00:00` },
  });

async function choose(page: Page, shownDay: string, chosenDay: string) {
  await button(page, shownDay).click();
  await button(page, chosenDay).click();
}

test('Home goes to the day that is chosen, and back to today by itself', async ({ page }) => {
  await openHome(page);
  // The second click falls on what the first has opened, and doesn't close it.
  await button(page, 'Today, 18 Mar').dblclick();
  const calendar = page.getByRole('dialog');
  await expect(calendar.getByText('Mar 2026')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Next month' })).toBeDisabled();
  await expect(button(page, 'Thursday, 19 March')).toBeDisabled();

  // Leafs back by finger, and the month stays.
  const leafBackFrom = async (name: string) => {
    await button(page, name).hover();
    const { x, y } = (await button(page, name).boundingBox())!;
    // The sheet may still have been rising, and a busy browser drops movements that follow at once.
    await page.mouse.move(x + 20, y + 10);
    await page.mouse.down();
    for (let step = 1; step <= 6; step++) {
      await page.mouse.move(x + 40 * step, y + 10);
      await page.waitForTimeout(16);
    }
    await page.mouse.up();
  };
  await leafBackFrom('Monday, 16 March');
  await expect(calendar.getByText('Feb 2026')).toBeVisible();
  await leafBackFrom('Monday, 16 February');
  await expect(calendar.getByText('Jan 2026')).toBeVisible();
  await page.getByRole('button', { name: 'Previous month' }).click();
  await expect(calendar.getByText('Dec 2025')).toBeVisible();
  await page.getByRole('button', { name: 'Next month' }).click();
  await button(page, 'Saturday, 31 January').click();
  await expect(button(page, 'Sat, 31 Jan')).toBeVisible();

  // Left without a choice, the calendar changes nothing.
  await button(page, 'Sat, 31 Jan').click();
  await expect(calendar.getByText('Jan 2026')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(calendar).toBeHidden();

  await page.getByRole('tab', { name: 'Weight' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(button(page, 'Sat, 31 Jan')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();

  await choose(page, 'Today, 18 Mar', 'Monday, 2 March');
  await expect(button(page, 'Mon, 2 Mar')).toBeVisible();
  await page.clock.fastForward('02:00:01');
  await expect(button(page, 'Today, 19 Mar')).toBeVisible();
  // Nor does a flight west bring that choice back.
  await page.clock.setSystemTime('2026-03-18T21:00:00');
  await showInBackground(page, true);
  await showInBackground(page, false);
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();
  await page.clock.fastForward('03:00:01');

  // A calendar that is open over midnight still leads to the day that is chosen.
  await button(page, 'Today, 19 Mar').click();
  await page.clock.fastForward('24:00:00');
  await calendar.getByRole('button', { name: 'Monday, 2 March' }).click();
  await expect(button(page, 'Mon, 2 Mar')).toBeVisible();
});

test('what is entered over midnight counts for the new day', async ({ page }) => {
  await openHome(page);
  await button(page, 'Add Water').click();
  await page.clock.fastForward('02:00:10');
  await button(page, 'Save').click();
  await expect(page.getByRole('button', { name: /Water Intake, 250\sml/ })).toBeVisible();

  await changeProperties(page, { goodPhotoModalWasShown: true });
  await page.clock.fastForward('23:55:00');
  await reopenEntry(page);
  await mode(page, 'Manual').click();
  await page.clock.fastForward('00:10:00');
  await page.getByRole('textbox', { name: 'Enter what you ate' }).fill('Toast');
  for (const name of ['Amount eaten', 'Calories', 'Carbs', 'Protein', 'Fat']) {
    await page.getByRole('textbox', { name, exact: true }).fill('50');
  }
  await button(page, 'Continue').click();
  await button(page, 'Save').click();
  await expect
    .poll(() => readStore(page))
    .toMatchObject({ water: { ids: ['2026-03-19'] }, mealsDiary: { ids: ['2026-03-20'] } });
});

test('a meal that is logged again over midnight was eaten when the person says so', async ({
  page,
}) => {
  await openHome(page);
  await eat(page, '2026-03-18');
  const porridge = page.getByRole('button', { name: 'Porridge' });
  const logAgain = page.getByRole('menuitem', { name: 'Log Again' });
  // The day's celebration may come over the menu.
  await expect(async () => {
    // Under an open menu no meal can be held.
    if (await logAgain.isHidden()) await porridge.click({ delay: 800, timeout: 5000 });
    await logAgain.click({ timeout: 5000 });
  }).toPass();
  await page.clock.fastForward('02:00:10');
  await button(page, 'Done').click();
  await expect
    .poll(() => readStore(page))
    .toMatchObject({ mealsDiary: { ids: ['2026-03-18', '2026-03-19'] } });
});

test('a newcomer is invited once, and not in the middle of something', async ({ page }) => {
  await openHome(page);
  await button(page, 'Today, 18 Mar').click();
  await changeProperties(page, { bigLogButtonModalWasShown: false });
  await page.clock.fastForward(5000);
  await expect(page.getByText('Ready to Log?')).toBeHidden();
  await page.keyboard.press('Escape');
  await page.clock.fastForward(5000);
  await expect(page.getByText('Ready to Log?')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.reload();
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(page.getByText('Ready to Log?')).toBeHidden();
  const visits = await page.evaluate(() =>
    globalThis.__dovu?.events?.filter(({ name }) => name === '[Main] Show - Main'),
  );
  expect(visits).toMatchObject([{ properties: { isFirst: false } }]);
});

test('the add-meal button comes to rest small or wide', async ({ page }) => {
  await openHome(page);
  const width = async () =>
    (await page.getByRole('button', { name: 'Add Meal' }).boundingBox())!.width;
  await button(page, 'Today, 18 Mar').hover();
  await page.mouse.wheel(0, 2000);
  await expect.poll(width).toBe(358);
  await page.mouse.wheel(0, -70);
  await expect.poll(width).toBe(358);
  const scrollUp = async () => {
    await page.mouse.wheel(0, -2000);
    return width();
  };
  // More than once: the browser drops what is scrolled while the button's way back still runs.
  await expect.poll(scrollUp).toBeLessThan(200);

  await page.mouse.wheel(0, 2000);
  await expect.poll(width).toBe(358);
  // What is logged now pushes the water card down, and nobody scrolls.
  for (const hour of ['07', '08', '09', '10']) await eat(page, '2026-03-18', hour);
  await expect.poll(width).toBeLessThan(200);
});

test.describe('a streak', () => {
  test.use({ autoDismissStreak: false });

  test('isn’t celebrated over what somebody does in another tab', async ({ page, context }) => {
    await openHome(page);
    await page.evaluate(() => {
      document.hasFocus = () => false;
    });
    const other = await context.newPage();
    await other.goto('/');
    await expect(button(other, 'Today, 18 Mar')).toBeVisible();
    await eat(other, '2026-03-18');
    await expect(other.getByRole('heading', { name: 'day streak' })).toBeVisible();
    await button(page, '1 day streak').click({ trial: true });
    await page.clock.fastForward(1000);
    await expect(button(page, '1 day streak')).toBeVisible();
  });

  test('is celebrated over the meal that began it, then Home follows', async ({ page }) => {
    await openHome(page);
    await recognizeMeal(page);
    await page.clock.pauseAt('2026-03-18T22:30:00');
    const log = page.getByText('Log Food');
    await log.click();
    await page.clock.runFor(100);
    await expect(page.getByRole('heading', { name: 'day streak' })).toBeVisible();
    await expect(log).toHaveCount(1);
    await page.clock.runFor(1000);
    await expect(log).toHaveCount(0);
    await button(page, 'Continue').click();
    await page.clock.runFor(1000);
    await expect(button(page, '1 day streak')).toBeVisible();
  });

  test('is celebrated when it grows, and only then', async ({ page }) => {
    await openHome(page);
    const celebration = page.getByRole('heading', { name: /^\d+ days? streak$/ });

    await eat(page, '2026-03-18');
    await expect(celebration).toBeVisible();
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(button(page, 'Left: 1 496 kcal')).toBeVisible();
    await eat(page, '2026-03-17');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(button(page, '2 days streak')).toBeVisible();

    await page.reload();
    await expect(button(page, '2 days streak')).toBeVisible();
    await page.getByRole('button', { name: 'Porridge' }).click({ delay: 800 });
    await page.getByRole('menuitem', { name: 'Delete' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
    await expect(button(page, '1 day streak')).toBeVisible();
    await expect(celebration).toBeHidden();

    // Broken at midnight, it begins anew.
    await page.clock.fastForward('02:00:01');
    await expect(button(page, '0 days streak')).toBeVisible();
    await eat(page, '2026-03-19');
    await expect(celebration).toBeVisible();
  });
});
