/*
 * Saves shared content as an image and examines the file itself. `saveImage` presses the button
 * and returns the downloaded bytes, and `inspect` decodes them in the browser to get the size and
 * one pixel. One test opens the share screen directly with a meal, the other reaches it from the
 * streak screen and also follows the focus.
 */
import { readFile } from 'node:fs/promises';
import { type Page } from '@playwright/test';
import { MealDisplayMode, MealUnits } from '@/app/state/meals/types';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { NavigatorScreens } from '../../app/ui/navigation/routes';
import { createMeal } from '../diaryHistory';
import { expect, test } from './fixtures';
import { dispatch, openApp, openScreen } from './appDriver';

const SALMON = {
  id: 'salmon',
  name: 'Salmon',
  imgPath: 'dish:mn_salmon_broccoli',
  usefulness: 9,
  datetime: '2026-03-18 13:00:00',
  units: MealUnits.g,
  displayMode: MealDisplayMode.amount,
  amount: 350,
  amountPerServing: 350,
  macrosTotal: { kcal: 512, protein: 41.7, carbs: 14.2, fats: 32.5 },
};

/** Three pixels for each point of the layout. */
const SHARP_SIZE = [1182, 2097];

/** The size of the image, and the RGB colour at the centre of its photo. */
const inspect = (page: Page, image: Buffer) =>
  page.evaluate(
    async url => {
      const bitmap = await createImageBitmap(await (await fetch(url)).blob());
      const { width, height } = bitmap;
      const context = new OffscreenCanvas(width, height).getContext('2d')!;
      context.drawImage(bitmap, 0, 0);
      // `getImageData` returns red, green, blue and alpha. The sample is a single pixel, halfway
      // across and 400 pixels down.
      return { width, height, photo: [...context.getImageData(width / 2, 400, 1, 1).data] };
    },
    `data:image/png;base64,${image.toString('base64')}`,
  );

async function saveImage(page: Page) {
  // Starts listening before the click, without awaiting, so that a fast download can't be missed.
  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Save Image' }).click();
  await expect(page.getByText('Saved to photos')).toBeVisible();
  return readFile(await (await saved).path());
}

test('saves a shared meal as a sharp image with its photo', async ({ page }) => {
  await openApp(page);
  await openScreen(page, NavigatorScreens.Share, {
    openedFrom: 'log',
    type: 'scannedFood',
    trigger: 'button',
    mealData: SALMON,
  });
  // Save immediately, when the photo may not be loaded yet.
  const { width, height, photo } = await inspect(page, await saveImage(page));
  // 1182 × 2097 is three times 394 × 699. At the configured device scale factor of 2, the image
  // would measure just 788 × 1398.
  expect([width, height]).toEqual(SHARP_SIZE);
  const [red = 0, green = 0, blue = 0] = photo;
  // White and grey have equal channels, a difference of 0, so an image saved without its photo
  // doesn't pass.
  expect(red - blue, `salmon, not ${red} ${green} ${blue}`).toBeGreaterThan(60);
});

test.describe('a streak', () => {
  test.use({ autoDismissStreak: false });

  test('is shared from its screen as a sharp image', async ({ page }) => {
    await openApp(page);
    // The Swedish locale formats dates as year-month-day, the form of the diary's keys. The date
    // is taken in the browser, whose time zone the app uses.
    const today = await page.evaluate(() => new Date().toLocaleDateString('sv'));
    const { macrosTotal, ...meal } = toMealRecord(createMeal(`${today} 08:00:00`), 'breakfast');
    await dispatch(page, 'mealsDiary/upsertMany', [
      { date: today, kcalNorm: 2000, macrosTotal, meals: [{ ...meal, macrosTotal }] },
    ]);
    // The streak screen opens automatically on the first day.
    const share = page.getByRole('button', { name: 'Share' });
    await share.press('Enter');
    await expect(page.getByRole('heading', { name: 'Share' })).toBeVisible();
    // The focus moves within the sheet, not to the buttons below.
    await page.keyboard.press('Tab');
    // While the sheet is open, the screen below still has its own “Share” button, so the last
    // match is the one in the sheet.
    await expect(share.last()).toBeFocused();
    const { width, height } = await inspect(page, await saveImage(page));
    expect([width, height]).toEqual(SHARP_SIZE);
    await page.keyboard.press('Escape');
    // With the sheet gone, the locator matches one button again, and the focus is back where it
    // started.
    await expect(share).toBeFocused();
  });
});
