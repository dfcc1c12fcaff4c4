import { type Page } from '@playwright/test';
import { expect, test } from './app';

// A Wednesday, on which nobody eats more than usual.
const NOW = '2026-03-18T10:00:00';

const heading = (page: Page) => page.getByRole('heading').first();

test('whoever has answered on the web is asked the rest, and the browser’s back button leads back to it', async ({
  page,
}) => {
  await page.clock.install({ time: NOW });
  await page.goto('/');
  await expect(heading(page)).toBeVisible();
  await page.evaluate(initialData => {
    globalThis.__dovu?.navigate?.('trivelon.onboarding.mini', { initialData });
  }, WEB_ANSWERS);

  await expect(heading(page)).toContainText('You');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Next');
  await press('Lose Weight');
  const pace = page.getByRole('slider');
  await expect(pace).toHaveAttribute('aria-valuemax', '1.5');

  await page.goBack();
  await expect(heading(page)).toHaveText('What’s your main goal?');
  await press('Gain Weight');
  await expect(pace).toHaveAttribute('aria-valuemax', '0.8');
  await press('Next');
  await press('Allow Notifications');
  await expect(heading(page)).toHaveText('Tailoring your program');
  await page.clock.runFor(7000);
  await press("Let's Get Started!");
  // 1,290 kcal at rest, times 1.65, and 550 for half a kilogram a week.
  await expect(page.getByText('Goal: 2679 kcal')).toBeVisible();
});

const WEB_ANSWERS = {
  ...{ birthYear: 1990, gender: 'Female', units: 'Metric (m, kg)', height: 165 },
  ...{ weight: 60, targetWeight: 62, activityLevel: 'Active', workouts: 'Sometimes' },
  ...{ dietType: 'Balanced', dietaryRestriction: ['None'], weekends: 'No, Id rather not' },
  ...{ firstMealTime: '2026-03-18 08:00:00', lastMealTime: '2026-03-18 19:00:00' },
  addBurnedCalories: false,
};
