import { type Page } from '@playwright/test';
import {
  ExperimentId,
  Personalization1377ExperimentGroups,
} from '@/framework/experiments/appExperiments';
import { expect } from './fixtures';
import { dispatch, openApp, openScreen } from './appDriver';

export const updateUserProperties = (page: Page, payload: object) =>
  dispatch(page, 'userProperties/update', payload);

/** Opens the meal entry without the sheets that appear on its first use. */
export async function openEntry(page: Page, userProperties = {}) {
  await openApp(page, {
    speechToTextLanguageModalShown: true,
    goodPhotoModalWasShown: true,
    ...userProperties,
  });
  await pressAddMeal(page);
}

export async function pressAddMeal(page: Page) {
  await page.getByRole('button', { name: 'Add Meal' }).click();
  // The row of modes scrolls to its position first, so clicks could miss.
  const getDistanceFromCentre = () =>
    modeTab(page, 'Photo').evaluate(tab => {
      const { left, right } = tab.getBoundingClientRect();
      return Math.abs(left + right - window.innerWidth);
    });
  await expect.poll(getDistanceFromCentre).toBeLessThan(4);
}

/** Opens the meal screen, which recognises the description. */
export const describeMeal = (
  page: Page,
  userDescription = '200 g rice and 100 g chicken breast',
  selectedDate?: string,
) => openScreen(page, 'trivelon.meal', { mode: 'analyze', userDescription, selectedDate });

export async function recognizeMeal(page: Page, userDescription?: string) {
  await describeMeal(page, userDescription);
  await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();
}

/** Assigns the user to the experiment group described at `useIsCardLayout`. */
export const enableCardLayout = (page: Page) =>
  dispatch(page, 'abTesting/upsertOne', {
    id: ExperimentId.personalization1377,
    group: Personalization1377ExperimentGroups.test,
    // Keeps the group after a reload.
    lastRemoteConfigValue: '',
  });

export const modeTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
