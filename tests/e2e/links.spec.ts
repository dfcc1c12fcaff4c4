/*
 * Checks which screen a deep link or the browser's back button leads to, and when update screens
 * may appear. Links are opened both in the running app and through the address at launch, and the
 * resulting route is compared with the expected screen. The update tests set the remote
 * configuration before the app's own scripts run.
 */
import { NavigatorScreens } from '../../app/ui/navigation/routes';
import { expect, test } from './fixtures';
import { dispatch, getRoute, openApp, openLink } from './appDriver';

/**
 * No screen appears twice, so the route left by one link can't satisfy the check for the next.
 */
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

test('every deep link opens its screen, at launch and in the running app', async ({ page }) => {
  const route = () => getRoute(page);

  await openApp(page);
  for (const [path, screen] of LINKS) {
    await openLink(page, path);
    // The path is the message of the check, so a failure names the link.
    await expect.poll(route, path).toBe(screen);
  }
  for (const [path, screen] of LINKS) {
    // Loads the app anew for each link. Encoding keeps a link with its own query, such as
    // meal-plan?trigger=Push, together in one parameter.
    await page.goto(`/?link=${encodeURIComponent(`trivelon://${path}`)}`);
    await expect.poll(route, path).toBe(screen);
  }
});

test('the browser’s back button closes a screen', async ({ page }) => {
  await openApp(page);
  await openLink(page, 'streak-challenge');
  const tabs = page.getByRole('tablist');
  await expect(tabs).toBeHidden();
  await page.goBack();
  await expect(tabs).toBeVisible();
});

test('a link closes an open bottom sheet', async ({ page }) => {
  await openApp(page, { bigLogButtonModalWasShown: false });
  // The first sheet is opened by the modal queue, the second one isn't.
  for (const open of [undefined, () => page.getByRole('button', { name: /^Today,/ }).click()]) {
    // Does nothing in the first round, where the prompt opens by itself. The second round opens
    // the calendar.
    await open?.();
    await expect(page.getByRole('dialog')).toBeVisible();
    await openLink(page, 'weight');
    await expect(page.getByRole('tab', { name: 'Weight', selected: true })).toBeVisible();
    await expect(page.getByRole('dialog')).toBeHidden();
    // The button that opens the calendar is on the home screen, so the next round has to start
    // there.
    await page.getByRole('tab', { name: 'Home' }).click();
  }
});

test('the browser’s back button can’t skip a mandatory update', async ({ page }) => {
  await page.addInitScript(() => {
    globalThis.__dovu = { remoteConfig: { trv_show_hard_update_screen: 'true' } };
  });
  await page.goto('/');
  const title = page.getByText('Please update the app');
  await expect(title).toBeVisible();
  await page.goBack();
  // The title is visible before going back takes effect, so without this pause the check could
  // pass too early.
  await page.waitForTimeout(300);
  await expect(title).toBeVisible();
});

test('an optional update doesn’t interrupt the onboarding', async ({ page }) => {
  await page.addInitScript(() => {
    globalThis.__dovu = { remoteConfig: { trv_show_soft_update_screen: 'true' } };
  });
  // Nothing is seeded, so the app starts with its onboarding.
  await page.goto('/');
  await expect(page.getByRole('button', { name: "That's Good!" })).toBeVisible();
  // Leaves the onboarding directly, and only then may the update screen appear.
  await dispatch(page, 'root/update', 'app');
  await expect(page.getByText('New version available')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});
