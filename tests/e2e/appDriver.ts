import { type Page } from '@playwright/test';
import { expect } from './fixtures';

/** Waits for the first screen: restoring the store would overwrite earlier changes. */
const waitForStart = (page: Page) =>
  page.waitForFunction(() => globalThis.__dovu?.getRoute?.() !== undefined);

export async function dispatch(page: Page, type: string, payload: unknown) {
  await waitForStart(page);
  await page.evaluate(action => globalThis.__dovu?.dispatch?.(action), { type, payload });
}

export async function openScreen(page: Page, name: string, params?: object) {
  await waitForStart(page);
  await page.evaluate(route => globalThis.__dovu?.navigate?.(...route), [name, params] as const);
}

export const getRoute = (page: Page) => page.evaluate(() => globalThis.__dovu?.getRoute?.());

export const openLink = (page: Page, path: string) =>
  page.evaluate(url => globalThis.__dovu?.openLink?.(url), `trivelon://${path}`);

/** The profile of a user of 30 years, 170 cm and 70 kg who wants to maintain their weight. */
const PROFILE = {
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

/** Opens the app after the onboarding, without the prompt to log the first meal. */
export async function openApp(page: Page, userProperties: object = {}) {
  await page.goto('/');
  await dispatch(page, 'userProperties/update', { ...PROFILE, ...userProperties });
  await dispatch(page, 'root/update', 'app');
  await expect(page.getByRole('tablist')).toBeVisible();
}

/** Sets the text size to 200 %. Call it before the app opens. */
export const enlargeText = (page: Page) =>
  page.addInitScript(() => {
    const styleSheet = new CSSStyleSheet();
    styleSheet.replaceSync('html { font-size: 200% }');
    document.adoptedStyleSheets = [styleSheet];
  });

/** Simulates the app moving to the background or foreground. */
export async function setInBackground(page: Page, isHidden: boolean) {
  await page.evaluate(hidden => {
    Object.defineProperty(document, 'visibilityState', {
      configurable: true,
      value: hidden ? 'hidden' : 'visible',
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }, isHidden);
}
