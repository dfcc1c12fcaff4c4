import { type Page } from '@playwright/test';
import { expect, test } from './app';

const LOG_FOOD = 'Log Food';

/** Opens the entry as somebody does who has logged before: without the first day's introductions. */
async function openEntry(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await page.evaluate(() =>
    globalThis.__dovu?.dispatch?.({
      type: 'userProperties/update',
      payload: { speechToTextLanguageModalShown: true, bigLogButtonModalWasShown: true },
    }),
  );
  await page.getByRole('button', { name: 'Food scan' }).click();
  await expect(page.getByRole('tab', { name: 'Photo' })).toBeVisible();
}

const mode = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const field = (page: Page) => page.getByRole('textbox', { name: 'DESCRIBE YOUR MEAL' });

test('a meal is described in words, named, logged and found on Home', async ({ page }) => {
  await openEntry(page);
  await mode(page, 'Describe').click();
  await field(page).fill('2 eggs and a slice of toast');

  // A look at the other ways doesn't cost what was typed.
  for (const other of ['Manual', 'Photo', 'Describe']) {
    await mode(page, other).click();
    await expect(mode(page, other)).toHaveAttribute('aria-selected', 'true');
  }
  await expect(field(page)).toHaveValue('2 eggs and a slice of toast');

  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: LOG_FOOD }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByText(/egg/i).first()).toBeVisible();
});
