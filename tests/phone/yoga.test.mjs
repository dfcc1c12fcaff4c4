import { expect, test, vi } from 'vitest';
import { createOnboardedDisk } from './createOnboardedDisk.mjs';
import { startPhone } from './phone.mjs';

/** The interface's locks by their numbers. */
const [FREE, UPRIGHT, TOP_RIGHT, TOP_LEFT] = [0, 3, 6, 7];

async function openFilm(options) {
  const phone = startPhone({
    platform: 'android',
    disk: await createOnboardedDisk({
      root: 'app',
      userProperties: { isVideoFullscreenTipShowed: true, wellnessSyncScreenWasShown: true },
    }),
    fetch: () => new Promise(() => {}),
    ...options,
  });
  for (const name of [
    'Wellness',
    'See All',
    'Warm Up, Complex for warming up, 7 Min',
    'Start Training',
  ]) {
    await vi.waitFor(() => phone.press(name), { timeout: 10_000, interval: 500 });
  }
  return phone;
}

test('a yoga film turns with the phone and by its button, and leaves the app upright', async () => {
  const phone = await openFilm();
  await expect.poll(phone.getScreenLock).toBe(FREE);
  const locks = [
    // At first it lies on a table.
    [0, 0],
    [0, 1],
    [1, 0],
    [0.7, 0.7],
    [-1, 0],
    [0, -1],
    [0, 1],
  ].map(([x, y]) => {
    phone.turn(x, y);
    return phone.getScreenLock();
  });
  expect(locks).toEqual([FREE, FREE, TOP_LEFT, TOP_LEFT, TOP_RIGHT, TOP_RIGHT, UPRIGHT]);
  phone.press('Turn the picture');
  await expect.poll(phone.getScreenLock).toBe(TOP_LEFT);
  phone.goBack();
  await expect.poll(phone.getScreenLock).toBe(UPRIGHT);
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test.each(['android', 'ios'])('its controls on %s stay for who hears them', async platform => {
  const clock = { speed: 10 };
  const control = 'Turn the picture';
  const heard = await openFilm({ platform, clock, isScreenReaderEnabled: true });
  await expect.poll(heard.accessibleTexts, { timeout: 10_000 }).toContain(control);
  const seen = await openFilm({ platform, clock });
  const hasFaded = () =>
    seen.texts().includes(control) && !seen.accessibleTexts().includes(control);
  await expect.poll(hasFaded, { timeout: 10_000 }).toBe(true);
  expect(heard.accessibleTexts()).toContain(control);
  for (const phone of [heard, seen]) phone.stop();
});
