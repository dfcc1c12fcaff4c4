/*
 * Covers the start of the app and how it behaves inside the browser: reloads, swipes, screens that
 * fail to load, and the frame used on wide screens. The first tests work on the page directly.
 * Those for a narrow window on a wide screen find the app in an iframe, so they use a frame
 * locator, and run code inside the frame when it has to act as the app would. Stored state and
 * blocked requests are set up before the page opens, since they must affect its first load.
 */
import { expect, test } from './fixtures';
import { openApp } from './appDriver';
import { seedStore } from './storedState';

test('the app starts, its tabs work, and a reload restores it', async ({ page }) => {
  await openApp(page);
  await page.getByRole('tab', { name: 'Weight' }).click();
  await expect(page.getByRole('tab', { name: 'Weight', selected: true })).toBeVisible();
  await page.reload();
  // The reload starts at the home tab, not at the tab that was open before.
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

test('swiping right doesn’t go back in the browser’s history', async ({ page }) => {
  await openApp(page);
  // Waits until the launch screen no longer blocks touches.
  await page.getByRole('button', { name: 'Add Meal' }).tap({ trial: true });
  // Raw touch events are sent through the DevTools protocol, because the touchscreen of Playwright
  // offers only taps.
  const browser = await page.context().newCDPSession(page);
  // Without positions, the list of touch points is empty, which is what the protocol requires for
  // `touchEnd`.
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...xPositions: number[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: xPositions.map(x => ({ x, y: 290 })),
    });
  await send('touchStart', 60);
  // Fourteen small moves, from 80 to 340, make a swipe across most of the 390 pixels instead of a
  // jump.
  for (let x = 80; x <= 340; x += 20) await send('touchMove', x);
  await send('touchEnd');
  // A step back would come with a delay, and there is no event to wait for when nothing happens.
  await page.waitForTimeout(500);
  await expect(page.getByRole('tablist')).toBeVisible();
});

test.describe('when lazy loading of screens fails', () => {
  // The browser and the app both log the error.
  // eslint-disable-next-line no-empty-pattern
  test.use({ errors: async ({}, use) => use([]) });

  test('a tab shows an error, and opens on a retry', async ({ page }) => {
    const screensUrl = '**/lazyScreens*';
    await seedStore(page, {
      root: 'app',
      userProperties: { calorieNorm: 2000 },
    });
    // Must be in place before the page opens, or the screens could load before they are blocked.
    await page.route(screensUrl, route => route.abort());
    await page.goto('/');
    await page.getByRole('tab', { name: 'Weight' }).click();
    await expect(page.getByRole('heading', { name: 'This screen can’t be shown' })).toBeVisible();
    await page.unroute(screensUrl);
    // The failure must stay within its tab: the home screen still works.
    await page.getByRole('tab', { name: 'Home' }).click();
    await expect(page.getByRole('button', { name: /^Today, / })).toBeVisible();
    await page.getByRole('tab', { name: 'Weight' }).click();
    // Returning to the tab isn't enough, even though the request would succeed now. The button
    // starts the new attempt.
    await page.getByRole('button', { name: 'Open Again' }).click();
    await expect(page.getByRole('button', { name: 'Log Weight', exact: true })).toBeVisible();
  });
});

test.describe('in a narrow window on a wide screen', () => {
  // The viewport keeps its configured width of 390, so only the screen is wide. This is what puts
  // the app into a frame in the tests below.
  test.use({ screen: { width: 1280, height: 900 } });

  test('the app keeps the width of a phone when the window is resized', async ({ page }) => {
    await page.goto('/');
    const app = page.frameLocator('iframe');
    await expect(app.getByRole('button').first()).toBeVisible();
    await page.setViewportSize({ width: 1000, height: 800 });
    // Polled because the layout follows the resize with a delay. The app must stop at 430 instead
    // of filling the 1,000 pixels.
    await expect
      .poll(() => app.locator('#root').evaluate(root => root.getBoundingClientRect().width))
      .toBe(430);
  });

  test('the app’s frame can load its own blobs, as Firefox does to download them', async ({
    page,
  }) => {
    await page.goto('/');
    const app = page.frameLocator('iframe');
    await expect(app.getByRole('button').first()).toBeVisible();
    // Runs in the app's frame, so the blob URL belongs to the app's origin and the new frame is
    // nested in the app's own.
    await app.locator('body').evaluate(body => {
      const frame = document.createElement('iframe');
      frame.src = URL.createObjectURL(new Blob(['picture'], { type: 'text/plain' }));
      body.append(frame);
    });
    await expect(app.frameLocator('iframe').getByText('picture')).toBeAttached();
  });

  test('the window of Google’s sign-in passes its result to the app', async ({ page }) => {
    await page.goto('/');
    const app = page.frameLocator('iframe');
    await expect(app.getByRole('button').first()).toBeVisible();
    // The new window shares this storage, so both entries have to be written before it opens. The
    // `state` in its address equals the stored handle, which links it to this sign-in. The
    // listener copies the received address to an attribute, where the test can read it from
    // outside.
    await app.locator('body').evaluate(body => {
      // `expo-web-browser` stores these before it opens the window.
      localStorage.setItem('ExpoWebBrowserRedirectHandle', 'handle');
      localStorage.setItem('ExpoWebBrowser_RedirectUrl_handle', `${location.host}/`);
      addEventListener('message', ({ data }) => body.setAttribute('title', String(data.url)));
      open('/#error=access_denied&state=handle');
    });
    await expect(app.locator('body')).toHaveAttribute('title', /#error=access_denied/);
  });

  test('the mouse wheel also scrolls the app from outside its frame', async ({ page }) => {
    await page.setViewportSize({ width: 1000, height: 600 });
    await page.goto('/');
    const app = page.frameLocator('iframe');
    await expect(app.getByRole('button').first()).toBeVisible();
    // The first entry of `frames` is the page itself, the second is the app's frame, whose globals
    // are needed here.
    await page.frames()[1]!.evaluate(() => {
      // Otherwise a sheet opens on the home screen after a moment.
      const payload = { bigLogButtonModalWasShown: true };
      globalThis.__dovu?.dispatch?.({ type: 'userProperties/update', payload });
      globalThis.__dovu?.dispatch?.({ type: 'root/update', payload: 'app' });
    });
    const profile = app.getByRole('button', { name: 'Profile' });
    // Waits until the launch screen is gone.
    await profile.click({ trial: true });
    // This point lies beside the app's frame, so the wheel event goes to the outer page, which has
    // to pass it on.
    await page.mouse.move(60, 300);
    await page.mouse.wheel(0, 200);
    await expect(profile).not.toBeInViewport();
  });
});
