import { type Page } from '@playwright/test';
import { expect } from './app';

export const changeProperties = (page: Page, payload: object) =>
  page.evaluate(action => globalThis.__dovu?.dispatch?.(action), {
    type: 'userProperties/update',
    payload,
  });

/** Opens the entry as somebody does who has logged before: without the first day's introductions. */
export async function openEntry(page: Page, userProperties = {}) {
  await page.goto('/');
  const next = page.getByRole('button', { name: 'Next' });
  await next.waitFor();
  await changeProperties(page, {
    speechToTextLanguageModalShown: true,
    bigLogButtonModalWasShown: true,
    goodPhotoModalWasShown: true,
    ...userProperties,
  });
  await next.click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await reopenEntry(page);
}

export async function reopenEntry(page: Page) {
  await page.getByRole('button', { name: 'Food scan' }).click();
  await expect(page.getByRole('tab', { name: 'Photo' })).toBeVisible();
}

export const mode = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
