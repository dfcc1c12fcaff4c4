/*
 * Checks how the home screen follows the selected day, the clock and newly logged meals, including
 * its calendar, prompts, add-meal button and streak screen. The tests start in the evening, two
 * hours before midnight, and move the page's clock to reach the next day. Meals that only prepare
 * a situation are sent straight to the store by logPorridge. The automatic closing of the streak
 * screen stays on, except in the group that tests this screen.
 */
import { type Page } from '@playwright/test';
import { findTextLayoutIssues } from '../../scripts/shots/textLayoutIssues.mjs';
import { expect, test } from './fixtures';
import { updateUserProperties, modeTab, recognizeMeal, pressAddMeal } from './mealEntry';
import { dispatch, enlargeText, openApp, openScreen, setInBackground } from './appDriver';
import { readStore } from './storedState';

/**
 * Two hours before midnight, so moving the clock by 02:00:01 reaches the first seconds of 19
 * March.
 */
const EVENING = '2026-03-18T22:00:00';

/**
 * Has no time of its own, so each use has to add a datetime.
 */
const PORRIDGE = {
  name: 'Porridge',
  units: 'g',
  displayMode: 'amount',
  amount: 1,
  amountPerServing: 1,
  macrosPerUnit: { kcal: 504, protein: 30, carbs: 60, fats: 16 },
};

/**
 * Names must match completely, so “1 day streak” doesn't also find “11 day streak”.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function openHome(page: Page) {
  await page.clock.install({ time: EVENING });
  await openApp(page);
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();
}

/**
 * Skips the entry screens. The day and the time of the meal are separate values, and both have to
 * name the same date. The hour needs two digits.
 */
const logPorridge = (page: Page, date: string, hour = '08') =>
  dispatch(page, 'mealsDiary/addMeal', {
    date,
    kcalNorm: 2000,
    editableMeal: { ...PORRIDGE, datetime: `${date} ${hour}:00:00` },
  });

/**
 * The calendar is opened through the label of the current day, so shownDay has to be the day on
 * screen.
 */
async function selectDay(page: Page, shownDay: string, chosenDay: string) {
  await button(page, shownDay).click();
  await button(page, chosenDay).click();
}

test('the home screen shows the selected day, and returns to today at midnight', async ({
  page,
}) => {
  await openHome(page);
  // The second click hits the opened calendar, and must not close it.
  await button(page, 'Today, 18 Mar').dblclick();
  // Without `open`, it is already visible but doesn’t handle Escape yet.
  const calendar = page.locator('dialog[open]');
  await expect(calendar.getByText('Mar 2026')).toBeVisible();
  // The current month is the last one, and its future days can't be selected.
  await expect(page.getByRole('button', { name: 'Next month' })).toBeDisabled();
  await expect(button(page, 'Thursday, 19 March')).toBeDisabled();

  // Drags to the right, starting on a day of the month that is shown. Hovering first waits until
  // that day no longer moves.
  const swipeToPreviousMonth = async (name: string) => {
    await button(page, name).hover();
    const { x, y } = (await button(page, name).boundingBox())!;
    // The sheet may still be animating, and a busy browser merges consecutive movements.
    await page.mouse.move(x + 20, y + 10);
    await page.mouse.down();
    // Six steps of 40 pixels end 240 pixels from the left edge of the day.
    for (let step = 1; step <= 6; step++) {
      await page.mouse.move(x + 40 * step, y + 10);
      await page.waitForTimeout(16);
    }
    await page.mouse.up();
  };
  await swipeToPreviousMonth('Monday, 16 March');
  await expect(calendar.getByText('Feb 2026')).toBeVisible();
  await swipeToPreviousMonth('Monday, 16 February');
  await expect(calendar.getByText('Jan 2026')).toBeVisible();
  await page.getByRole('button', { name: 'Previous month' }).click();
  await expect(calendar.getByText('Dec 2025')).toBeVisible();
  await page.getByRole('button', { name: 'Next month' }).click();
  await button(page, 'Saturday, 31 January').click();
  await expect(button(page, 'Sat, 31 Jan')).toBeVisible();

  // Closing the calendar without a selection changes nothing.
  await button(page, 'Sat, 31 Jan').click();
  // The calendar opens at the month of the selected day, not at the current one.
  await expect(calendar.getByText('Jan 2026')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(calendar).toBeHidden();

  // Visiting another tab keeps the selected day. Pressing the Home tab while it is already open
  // returns to today.
  await page.getByRole('tab', { name: 'Weight' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(button(page, 'Sat, 31 Jan')).toBeVisible();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();

  await selectDay(page, 'Today, 18 Mar', 'Monday, 2 March');
  await expect(button(page, 'Mon, 2 Mar')).toBeVisible();
  // From 22:00 to just after midnight. The selected 2 March has to give way to the new day.
  await page.clock.fastForward('02:00:01');
  await expect(button(page, 'Today, 19 Mar')).toBeVisible();
  // The selection isn't restored either when a change of time zone makes it 18 March again.
  await page.clock.setSystemTime('2026-03-18T21:00:00');
  // Setting the time fires no timers, so returning from the background is the app's occasion to
  // notice the change.
  await setInBackground(page, true);
  await setInBackground(page, false);
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();
  // From 21:00 to just after midnight, so it is 19 March again.
  await page.clock.fastForward('03:00:01');

  // A calendar that was opened before midnight can still select a day.
  await button(page, 'Today, 19 Mar').click();
  // It is now 20 March, while the open calendar still dates from the 19th.
  await page.clock.fastForward('24:00:00');
  await calendar.getByRole('button', { name: 'Monday, 2 March' }).click();
  await expect(button(page, 'Mon, 2 Mar')).toBeVisible();
});

test('entries that are started before midnight count for the new day', async ({ page }) => {
  await openHome(page);
  // The sheet opens on 18 March but is saved on the 19th, and the water has to count for the 19th.
  await button(page, 'Add Water').click();
  await page.clock.fastForward('02:00:10');
  await button(page, 'Save').click();
  await expect(page.getByRole('button', { name: /Water Intake, 250\sml/ })).toBeVisible();

  await updateUserProperties(page, { goodPhotoModalWasShown: true });
  // Leads from 00:00:10 to 23:55:10 on 19 March. The ten minutes below then pass midnight while
  // the meal is being entered.
  await page.clock.fastForward('23:55:00');
  await pressAddMeal(page);
  await modeTab(page, 'Manual').click();
  await page.clock.fastForward('00:10:00');
  await page.getByRole('textbox', { name: 'Enter what you ate' }).fill('Toast');
  for (const name of ['Amount eaten', 'Calories', 'Carbs', 'Protein', 'Fat']) {
    await page.getByRole('textbox', { name, exact: true }).fill('50');
  }
  await button(page, 'Continue').click();
  await button(page, 'Save').click();
  // The lists must match in length too, so nothing may be stored for the days on which the entries
  // were started.
  await expect
    .poll(() => readStore(page))
    .toMatchObject({ water: { ids: ['2026-03-19'] }, mealsDiary: { ids: ['2026-03-20'] } });
});

test('a meal logged again without selecting a time gets the current one, even after midnight', async ({
  page,
}) => {
  await openHome(page);
  await logPorridge(page, '2026-03-18');
  const porridge = page.getByRole('button', { name: 'Porridge' });
  const logAgain = page.getByRole('menuitem', { name: 'Log Again' });
  // The streak screen may open over the menu.
  await expect(async () => {
    // Meals can't be pressed under an open menu.
    if (await logAgain.isHidden()) await porridge.click({ delay: 800, timeout: 5000 });
    // The short timeouts end a blocked attempt early, so the whole block can be repeated.
    await logAgain.click({ timeout: 5000 });
  }).toPass();
  await page.clock.fastForward('02:00:10');
  // The time wheels aren't touched, so the meal must get the time of this click and not of the
  // opened menu.
  await button(page, 'Done').click();
  await expect
    .poll(() => readStore(page))
    .toMatchObject({ mealsDiary: { ids: ['2026-03-18', '2026-03-19'] } });
});

test('the prompt to log a first meal opens once, and doesn’t interrupt the user', async ({
  page,
}) => {
  await openHome(page);
  // The open calendar has to hold back the prompt, which may only appear once the calendar is
  // closed.
  await button(page, 'Today, 18 Mar').click();
  await updateUserProperties(page, { bigLogButtonModalWasShown: false });
  await page.clock.fastForward(5000);
  await expect(page.getByText('Ready to Log?')).toBeHidden();
  await page.keyboard.press('Escape');
  await page.clock.fastForward(5000);
  await expect(page.locator('dialog[open]').getByText('Ready to Log?')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.reload();
  await expect(button(page, 'Today, 18 Mar')).toBeVisible();
  // Waits as long as before, to show that the prompt doesn't return after a reload.
  await page.clock.fastForward(5000);
  await expect(page.getByText('Ready to Log?')).toBeHidden();
  // The reload created a new page, so the list only holds events since then. There must be one
  // such event, and it must not count as the first.
  const mainEvents = await page.evaluate(() =>
    globalThis.__dovu?.events?.filter(({ name }) => name === '[Main] Show - Main'),
  );
  expect(mainEvents).toMatchObject([{ properties: { isFirst: false } }]);
});

test('the add-meal button is either collapsed or expanded after scrolling', async ({ page }) => {
  await openHome(page);
  const width = async () =>
    (await page.getByRole('button', { name: 'Add Meal' }).boundingBox())!.width;
  // Places the pointer over the diary, so that the wheel scrolls it.
  await button(page, 'Today, 18 Mar').hover();
  await page.mouse.wheel(0, 2000);
  // Polls until the animation ends, because the width passes through other values on the way.
  await expect.poll(width).toBe(358);
  // Scrolling up a little isn't enough to collapse the button.
  await page.mouse.wheel(0, -70);
  await expect.poll(width).toBe(358);
  const scrollUp = async () => {
    await page.mouse.wheel(0, -2000);
    return width();
  };
  // Repeated, because the browser ignores scrolling while the button is still animating.
  await expect.poll(scrollUp).toBeLessThan(200);

  await page.mouse.wheel(0, 2000);
  await expect.poll(width).toBe(358);
  // The button only expands at the water card, which new meals push out of view.
  for (const hour of ['07', '08', '09', '10']) await logPorridge(page, '2026-03-18', hour);
  // Nothing was scrolled here. The longer list alone has to collapse the button.
  await expect.poll(width).toBeLessThan(200);
});

test.describe('in French, with large text on a narrow phone', () => {
  test.use({ locale: 'fr', viewport: { width: 320, height: 844 } });

  test('nothing is cut off in the diary, its calendar and the yoga player', async ({ page }) => {
    // The function is sent to the page as source text, so it can't use anything defined outside
    // itself.
    const expectReadable = () => expect.poll(() => page.evaluate(findTextLayoutIssues)).toEqual([]);
    const name = 'Blanc de poulet grillé et salade verte';
    const meal = { ...PORRIDGE, name, datetime: '2026-03-18 08:00:00' };
    await enlargeText(page);
    await page.clock.install({ time: EVENING });
    await openApp(page);
    await dispatch(page, 'mealsDiary/addMeal', {
      date: '2026-03-18',
      kcalNorm: 2000,
      editableMeal: meal,
    });
    // Closes the streak screen by hand, because the automatic handler only recognises its English
    // heading.
    await button(page, 'Continuer').click();
    const row = page.getByRole('button', { name });
    await row.scrollIntoViewIfNeeded();
    // Each part of the long name and its details has to be completely visible, not just the row.
    for (const text of await row.locator('[dir]').all())
      await expect(text).toBeInViewport({ ratio: 1 });
    await expectReadable();

    await button(page, 'Aujourd’hui, 18 mars').click();
    await expect(page.locator('dialog[open]').getByText('Mars 2026')).toBeVisible();
    await expectReadable();

    await openScreen(page, 'trivelon.yoga.player', { key: 'warmUp' });
    await expect(button(page, 'Couper le son')).toBeInViewport({ ratio: 1 });
  });
});

test.describe('the streak screen', () => {
  // Otherwise the fixture would press Continue as soon as the screen got in the way.
  test.use({ autoDismissStreak: false });

  test('doesn’t open over another tab that the user is using', async ({ page, context }) => {
    await openHome(page);
    // Several automated tabs can have the focus at once, so this one has to claim that it has
    // none.
    await page.evaluate(() => {
      document.hasFocus = () => false;
    });
    const otherTab = await context.newPage();
    await otherTab.goto('/');
    await expect(button(otherTab, 'Today, 18 Mar')).toBeVisible();
    await logPorridge(otherTab, '2026-03-18');
    await expect(otherTab.getByRole('heading', { name: 'day streak' })).toBeVisible();
    // The trial waits until the button could be pressed, without pressing it. This shows that the
    // new streak has arrived and nothing covers it.
    await button(page, '1 day streak').click({ trial: true });
    // Gives a delayed streak screen the time to appear before the last check.
    await page.clock.fastForward(1000);
    await expect(button(page, '1 day streak')).toBeVisible();
  });

  test('opens over the logged meal, and then shows the home screen', async ({ page }) => {
    await openHome(page);
    await recognizeMeal(page);
    // Stops the clock, so timers only advance with the runFor calls below and the moments in
    // between can be checked.
    await page.clock.pauseAt('2026-03-18T22:30:00');
    const log = page.getByText('Log Food');
    await log.click();
    await page.clock.runFor(100);
    await expect(page.getByRole('heading', { name: 'day streak' })).toBeVisible();
    // The meal is still there under the streak screen shortly after the click, and is only removed
    // within the next second.
    await expect(log).toHaveCount(1);
    await page.clock.runFor(1000);
    await expect(log).toHaveCount(0);
    await button(page, 'Continue').click();
    await page.clock.runFor(1000);
    await expect(button(page, '1 day streak')).toBeVisible();
  });

  test('only opens when the streak grows', async ({ page }) => {
    await openHome(page);
    const streakHeading = page.getByRole('heading', { name: /^\d+ days? streak$/ });

    await logPorridge(page, '2026-03-18');
    await expect(streakHeading).toBeVisible();
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(button(page, 'Left: 1 496 kcal')).toBeVisible();
    // The meal of the day before extends the streak from one day to two, so the screen opens
    // again.
    await logPorridge(page, '2026-03-17');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(button(page, '2 days streak')).toBeVisible();

    await page.reload();
    await expect(button(page, '2 days streak')).toBeVisible();
    // Without today's meal, only the one of 17 March counts. A shorter streak must not open the
    // screen.
    await page.getByRole('button', { name: 'Porridge' }).click({ delay: 800 });
    await page.getByRole('menuitem', { name: 'Delete' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
    await expect(button(page, '1 day streak')).toBeVisible();
    await expect(streakHeading).toBeHidden();

    // A streak that ended at midnight starts again.
    await page.clock.fastForward('02:00:01');
    // It is 19 March, and the 18th has no meal since the deletion, so the streak is broken.
    await expect(button(page, '0 days streak')).toBeVisible();
    await logPorridge(page, '2026-03-19');
    await expect(streakHeading).toBeVisible();
  });
});
