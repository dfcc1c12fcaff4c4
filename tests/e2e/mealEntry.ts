import { type Page } from '@playwright/test';
import {
  ExperimentId,
  Personalization1377ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { expect } from './fixtures';
import { dispatch, openApp, openScreen } from './appDriver';

export const changeProperties = (page: Page, payload: object) =>
  dispatch(page, 'userProperties/update', payload);

/** Opens the meal entry without the introductions of the first day. */
export async function openEntry(page: Page, userProperties = {}) {
  await openApp(page, {
    speechToTextLanguageModalShown: true,
    goodPhotoModalWasShown: true,
    ...userProperties,
  });
  await reopenEntry(page);
}

export async function reopenEntry(page: Page) {
  await page.getByRole('button', { name: 'Add Meal' }).click();
  // The row of modes scrolls to its position first, so clicks could miss.
  const fromMiddle = () =>
    mode(page, 'Photo').evaluate(tab => {
      const { left, right } = tab.getBoundingClientRect();
      return Math.abs(left + right - window.innerWidth);
    });
  await expect.poll(fromMiddle).toBeLessThan(4);
}

/** Opens the recognition of a description. */
export const describeMeal = (
  page: Page,
  userDescription = '200 g rice and 100 g chicken breast',
  selectedDate?: string,
) => openScreen(page, 'trivelon.meal', { mode: 'analyze', userDescription, selectedDate });

/** Opens the result of a recognition. */
export async function recognizeMeal(page: Page, userDescription?: string) {
  await describeMeal(page, userDescription);
  await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();
}

/** Enables the experiment with the other meal layout. */
export const joinTestLayout = (page: Page) =>
  dispatch(page, 'abTesting/upsertOne', {
    id: ExperimentId.personalization1377,
    group: Personalization1377ExperimentGroups.test,
  });

export const mode = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
