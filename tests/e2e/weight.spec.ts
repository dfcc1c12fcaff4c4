/*
 * Drives the weight tab in a browser. Each test goes through openWeight, which sets the clock to a
 * Sunday evening, fills the store with weights and opens the tab; the test then uses buttons and
 * sliders and checks the screen, the stored weights or both. Whatever must already apply when the
 * app loads, such as an init script or enlarged text, has to come before openWeight.
 */
import { type Page } from '@playwright/test';
import { type WeightEntry } from '@/app/state/body/types';
import { expect, test } from './fixtures';
import { createBarcodeVideo } from './barcodeVideo';
import { swipe } from './gestures';
import { updateUserProperties } from './mealEntry';
import { dispatch, enlargeText, openScreen } from './appDriver';
import { readStore, seedStore } from './storedState';

// Granting the camera avoids a permission prompt, and the two flags make Chromium play a file in
// place of a real camera. The file is created while this module loads, because the launch options
// must be known before the browser starts.
test.use({
  permissions: ['camera'],
  // The photos in these tests can show anything, such as a barcode.
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: [
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${createBarcodeVideo('2000000000015')}`,
    ],
  },
});

const SUNDAY = '2026-03-22';

/**
 * Exact names matter here: 'Save' would otherwise match 'Save without Photo' too. The option has
 * no effect on regular expressions.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Opens the weight tab on a Sunday, with one weight per day until then. */
async function openWeight(page: Page, values: number[], profile: object = {}) {
  // The index is the number of days back, so values run from newest to oldest: [75, 76] gives 75
  // for 22 March and 76 for 21 March.
  const entries = values.map((value, daysAgo) => {
    // Parsing a bare date and formatting with toISOString both use UTC, so neither the time zone
    // nor summer time can shift a day.
    const day = new Date(Date.parse(SUNDAY) - daysAgo * 86_400_000);
    return { date: day.toISOString().slice(0, 10), value };
  });
  // The clock has to be replaced before the app loads, so that its first reading of the time is
  // already this Sunday, two hours before midnight.
  await page.clock.install({ time: `${SUNDAY}T22:00:00` });
  await seedStore(page, {
    root: 'app',
    weights: {
      ids: entries.map(({ date }) => date),
      entities: Object.fromEntries(entries.map(entry => [entry.date, entry])),
    },
  });
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  // The flag comes after the spread, so a profile can replace the two weights but not the flag.
  await updateUserProperties(page, {
    weight: 80,
    targetWeight: 70,
    ...profile,
    goodWeightPhotoModalWasShown: true,
  });
  await openScreen(page, 'tabbar.home', {
    screen: 'WEIGHT_STACK',
    params: { screen: 'trivelon.weight' },
  });
}

async function readWeights(page: Page) {
  const weights = (await readStore(page)).weights as
    { entities: Record<string, WeightEntry> } | undefined;
  return weights?.entities ?? {};
}

test('a weight logged after midnight is shown everywhere immediately', async ({ page }) => {
  // On the way from 80 to a target of 70, a current weight of 75 is 5 of 10 kg, or 50%. The later
  // 74 makes it 6 of 10, hence 60%.
  await openWeight(page, [75, 76, 77, 78, 79]);
  await expect(page.getByText('50% goal reached')).toBeVisible();
  const current = page.getByText('Current weight');
  const position = await current.boundingBox();
  await button(page, 'Log Weight').click();
  // Waits for the screen to open while it is still Sunday. Three hours later it is 01:00 on Monday
  // 23 March, and the entry must get that date.
  await expect(button(page, 'Today')).toBeVisible();
  await page.clock.fastForward('03:00:00');

  await page.getByRole('slider', { name: 'Weight' }).first().press('ArrowDown');
  await button(page, 'Save without Photo').dblclick();
  await expect(page.getByText('60% goal reached')).toBeVisible();
  // In the chart and in the list
  await expect(button(page, /^23 Mar, 74 kg/)).toHaveCount(2);
  // New entries come first, also for the Tab key and screen readers.
  await expect(button(page, /kg$/).last()).toHaveAccessibleName('18 Mar, 79 kg');
  expect(await current.boundingBox()).toEqual(position);
  // The last seven days are completely visible, also on a Monday.
  for (const day of ['17.03', '23.03']) {
    await expect(page.getByText(day)).toBeInViewport({ ratio: 1 });
  }
  await expect(page.getByText('24.03')).not.toBeInViewport();
});

test('offers a higher calorie goal to users with a low weight or target, and changes it only if they accept', async ({
  page,
}) => {
  await openWeight(page, [54], {
    birthYear: 2001,
    height: 170,
    weight: 58,
    targetWeight: 55,
    usageTarget: 'lose weight',
    calorieNorm: 1790,
  });
  const dialog = page.getByRole('dialog', { name: /^Calorie Goal, With your current daily goal/ });
  const readGoal = async () =>
    ((await readStore(page)).userProperties as { calorieNorm: number }).calorieNorm;

  async function logLowerWeight() {
    await button(page, 'Log Weight').click();
    await page.getByRole('slider', { name: 'Weight' }).first().press('ArrowDown');
    await button(page, 'Save without Photo').click();
  }

  // Keeping the goal comes first: the offer must return with the next lower weight, which could
  // not be tested once the goal was raised.
  await logLowerWeight();
  await expect(dialog).toBeFocused();
  await button(page, 'Keep 1 790 kcal').click();
  await expect(dialog).toBeHidden();
  expect(await readGoal()).toBe(1790);

  await logLowerWeight();
  await button(page, 'Raise to 2 010 kcal').click();
  await expect(dialog).toBeHidden();
  await expect.poll(readGoal).toBe(2010);
});

test('a photo is kept when the weight of its day changes, and isn’t added to other days', async ({
  page,
}) => {
  await openWeight(page, []);
  await button(page, 'Log Weight').click();
  await button(page, 'Add Photo').click();
  // The menu ignores presses until it has opened.
  await expect(async () => {
    // A retry presses only while the menu is still there. The short timeout keeps a menu that
    // closes between the check and the press from using up the time for retries.
    const choice = button(page, 'Take a Photo');
    if (await choice.isVisible()) await choice.click({ timeout: 1000 });
    await expect(button(page, 'Take photo')).toBeVisible({ timeout: 5000 });
  }).toPass();
  await button(page, 'Take photo').click();
  await button(page, 'Done').dblclick();
  await button(page, 'Save').click();
  await expect(page.getByText('Measurement Saved')).toBeVisible();
  const stored = (await readWeights(page))[SUNDAY];
  expect(stored).toMatchObject({ value: 70, imgPath: expect.stringContaining('/weight/') });

  // Weighed again on the same day
  await button(page, 'Log Weight').click();
  await page.getByRole('slider', { name: 'Weight' }).first().press('ArrowUp');
  // The day already has its photo, so the button isn't named 'Save without Photo'. Spreading the
  // stored entry in the next check demands the same imgPath with the new value.
  await button(page, 'Save').click();
  await expect
    .poll(async () => (await readWeights(page))[SUNDAY])
    .toEqual({ ...stored, value: 71 });

  // Logging another day must not affect that photo or weight.
  await button(page, 'Log Weight').click();
  await button(page, 'Today').click();
  // The first slider of the date dialog changes the day, the second one the month.
  await page.getByRole('dialog').getByRole('slider').first().press('ArrowDown');
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(button(page, '21 Mar, Sat')).toBeVisible();
  await button(page, 'Save without Photo').click();
  await expect
    .poll(async () => (await readWeights(page))['2026-03-21'])
    .toEqual({ date: '2026-03-21', value: 71 });

  for (const day of ['22 Mar', '21 Mar']) {
    await button(page, `${day}, 71 kg`).first().click();
    // In the tooltip and in the history
    await expect(page.getByText(day, { exact: true })).toHaveCount(2);
  }
});

test('going back in the browser closes the photo menu together with its screen', async ({
  page,
}) => {
  await openWeight(page, []);
  await button(page, 'Log Weight').click();
  await button(page, 'Add Photo').click();
  await expect(button(page, 'Take a Photo')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Take a Photo')).toBeHidden();
  await button(page, 'Log Weight').click();
  await expect(button(page, 'Save without Photo')).toBeVisible();
});

test('saves a photo that is still being processed', async ({ page }) => {
  await page.addInitScript(() => {
    // Keeps the real function before it is replaced; calling createImageBitmap by name inside the
    // wrapper would recurse without end.
    const decode = createImageBitmap;
    // As slow as a large photo
    globalThis.createImageBitmap = async (...photo: unknown[]) => {
      await new Promise(resolve => setTimeout(resolve, 1500));
      return decode(...(photo as Parameters<typeof decode>));
    };
  });
  await openWeight(page, []);
  await button(page, 'Log Weight').click();
  // The wait has to begin before the press that opens the chooser, or the event could be missed.
  // It is awaited only when the file is ready.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Add Photo').click();
  await button(page, 'Photo Library').click();
  const buffer = await page.screenshot({ type: 'jpeg' });
  await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
  await button(page, 'Save').click();
  await expect(page.getByText('Measurement Saved')).toBeVisible();
  expect((await readWeights(page))[SUNDAY]).toMatchObject({
    imgPath: expect.stringContaining('/weight/'),
  });
});

test('the weight is visible before saving, also in landscape', async ({ page }) => {
  await openWeight(page, [72.4]);
  await page.setViewportSize({ width: 430, height: 320 });
  await openScreen(page, 'trivelon.logWeight');
  await expect(page.getByRole('slider', { name: 'Weight' }).last()).toBeInViewport({ ratio: 0.6 });
  await expect(button(page, 'Save without Photo')).toBeInViewport({ ratio: 1 });
});

test.describe('in Finnish, with large text on a narrow phone', () => {
  test.use({ locale: 'fi', viewport: { width: 320, height: 844 } });

  test('a long title leaves space for the close button', async ({ page }) => {
    await enlargeText(page);
    await openWeight(page, [72.4]);
    await openScreen(page, 'trivelon.logWeight');
    await expect(button(page, 'Sulje')).toBeInViewport({ ratio: 1 });
  });
});

test('a date later in the year belongs to last year', async ({ page }) => {
  await openWeight(page, []);
  await button(page, 'Log Weight').click();
  await button(page, 'Today').click();
  // End moves the month to December. 22 December 2026 lies ahead of the clock's date, so the year
  // falls back to 2025.
  await page.getByRole('dialog').getByRole('slider').nth(1).press('End');
  await page.clock.runFor(1000);
  await page.getByRole('dialog').getByRole('button', { name: 'Save' }).click();
  await expect(button(page, '22 Dec, 2025')).toBeVisible();
});

test('weights in pounds can be edited and deleted', async ({ page }) => {
  await openWeight(page, [80, 79.5, 79, 78], { isMetric: false });
  // The accessible name continues with the change.
  const row = (name: string) => button(page, new RegExp(`^${name}`)).last();
  // The weights are 176.4, 175.3, 174.2 and 172.0 lb. Half a kilogram is 1.1 lb, a change that
  // occurs twice; the remaining one is 2.2 lb.
  await expect(page.getByText('+1.1 lb')).toHaveCount(2);

  await row('22 Mar, 176.4 lb').click();
  await page.getByRole('slider', { name: 'Weight' }).first().press('ArrowUp');
  // Leaving with an unsaved change asks first. Cancel must return to the screen with 177.4 still
  // set, so that it can be saved.
  await button(page, 'Close').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await button(page, 'Save without Photo').click();
  await expect(row('22 Mar, 177.4 lb')).toBeVisible();

  await row('22 Mar, 177.4 lb').click();
  await button(page, 'Delete').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(row('22 Mar, 177.4 lb')).toBeHidden();

  // A short swipe only uncovers a Delete button; the longer one further down deletes the row by
  // itself.
  await swipe(page, row('21 Mar, 175.3 lb'), -60);
  await button(page, 'Delete').first().click();
  await expect(row('21 Mar, 175.3 lb')).toBeHidden();

  await swipe(page, row('20 Mar, 174.2 lb'), -140);
  await expect(row('20 Mar, 174.2 lb')).toBeHidden();
  await expect.poll(async () => Object.keys(await readWeights(page))).toEqual(['2026-03-19']);
});

/**
 * The oldest entry is 1999 days before 22 March 2026, which is 30 September 2020, hence the first
 * months below.
 */
const YEARS_OF_WEIGHTS = Array.from({ length: 2000 }, (_, daysAgo) => 70 + daysAgo / 200);

for (const [locale, months, lastMonth, firstMonth] of [
  ['en-GB', 'Months', 'Mar, 2026', 'Sep, 2020'],
  ['ar', 'أشهر', 'مارس 2026', 'سبتمبر 2020'],
] as const) {
  test.describe(`in ${locale}`, () => {
    test.use({ locale });

    test('a chart of several years shows tooltips for its first and last point', async ({
      page,
    }) => {
      await openWeight(page, YEARS_OF_WEIGHTS);
      await page.getByText(months).click();
      const point = (month: string) => page.getByRole('button', { name: month });
      const tooltip = (month: string) => page.getByText(month, { exact: true });

      await point(lastMonth).click();
      await expect(tooltip(lastMonth)).toBeInViewport({ ratio: 1 });
      // Only visible columns and those nearby are rendered.
      await expect(point(firstMonth)).toHaveCount(0);

      await point(lastMonth).evaluate(column => {
        const row = column.closest('[tabindex="-1"]:not([role])')!;
        // Both cases end where the oldest month is. From left to right that is offset 0; from
        // right to left, offsets run from 0 at the right edge into negative numbers, so the
        // positive width is clamped to 0.
        row.scrollLeft = getComputedStyle(row).direction === 'rtl' ? row.scrollWidth : 0;
      });
      await expect(tooltip(lastMonth)).toBeHidden();
      await point(firstMonth).click();
      await expect(tooltip(firstMonth)).toBeInViewport({ ratio: 1 });
    });
  });
}

test('a hidden list doesn’t render years of weights', async ({ page }) => {
  // Unlike getByRole, getByLabel also finds hidden elements, so rows left in the hidden list are
  // still counted at the end.
  const rows = page.getByLabel(/^\d+ \w{3}(, \d+)?, 80 kg$/);
  await openWeight(page, Array<number>(300).fill(80));
  await expect(rows.first()).toBeVisible();
  // From here on time moves only through runFor, which lets the loop below decide how much happens
  // between two updates.
  await page.clock.pauseAt(`${SUNDAY}T23:00:00`);
  await openScreen(page, 'trivelon.settings');
  // In small steps of time, so that an update arrives before the list detects that it is hidden.
  for (let value = 81; await rows.first().isVisible(); value++) {
    await page.clock.runFor(20);
    await dispatch(page, 'weights/upsertOne', { date: SUNDAY, value });
  }
  await page.clock.runFor(5000);
  expect(await rows.count()).toBeLessThan(100);
});
