import { type Page } from '@playwright/test';
import { expect, test } from './app';
import { openApp } from './openApp';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a course is found from the wellness tab', async ({ page }) => {
  await openApp(page, { wellnessSyncScreenWasShown: true });
  await page.getByRole('tab', { name: 'Wellness' }).click();
  await button(page, 'See All').click();
  await button(page, /^Balance and Endurance, .*, 20 Min$/).click();
  await expect(page.getByText('20 min • Burn 70-100 Kcal')).toBeVisible();
});
