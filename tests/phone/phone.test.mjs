/*
 * Plays through whole user journeys on the simulated phone, from a prepared disk to what the
 * screens show. Each test starts a phone, polls its texts or scheduled reminders until the app has
 * caught up, and presses or types by visible label. Restarts are simulated by stopping one phone
 * and starting another with the same disk, which is all that they share. Tests end by checking
 * that no phone has logged warnings or errors, which needs the build in `dist`.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { serve } from '../../scripts/lib/server.mjs';
import { createDiaryHistory } from '../diaryHistory';
import { createOnboardedDisk } from './createOnboardedDisk.mjs';
import { startPhone } from './phone.mjs';

let server;
// Requests of the app to its own paths go to this server, which all tests share.
beforeAll(async () => (server = await serve({ folder: 'dist' })));
afterAll(() => server.close());

/** Requests to remote services stay pending. */
const fetchFromBackEnd = (address, options) =>
  address.startsWith('/') ? fetch(server.address + address, options) : new Promise(() => {});

/**
 * Without a disk the phone starts empty. The `native` argument replaces single native responses
 * for one test.
 */
const start = (platform, disk, launchUrl, native) =>
  startPhone({ platform, disk, launchUrl, native, fetch: fetchFromBackEnd });
/**
 * Returns undefined while the text isn't on the screen.
 */
const getCaloriesLeft = phone => phone.texts().find(text => text.startsWith('Left: '));

test.each([
  ['android', ['Got It', 'Take photo']],
  // On iOS, users choose how to log their first meal.
  ['ios', ['Take a picture', 'Got It', 'Take photo']],
])(
  'on %s, a photographed meal survives a restart, and a pressed reminder opens its screen',
  async (platform, buttons) => {
    const phone = start(platform, await createOnboardedDisk());
    for (const name of ['Add Meal', ...buttons, 'Log Food', 'Continue']) {
      // The camera must not be accessible while a bottom sheet covers it.
      if (name === 'Got It') {
        await expect.poll(phone.accessibleTexts, { timeout: 30_000 }).toContain(name);
        expect(phone.accessibleTexts()).not.toContain('Take photo');
      }
      // Pressing fails until the button exists, so this retries until the previous step has led to
      // the next screen.
      await vi.waitFor(() => phone.press(name), { timeout: 30_000, interval: 500 });
      if (name === 'Got It') {
        await expect.poll(phone.texts, { timeout: 30_000 }).not.toContain(name);
        expect(phone.accessibleTexts()).toContain('Take photo');
      }
    }
    await expect.poll(phone.texts, { timeout: 30_000 }).toContain('1 day streak');
    // Reminders are scheduled in the background after the screen has appeared, hence the separate
    // wait.
    await expect.poll(() => phone.scheduled.size, { timeout: 30_000 }).toBeGreaterThan(20);
    await expect.poll(() => phone.announcements.at(-1)).toBe(getCaloriesLeft(phone));
    // Stopped before the next start, so that timers of the old phone don't change the disk they
    // share.
    phone.stop();

    const restarted = start(platform, phone.disk);
    await expect.poll(restarted.texts, { timeout: 30_000 }).toContain('1 day streak');
    // The views of the stopped phone can still be read, which gives the value to compare with.
    expect(getCaloriesLeft(restarted)).toBe(getCaloriesLeft(phone));
    await expect.poll(() => restarted.scheduled.size).toBeGreaterThan(20);
    // Keeps the reminder's other data and changes its link to a screen that is easy to recognise.
    restarted.pressReminder({ deeplinkUrl: 'trivelon://meal-input-entry/manual' });
    await expect.poll(restarted.texts).toContain('Amount eaten');
    restarted.stop();
    expect([...phone.errors, ...restarted.errors]).toEqual([]);
  },
);

test('an unsaved meal survives a restart, and its draft is deleted once it is saved', async () => {
  const disk = await createOnboardedDisk();
  const phone = start('android', disk, 'trivelon://meal-input-entry/manual');
  const values = { 'Enter what you ate': 'Soup', 'Amount eaten': '130', Calories: '50' };
  // Goes through six fields in this order, retrying each one until it is on the screen and can
  // take text.
  for (const [field, text] of Object.entries({ ...values, Carbs: '1', Protein: '1', Fat: '1' })) {
    await vi.waitFor(() => phone.type(field, text), { timeout: 30_000 });
  }
  // Checked before each press, so that 'Continue' isn't pressed again once the result is there.
  const isResultShown = () => phone.texts().includes('Amount 130 g');
  // The button is disabled until the last value has arrived.
  await expect
    .poll(() => isResultShown() || phone.press('Continue'), { timeout: 30_000 })
    .toBe(true);
  phone.stop();

  // Starts without the link this time, so the result can only come from the draft on the disk.
  const restarted = start('android', disk);
  await expect.poll(restarted.texts, { timeout: 30_000 }).toContain('Amount 130 g');
  restarted.press('Save');
  // Waits for the file to go before stopping, as the third start below must not find it.
  await expect.poll(() => disk.has('file:///data/files/nextStart')).toBe(false);
  restarted.stop();

  const later = start('android', disk);
  // Scheduled reminders show that the start is complete. Without this wait, the check for the
  // missing draft could pass on a screen that is still loading.
  await expect.poll(() => later.scheduled.size, { timeout: 30_000 }).toBeGreaterThan(20);
  expect(later.texts()).toContain('1 day streak');
  expect(later.texts()).not.toContain('Amount 130 g');
  later.stop();
  expect([...phone.errors, ...restarted.errors, ...later.errors]).toEqual([]);
});

test('starting over deletes all pictures, also the last shared one', async () => {
  const disk = await createOnboardedDisk(createDiaryHistory(1));
  // Looks at the disk itself, so pictures count wherever the app has put them.
  const findPictures = () => [...disk.keys()].filter(uri => /\.(jpg|png)$/.test(uri));
  disk.set('file:///data/files/meal/1772444400000.jpg', Buffer.from('a photo'));
  // Taking a picture of a view has no default response that writes a file, so this one puts it
  // into the cache as the real module would.
  const phone = start('android', disk, null, {
    async 'RNViewShot.captureRef'() {
      const uri = 'file:///data/cache/captured.png';
      disk.set(uri, Buffer.from('a picture'));
      return uri;
    },
  });
  const waitOptions = { timeout: 30_000, interval: 500 };
  const press = name => vi.waitFor(() => phone.press(name), waitOptions);
  await press('1 day streak');
  await press('Share');
  // The next button has the same label as the one just pressed, so the sheet has to be visible
  // first.
  await expect.poll(phone.visibleTexts, waitOptions).toContain('Save Image');
  await press('Share');
  // The meal photo from above and the picture captured for sharing.
  await expect.poll(findPictures, waitOptions).toHaveLength(2);

  // Two steps back lead from the share sheet to the screen with the 'Profile' button.
  phone.goBack();
  phone.goBack();
  await press('Profile');
  await press('Begin Again');
  // Native dialogs aren't among the app's views, so `press` can't reach this button.
  await vi.waitFor(() => phone.pressDialogButton('Start Fresh'), waitOptions);
  await expect.poll(findPictures, waitOptions).toEqual([]);
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('opens years of data', async () => {
  const phone = start('android', await createOnboardedDisk(createDiaryHistory()));
  // The default history covers five years of 365 days, with no gap in the streak.
  await expect.poll(phone.texts, { timeout: 30_000 }).toContain('1825 days streak');
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('reloads in a new time zone, but not while the user is typing, and opens each link once', async () => {
  const link = 'trivelon://meal-input-entry/manual';
  const disk = await createOnboardedDisk();
  const launched = start('android', disk, link);
  await expect.poll(launched.texts, { timeout: 30_000 }).toContain('Amount eaten');
  launched.changeTimeZone('Asia/Tokyo');
  // The meal form is still open here, and a reload would discard what the user has typed. Closing
  // it below allows the reload.
  expect(launched.getReloadCount()).toBe(0);
  launched.press('Close');
  await expect.poll(launched.getReloadCount).toBe(1);
  launched.stop();

  // Passes the same link again, because a reloaded app still gets the link it was launched with.
  // That it was already opened has to be remembered on the disk.
  const restarted = start('android', disk, link);
  // A link would have been opened by now.
  await expect.poll(() => restarted.scheduled.size, { timeout: 30_000 }).toBeGreaterThan(20);
  expect(restarted.texts()).not.toContain('Amount eaten');
  restarted.stop();
  expect([...launched.errors, ...restarted.errors]).toEqual([]);
});

test('the toasts of the developer password sheet show above it', async () => {
  const phone = start('ios', await createOnboardedDisk());
  // The order and the counts both matter, and an object with such keys keeps its order. Ten
  // presses in total open the password sheet.
  const taps = { Account: 4, 'App Settings': 2, 'Health Data': 4 };
  await vi.waitFor(() => phone.press('Profile'), { timeout: 30_000 });
  await expect.poll(phone.texts, { timeout: 30_000 }).toContain('Account');
  for (const [title, count] of Object.entries(taps)) {
    for (let tap = 0; tap < count; tap++) phone.press(title);
  }
  await vi.waitFor(() => phone.type('Enter password', 'wrong'), { timeout: 30_000 });
  // The button is disabled until the typed text has arrived.
  const submit = () => {
    phone.press('Submit');
    return phone.visibleTexts();
  };
  // Uses `visibleTexts`, since the toast has to be seen above the sheet and not just exist.
  await expect.poll(submit, { timeout: 30_000 }).toContain('Incorrect password');
  phone.stop();
  expect(phone.errors).toEqual([]);
});

test('Health Connect is offered only where it can be installed', async () => {
  const connectButton = 'Connect to Health Connect';
  // The default responses describe a phone where the provider is missing but can be installed, so
  // the button has to appear.
  const currentPhone = start('android', await createOnboardedDisk());
  await expect.poll(currentPhone.texts, { timeout: 30_000 }).toContain(connectButton);
  currentPhone.stop();

  const error = Object.assign(new Error('Old Android version or work profile'), {
    code: 'SDK_VERSION_ERROR',
  });
  // Status 1 means that Health Connect isn't supported at all, and installing it wouldn't help.
  const oldPhone = start('android', await createOnboardedDisk(), null, {
    'HealthConnect.getSdkStatus': async () => 1,
    'HealthConnect.initialize': () => Promise.reject(error),
  });
  // The steps have to be on the screen before the missing button means anything.
  const hasSteps = () => oldPhone.texts().some(text => text.startsWith('Steps'));
  await expect.poll(hasSteps, { timeout: 30_000 }).toBe(true);
  expect(oldPhone.texts()).not.toContain(connectButton);
  oldPhone.stop();
  expect([...currentPhone.errors, ...oldPhone.errors]).toEqual([]);
});
