import { type Page } from '@playwright/test';
import { expect } from './fixtures';

/** Before, there is no screen, and what is stored would take the place of any change. */
const waitForStart = (page: Page) =>
  page.waitForFunction(() => globalThis.__dovu?.getRoute?.() !== undefined);

/** Changes the store of the running app, as its screens do. */
export async function dispatch(page: Page, type: string, payload: unknown) {
  await waitForStart(page);
  await page.evaluate(action => globalThis.__dovu?.dispatch?.(action), { type, payload });
}

export async function openScreen(page: Page, name: string, params?: object) {
  await waitForStart(page);
  await page.evaluate(route => globalThis.__dovu?.navigate?.(...route), [name, params] as const);
}

export const getRoute = (page: Page) => page.evaluate(() => globalThis.__dovu?.getRoute?.());

/** Opens one of the app's own links as if it came from outside. */
export const openLink = (page: Page, path: string) =>
  page.evaluate(url => globalThis.__dovu?.openLink?.(url), `trivelon://${path}`);

/** What somebody of 30 with 170 cm and 70 kg gets who wants to stay as they are. */
const ANSWERS = {
  birthYear: new Date().getFullYear() - 30,
  height: 170,
  weight: 70,
  targetWeight: 70,
  activityLevel: 'Low active',
  workouts: 'Sometimes',
  speed: 0.5,
  calorieNorm: 2141,
  usageTarget: 'Maintain Current Weight',
  weekends: 'No, Id rather not',
  bigLogButtonModalWasShown: true,
};

/** Opens the app as on the first day, with the questionnaire answered and the invitation seen. */
export async function openApp(page: Page, userProperties: object = {}) {
  await page.goto('/');
  await dispatch(page, 'userProperties/update', { ...ANSWERS, ...userProperties });
  await dispatch(page, 'root/update', 'app');
  await expect(page.getByRole('tablist')).toBeVisible();
}

/** Puts the app behind others, or in front again. */
export async function showInBackground(page: Page, isHidden: boolean) {
  await page.evaluate(hidden => {
    Object.defineProperty(document, 'visibilityState', {
      configurable: true,
      value: hidden ? 'hidden' : 'visible',
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);
}
