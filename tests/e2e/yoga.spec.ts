/*
 * Plays a yoga course and judges it mainly by the playback position of the video element.
 * openPlayer goes straight to one course and starts it, and expectPlaying then proves both that
 * the video moves and where it is. Around this, the tests cover seeking, a failed download,
 * closing, and controls that hide and return.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openApp, openScreen } from './appDriver';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a course can be opened from the wellness tab', async ({ page }) => {
  await openApp(page, { wellnessSyncScreenWasShown: true });
  await page.getByRole('tab', { name: 'Wellness' }).click();
  await button(page, 'See All').click();
  await button(page, /^Balance and Endurance, .*, 20 Min$/).click();
  await expect(page.getByText('20 min • Burn 70-100 Kcal')).toBeVisible();
});

async function openPlayer(page: Page, properties = {}) {
  await openApp(page, properties);
  await openScreen(page, 'trivelon.yoga.course.inner', { key: 'agilityAndLightness' });
  await button(page, 'Start Training').click();
}

const getPosition = (page: Page) =>
  page.locator('video').evaluate(video => Math.floor((video as HTMLVideoElement).currentTime));

/** Positions in seconds. The first exercise ends at 57, the fourth takes from 230 to 260. */
async function expectPlaying(page: Page, from: number, to: number) {
  // Polling ends once the position has passed the lower bound, so a video that stands still there
  // fails. Positions are rounded down: with a bound of 0, at least one full second must have
  // played.
  await expect.poll(() => getPosition(page)).toBeGreaterThan(from);
  expect(await getPosition(page)).toBeLessThan(to);
}

test('a video plays, skips exercises, works in landscape, and closes once', async ({ page }) => {
  await openPlayer(page);
  // The tip appears because this test doesn't set isVideoFullscreenTipShowed, unlike the later
  // ones.
  await button(page, 'Got it').click();
  await expectPlaying(page, 0, 57);
  // Three clicks in a row lead from the first exercise to the fourth.
  await button(page, 'Next exercise').click({ clickCount: 3 });
  await expectPlaying(page, 230, 260);

  await page.setViewportSize({ width: 844, height: 390 });
  // Paused, so that the position after dragging stays at exactly 397, the middle of a video of
  // about 794 seconds.
  await button(page, 'Pause').click();
  const bar = (await page.getByRole('slider').boundingBox())!;
  await page.mouse.move(bar.x + bar.width / 4, bar.y + 10);
  await page.mouse.down();
  await page.mouse.move(bar.x + bar.width / 2, bar.y + 10, { steps: 5 });
  await page.mouse.up();
  await expect.poll(() => getPosition(page)).toBe(397);
  await button(page, 'Play').click();
  await expectPlaying(page, 397, 450);

  await button(page, 'Close').first().click();
  await button(page, 'Yes, I’m sure').click();
  // The player closes after a delay. Going back meanwhile must not close the course as well.
  await page.goBack();
  await expect(page.locator('video')).toHaveCount(0);
  // The video starts from the beginning.
  await button(page, 'Start Training').click();
  await expectPlaying(page, 0, 57);
});

test('a failed video shows an error, and a retry continues at the same position', async ({
  page,
}) => {
  // Must be in place before the player requests the file, and must be gone before the retry, which
  // would otherwise get the same broken body.
  await page.route('**/yoga/ex_1.mp4', route => route.fulfill({ body: 'not a video' }));
  await openPlayer(page, { isVideoFullscreenTipShowed: true });
  await expect(page.getByText('Something went wrong. Please try again later.')).toBeVisible();
  await page.getByRole('slider').press('PageUp');
  await page.unroute('**/yoga/ex_1.mp4');
  await button(page, 'Try Again').click();
  // The lower bound of 50 tells the position set by PageUp from a restart at 0.
  await expectPlaying(page, 50, 100);
});

test('a paused video shows its controls, and a finished one closes without a confirmation', async ({
  page,
}) => {
  await openPlayer(page, { isVideoFullscreenTipShowed: true });
  await expectPlaying(page, 0, 57);
  const videoArea = button(page, 'Agility and Lightness');
  const tap = () => videoArea.click({ position: { x: 20, y: 200 } });
  await tap();
  await expect(button(page, 'Pause')).toBeHidden();

  const video = page.locator('video');
  // Pauses the element itself instead of using the button, so the controls have to follow the
  // state of the video.
  await video.evaluate((element: HTMLVideoElement) => element.pause());
  await expect(button(page, 'Play')).toBeVisible();
  await tap();
  await expect(button(page, 'Play')).toBeHidden();
  await tap();
  await button(page, 'Play').click();
  await tap();
  await expect(button(page, 'Pause')).toBeHidden();
  await video.evaluate((element: HTMLVideoElement) => {
    // Jumping close to the end lets the playback finish on its own within a fraction of a second.
    element.currentTime = element.duration - 0.2;
  });
  await expect(button(page, 'Play')).toBeVisible();
  await button(page, 'Close').first().click();
  await expect(video).toHaveCount(0);
});
