/*
 * Drives the camera screen with a fake camera that plays the video of a barcode, and checks taking
 * a photo, choosing one from the library, scanning, and entering a meal without permission.
 * Recognitions are counted by the events that the app records in the page, stored photos directly
 * in IndexedDB. The barcode is in view all the time, so tests about photos switch to the card
 * layout, and tests about scanning keep the default one.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { createBarcodeVideo } from './barcodeVideo';
import { updateUserProperties, enableCardLayout } from './mealEntry';
import { dispatch, getRoute, openApp, openScreen } from './appDriver';
import { readMeals } from './storedState';

const OATS = '2000000000015';

// The video is written while this module loads, so it exists before the browser starts with its
// path.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: [
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${createBarcodeVideo(OATS)}`,
    ],
  },
});

async function openCamera(page: Page) {
  // Marks the introductory sheet as seen. The test that needs this sheet opens the screen directly
  // instead of calling this function.
  await updateUserProperties(page, { goodPhotoModalWasShown: true });
  await openScreen(page, 'trivelon.mealInputEntry');
}

/** In the card layout, the photo mode doesn't scan barcodes. */
async function openCameraWithoutScanner(page: Page) {
  await openApp(page);
  await enableCardLayout(page);
  await openCamera(page);
}

/**
 * Gives undefined instead of 0 if the page has no list of events, so that a comparison with a
 * number fails rather than passing by accident.
 */
const countRecognitions = (page: Page) =>
  page.evaluate(
    () =>
      globalThis.__dovu?.events?.filter(({ name }) => name === '[Meal] Added Photo For Analyze')
        .length,
  );

/** As in Safari's private windows. */
function rejectBlobs() {
  // The original method is kept, and called with the store as `this`. Only a value that is itself
  // a Blob is rejected, not an object that contains one.
  const { put } = IDBObjectStore.prototype;
  IDBObjectStore.prototype.put = function (value: unknown, key) {
    if (value instanceof Blob) throw new DOMException('Blobs can’t be stored', 'UnknownError');
    return put.call(this, value, key);
  };
}

const countPhotos = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>(resolve => {
        const request = indexedDB.open('photos');
        request.onsuccess = () => {
          const count = request.result.transaction('files').objectStore('files').count();
          count.onsuccess = () => resolve(count.result);
          // Closing waits for running transactions, so the count requested above still arrives.
          request.result.close();
        };
      }),
  );

/** Stores the photos like earlier app versions. */
const convertPhotosToBlobs = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(resolve => {
        const request = indexedDB.open('photos');
        request.onsuccess = () => {
          const transaction = request.result.transaction('files', 'readwrite');
          const cursorRequest = transaction.objectStore('files').openCursor();
          cursorRequest.onsuccess = () => {
            const cursor = cursorRequest.result;
            // Replaces the value under its existing key. This works even in a page with
            // `rejectBlobs`, which patches `put` of the store but not `update` of the cursor.
            cursor?.update(new Blob([cursor.value]));
            // Has to follow `update`, which throws once the cursor is moving on. After the last
            // entry the cursor is null, and the loop ends.
            cursor?.continue();
          };
          // Resolves when the transaction is complete, not after the last request, so that a
          // reload right afterwards finds the converted photos.
          transaction.oncomplete = () => resolve(request.result.close());
        };
      }),
  );

test.describe('with camera permission', () => {
  test.use({ permissions: ['camera'] });

  test('recognises a photo once, shows it after a reload, and deletes it with its meal', async ({
    page,
  }) => {
    // Registered before the app opens, and run again on each reload, so the photo has to be stored
    // in another form than a Blob from the start.
    await page.addInitScript(rejectBlobs);
    await openCameraWithoutScanner(page);
    // The second click must not start a second recognition, which the count below verifies.
    await page.getByRole('button', { name: 'Take photo' }).dblclick();
    await page.getByRole('button', { name: 'Log Food' }).click();
    await expect(page.getByRole('tablist')).toBeVisible();
    await expect.poll(() => readMeals(page)).toHaveLength(1);
    expect(await countRecognitions(page)).toBe(1);

    await page.reload();
    const [meal] = await readMeals(page);
    const row = page.getByRole('button', { name: meal!.name }).first();
    await expect(row.locator('img[src^="blob:"]')).toBeVisible();
    // After this, the same row has to show its photo from the older format too.
    await convertPhotosToBlobs(page);
    await page.reload();
    await expect(row.locator('img[src^="blob:"]')).toBeVisible();

    // The photo and its thumbnail
    expect(await countPhotos(page)).toBe(2);
    const date = meal!.datetime.slice(0, 10);
    await dispatch(page, 'mealsDiary/removeMeal', { date, mealId: meal!.id });
    // The photos are deleted some time after the meal, so the count is polled.
    await expect.poll(() => countPhotos(page)).toBe(0);
  });

  test('recognises a photo from the library, after a file that isn’t an image was rejected', async ({
    page,
  }) => {
    await openCameraWithoutScanner(page);
    // A screenshot of the page serves as a valid JPEG.
    const photo = await page.screenshot({ type: 'jpeg' });
    const openGallery = async () => {
      // Waiting starts before the click, because the event could otherwise be missed. The promise
      // is therefore not awaited here.
      const chooser = page.waitForEvent('filechooser');
      await page.getByRole('button', { name: 'Gallery' }).click();
      return chooser;
    };
    const file = { name: 'photo.jpg', mimeType: 'image/jpeg', buffer: photo };
    // Name and type are those of a real photo, so only the content can reveal that this isn’t an
    // image.
    await (await openGallery()).setFiles({ ...file, buffer: Buffer.from('not an image') });
    await expect(page.getByText('This photo can’t be opened')).toBeVisible();
    await page.getByRole('button', { name: 'Ok' }).click();
    await (await openGallery()).setFiles(file);
    await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();
    // The rejected file must not count as a recognition.
    expect(await countRecognitions(page)).toBe(1);
  });

  test('ignores a photo that arrives after the user has left', async ({ page }) => {
    await openApp(page);
    await enableCardLayout(page);
    // Puts a known screen below the camera. If the double click on Close went back twice, the
    // route would no longer be the settings.
    await openScreen(page, 'trivelon.settings');
    await openCamera(page);
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Gallery' }).click();
    // The file chooser is kept until the camera screen has gone, and only then receives its file.
    const fileChooser = await chooser;
    await page.getByRole('button', { name: 'Close' }).dblclick();
    await expect.poll(() => getRoute(page)).toBe('trivelon.settings');

    const photo = await page.screenshot({ type: 'jpeg' });
    await fileChooser.setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer: photo });
    // That nothing happens can’t be polled, so the app gets some time to react wrongly.
    await page.waitForTimeout(500);
    expect(await getRoute(page)).toBe('trivelon.settings');
  });

  test('doesn’t scan barcodes behind a bottom sheet, or the same one again right after a failure', async ({
    page,
    server,
    errors,
  }) => {
    /** Waits long enough for the barcode to be detected. */
    const waitForDetection = () =>
      page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 1.5);
    // Lets the recognition that follows the scan fail, so that the camera can be opened again with
    // the same barcode in view.
    await server.mockRecognition({ answer: 'status500' });
    await openApp(page);
    await openScreen(page, 'trivelon.mealInputEntry');
    await expect(page.getByText('Before Moving')).toBeVisible();
    // The barcode is in view here, but the sheet is still open.
    await waitForDetection();
    await page.getByRole('button', { name: 'Got It' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await page.getByRole('button', { name: 'Change Photo' }).click();
    await waitForDetection();
    // One recognition in total, from the scan after the sheet was closed. The barcode that is
    // still in view after the failure must not add a second one.
    expect(await countRecognitions(page)).toBe(1);
    // Chromium logs failed requests.
    errors.length = 0;
    await server.mockRecognition();
  });

  test('a barcode opens the meal of its product', async ({ page }) => {
    await openApp(page);
    await openCamera(page);
    // No button is pressed: the barcode in the video is enough to open the meal.
    await expect(page.getByText('Rolled Oats').first()).toBeVisible();
    // A scanned barcode is counted by the same event as a photo.
    expect(await countRecognitions(page)).toBe(1);
  });
});

// Placed outside the group above, so the camera permission isn’t granted.
test('without camera permission, other ways to enter a meal remain available', async ({ page }) => {
  await openApp(page);
  await openCamera(page);
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Camera Access Disabled')).toBeVisible();
  await page.getByText('Manual').click();
  await expect(page.getByText('Camera Access Disabled')).toBeHidden();
  // Manual input replaces the notice within the same screen, so the route stays the same.
  expect(await getRoute(page)).toBe('trivelon.mealInputEntry');
});
