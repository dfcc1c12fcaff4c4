import { expect, test, vi } from 'vitest';
import { createOnboardedDisk } from './createOnboardedDisk.mjs';
import { startPhone } from './phone.mjs';

/** Values of Expo's `OrientationLock`. */
const [DEFAULT, PORTRAIT_UP, LANDSCAPE_LEFT, LANDSCAPE_RIGHT] = [0, 3, 6, 7];

async function openVideo(options) {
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

test('a yoga video rotates with the phone and by its button, and restores portrait when it closes', async () => {
  const phone = await openVideo();
  await expect.poll(phone.getOrientationLock).toBe(DEFAULT);
  const locks = [
    // Starts with the phone flat on a table, where it has no orientation.
    [0, 0],
    [0, 1],
    [1, 0],
    [0.7, 0.7],
    [-1, 0],
    [0, -1],
    [0, 1],
  ].map(([x, y]) => {
    phone.tilt(x, y);
    return phone.getOrientationLock();
  });
  expect(locks).toEqual([
    DEFAULT,
    DEFAULT,
    LANDSCAPE_RIGHT,
    LANDSCAPE_RIGHT,
    LANDSCAPE_LEFT,
    LANDSCAPE_LEFT,
    PORTRAIT_UP,
  ]);
  phone.press('Turn the picture');
  await expect.poll(phone.getOrientationLock).toBe(LANDSCAPE_RIGHT);
  phone.goBack();
  await expect.poll(phone.getOrientationLock).toBe(PORTRAIT_UP);
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test.each(['android', 'ios'])(
  'video controls on %s stay visible for screen readers',
  async platform => {
    const clock = { speed: 10 };
    const control = 'Turn the picture';
    const withScreenReader = await openVideo({ platform, clock, isScreenReaderEnabled: true });
    await expect.poll(withScreenReader.accessibleTexts, { timeout: 10_000 }).toContain(control);
    const withoutScreenReader = await openVideo({ platform, clock });
    const hasFaded = () =>
      withoutScreenReader.texts().includes(control) &&
      !withoutScreenReader.accessibleTexts().includes(control);
    await expect.poll(hasFaded, { timeout: 10_000 }).toBe(true);
    expect(withScreenReader.accessibleTexts()).toContain(control);
    for (const phone of [withScreenReader, withoutScreenReader]) phone.stop();
  },
);
