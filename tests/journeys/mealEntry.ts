import { type Page } from '@playwright/test';
import { expect } from './app';
import { dispatch, openApp } from './openApp';

export const changeProperties = (page: Page, payload: object) =>
  dispatch(page, 'userProperties/update', payload);

/** Opens the entry as somebody does who has logged before: without the first day's introductions. */
export async function openEntry(page: Page, userProperties = {}) {
  await openApp(page, {
    speechToTextLanguageModalShown: true,
    goodPhotoModalWasShown: true,
    ...userProperties,
  });
  await reopenEntry(page);
}

export async function reopenEntry(page: Page) {
  await page.getByRole('button', { name: 'Food scan' }).click();
  await expect(page.getByRole('tab', { name: 'Photo' })).toBeVisible();
}

export const mode = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
