import { NavigatorScreens } from '../../app/ui/navigation/routes';
import { expect, test } from './app';

const LINKS: [path: string, screen: string][] = [
  ['stories/sugar', NavigatorScreens.StoriesInner],
  ['meal-input-entry/manual', NavigatorScreens.MealInputEntry],
  ['meal-plan?trigger=Push', NavigatorScreens.MealPlan],
  ['weight', NavigatorScreens.Weight],
  ['main', NavigatorScreens.Main],
  ['christmas-challenge', NavigatorScreens.Streak],
  ['streak-challenge', NavigatorScreens.StreakCompleted],
  ['fasting', NavigatorScreens.FastingOnboarding],
  ['update-request/false', NavigatorScreens.UpdateRequest],
];

test('every link opens its screen, at a start and in the running app', async ({ page }) => {
  const route = () => page.evaluate(() => globalThis.__dovu?.getRoute?.());

  await page.goto('/');
  await page.getByRole('button', { name: 'Next' }).click();
  for (const [path, screen] of LINKS) {
    await page.evaluate(url => globalThis.__dovu?.openLink?.(url), `trivelon://${path}`);
    await expect.poll(route, path).toBe(screen);
  }
  for (const [path, screen] of LINKS) {
    await page.goto(`/?link=${encodeURIComponent(`trivelon://${path}`)}`);
    await expect.poll(route, path).toBe(screen);
  }
});

test('the browser’s back button goes back', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Next' }).click();
  await page.evaluate(() => globalThis.__dovu?.openLink?.('trivelon://streak-challenge'));
  const tabs = page.getByRole('tablist');
  await expect(tabs).toBeHidden();
  await page.goBack();
  await expect(tabs).toBeVisible();
});
