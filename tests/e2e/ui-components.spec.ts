/*
 * Tests wheels, stories, toasts and dialogs in a gallery of components, which is opened after the
 * app has reached its main screen. Real input is used where it matters: touch through the DevTools
 * protocol, mouse and keyboard through Playwright. Tests that depend on durations install a fake
 * clock before the app loads and pause it, so time only passes when they run it.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { dispatch, openScreen } from './appDriver';

async function openGallery(page: Page, name: string) {
  await page.goto('/');
  // The app sets this global while it starts. An action dispatched before that would have no
  // receiver.
  await page.waitForFunction(() => globalThis.__dovu?.getRoute?.());
  await dispatch(page, 'root/update', 'app');
  await page.waitForFunction(() => globalThis.__dovu?.getRoute?.() === 'trivelon.main');
  await openScreen(page, 'dev.gallery', { page: name });
}

/**
 * Pixels that a finger has to move to change a wheel by one row.
 */
const ROW_HEIGHT = 46;

/** Drags a wheel, and stops before releasing it. */
async function drag(page: Page, [x, y]: [number, number], rows: number) {
  const browser = await page.context().newCDPSession(page);
  // A `touchEnd` has to be sent without touch points, so it is called without a position.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', at?: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: at === undefined ? [] : [{ x, y: at }],
    });
  await send('touchStart', y);
  // Moves in ten equal steps. For -5 rows, that's 230 pixels upwards, 23 per step.
  for (let step = 1; step <= 10; step++)
    await send('touchMove', y + (rows * ROW_HEIGHT * step) / 10);
  // The pause and another move to the same place bring the speed to zero, so the wheel doesn't
  // roll on after the release.
  await page.waitForTimeout(200);
  await send('touchMove', y + rows * ROW_HEIGHT);
  await send('touchEnd');
}

test('wheels can be changed by touch, mouse and keyboard without scrolling the page', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await openGallery(page, 'pickers');
  const expectPicked = (value: string) => expect(page.getByText(`Picked: ${value}`)).toBeVisible();
  const [kilograms, tenths] = [page.getByRole('slider').nth(0), page.getByRole('slider').nth(1)];
  const box = (await kilograms.boundingBox())!;
  const middle: [number, number] = [box.x + box.width / 2, box.y + box.height / 2];
  await expectPicked('70.3');

  // Further than the height of the wheel
  await drag(page, middle, -5);
  // Moving up by five rows raises 70 to 75. The tenths are a wheel of their own and stay at 3.
  await expectPicked('75.3');
  await drag(page, middle, 1);
  await expectPicked('74.3');

  await page.mouse.click(...middle);
  await page.mouse.wheel(0, 100);
  await expectPicked('75.3');

  await tenths.focus();
  // "End" goes to 9, "ArrowUp" can't go further, and "ArrowDown" ends at 8.
  for (const key of ['ArrowUp', 'ArrowUp', 'ArrowDown', 'End', 'ArrowUp', 'ArrowDown']) {
    await page.keyboard.press(key);
  }
  await expectPicked('75.8');
  // The wheel is where it was at the start, so none of the inputs has scrolled the page.
  expect((await kilograms.boundingBox())!.y).toBe(box.y);
});

test('on a page that scrolls, the mouse wheel only changes the focused picker', async ({
  page,
}) => {
  await page.setViewportSize({ width: 390, height: 500 });
  await openGallery(page, 'pickers');
  const wheel = page.getByRole('slider', { name: 'Weight' }).first();
  const title = (await page.getByText('NumericPicker with tenths').boundingBox())!;
  const top = (await wheel.boundingBox())!.y;
  // A point on the title, outside the wheel, so that the first notch scrolls the page.
  const [x, y] = [100, title.y + title.height / 2];

  await page.mouse.move(x, y);
  // The first one moves the wheel under the pointer.
  for (const notch of [1, 2]) {
    // Each notch should scroll by 60 pixels. At least 50 are required, so the wheel has to be
    // above `top - 50` and then above `top - 100`.
    await page.mouse.wheel(0, 60);
    await expect.poll(async () => (await wheel.boundingBox())!.y).toBeLessThan(top - notch * 50);
  }
  // The pointer was over the wheel during the second notch, but the wheel had no focus.
  await expect(page.getByText('Picked: 70.3')).toBeVisible();

  // The click gives the picker the focus, and from now on the mouse wheel has to change its value.
  await wheel.click();
  const hasOldValue = async () => {
    // The first events may still belong to the scrolling of the page.
    await page.mouse.wheel(0, 60);
    return page.getByText('Picked: 70.3').isVisible();
  };
  await expect.poll(hasOldValue).toBe(false);
});

/** Opens the stories with a paused clock, so that they don't advance automatically. */
async function openStories(page: Page) {
  await page.clock.install();
  await openGallery(page, 'list');
  // The clock can only be paused at a later time than its own. It has followed the real time since
  // it was installed, so a minute ahead is late enough.
  await page.clock.pauseAt(Date.now() + 60_000);
  await openScreen(page, 'dev.gallery', { page: 'stories' });
  const title = (name: string) => page.getByRole('heading', { name });
  /** Waits until the previous story has faded out. */
  const expectShown = (name: string) =>
    expect
      .poll(async () => {
        // Animations don't advance while the clock is paused, so each attempt runs it a little.
        // During a fade, two headings exist, and the comparison fails.
        await page.clock.runFor(100);
        return page.getByRole('heading').allTextContents();
      })
      .toEqual([name]);
  await expect(title('What sugar does')).toBeVisible();
  // A screen ignores presses right after it opens, which may be part of a double tap.
  await expect(async () => {
    await page.clock.runFor(400);
    // A trial checks that the button could be clicked, but doesn't click it.
    await page.getByRole('button', { name: 'Close' }).click({ trial: true, timeout: 1000 });
  }).toPass();
  return { title, expectShown };
}

test('stories can be skipped, repeated and paused by touch', async ({ page }) => {
  const { expectShown } = await openStories(page);
  // A tap at 300 goes on to the next story, and one at 80 goes back.
  await page.mouse.click(300, 400);
  await expectShown('A picture');
  await page.mouse.click(80, 400);
  await expectShown('What sugar does');

  await page.mouse.move(300, 400);
  await page.mouse.down();
  // Held for 400 ms, the press counts as a pause, so releasing it must not skip the story.
  await page.clock.runFor(400);
  await page.mouse.up();
  await expectShown('What sugar does');

  await page.getByRole('slider').focus();
  // Two steps from the first story lead to the third.
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  await expectShown('Try it');
  await page.getByRole('button', { name: 'Plan a meal' }).click();
  // Another press while the stories are closing must not keep the app from reaching the main
  // screen.
  await page.mouse.click(300, 200);
  await page.clock.runFor(1000);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('stories have the same duration with reduced motion', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const { title } = await openStories(page);
  // `openStories` has already run the clock for at least 400 ms. The first story must still be
  // shown after 13 more seconds, and the second one after 15.
  await page.clock.runFor(13_000);
  await expect(title('What sugar does')).toBeVisible();
  await page.clock.runFor(2000);
  await expect(title('A picture')).toBeVisible();
});

test('a second toast replaces the first one, and is visible for its full duration', async ({
  page,
}) => {
  await page.clock.install();
  await openGallery(page, 'overlays');
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Toast', exact: true }).click();
  await expect(page.getByText('Saved')).toBeVisible();
  // Half of a toast's time, roughly. When the second toast has been visible for 2000 ms, 3500 ms
  // have passed since the first one opened.
  await page.clock.runFor(1500);
  await page.getByRole('button', { name: 'Error toast' }).click();
  const second = page.getByText('No connection.');
  await expect(second).toBeVisible();
  await expect(page.getByText('Saved')).toHaveCount(0);

  // The duration of the first toast is over by now.
  await page.clock.runFor(2000);
  await expect(second).toHaveCount(1);
  // 3000 ms after the second toast opened, it must be gone.
  await page.clock.runFor(1000);
  await expect(second).toHaveCount(0);
});

test('overlays can be closed with Escape', async ({ page }) => {
  await openGallery(page, 'overlays');
  for (const name of ['BaseModal', 'ContextMenu', 'Alert']) {
    await page.getByRole('button', { name, exact: true }).click();
    // Requires a native `dialog` element that is open, since the browser itself handles Escape for
    // it.
    await expect(page.locator('dialog[open]')).toBeVisible();
    // Without focus, the `CloseWatcher` closes it, as with the back button of a phone's browser.
    await page.evaluate(() => (document.activeElement as HTMLElement).blur());
    await page.keyboard.press('Escape');
    // The next button can only be pressed once this dialog no longer covers it.
    await expect(page.getByRole('dialog')).toBeHidden();
  }
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar' });

  test('names in other scripts are aligned with the others', async ({ page }) => {
    await openGallery(page, 'list');
    for (const name of ['English', 'العربية']) {
      // Compares the computed value, so `start` wouldn't pass, even though it looks the same for
      // Arabic text.
      await expect(page.getByText(name, { exact: true })).toHaveCSS('text-align', 'right');
    }
  });
});
