import { expect, test } from './app';

test('the app opens, its tabs answer, and a reload finds it as it was', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('tab', { name: 'Weight' }).click();
  await expect(page.getByRole('tab', { name: 'Weight', selected: true })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});
