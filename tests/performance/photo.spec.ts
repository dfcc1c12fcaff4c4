import { writeFileSync } from 'node:fs';
import { type Page } from '@playwright/test';
import { expect, test } from '../e2e/fixtures';
import { openEntry, pressAddMeal } from '../e2e/mealEntry';
import { measureReference } from './reference';

const ROUNDS = 3;

/** As a multiple of the reference workload. */
const LIMIT = 50;

test.use({ permissions: ['camera'] });

/** A photo with the size and noise of a phone's camera. */
async function makePhoto(page: Page, path: string) {
  const text = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(4000, 3000);
    const context = canvas.getContext('2d')!;
    for (let spot = 0; spot < 20_000; spot++) {
      context.fillStyle = `hsl(${(spot * 37) % 360} 60% 50%)`;
      context.fillRect((spot * 7919) % 4000, (spot * 104_729) % 3000, 60, 60);
    }
    const bytes = new Uint8Array(
      await (await canvas.convertToBlob({ type: 'image/jpeg' })).arrayBuffer(),
    );
    return Array.from(bytes, byte => String.fromCharCode(byte)).join('');
  });
  writeFileSync(path, text, 'latin1');
}

/** Records when the last file, the thumbnail, has been written. */
function watchStorage() {
  const write = IDBObjectStore.prototype.put;
  IDBObjectStore.prototype.put = function put(file: unknown, path?: IDBValidKey) {
    if (String(path).endsWith('_thumb.jpg')) {
      this.transaction.addEventListener('complete', () => {
        document.documentElement.dataset.stored = String(Date.now());
      });
    }
    return write.call(this, file, path);
  };
}

test('stores a photo of 12 megapixels and its thumbnail quickly', async ({ page }, testInfo) => {
  await page.addInitScript(watchStorage);
  await openEntry(page);
  const photo = testInfo.outputPath('photo.jpg');
  await makePhoto(page, photo);
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Gallery' }).click();
    const library = await chooser;
    const start = Date.now();
    await library.setFiles(photo);
    const stored = await page.waitForFunction(() => document.documentElement.dataset.stored);
    times.push(Number(await stored.jsonValue()) - start);
    await page.goto('/');
    // The draft of the meal is restored.
    await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('button', { name: 'Discard' }).click();
    await pressAddMeal(page);
  }
  console.log(`Storing a photo of 12 megapixels: ${Math.min(...times)} ms`);
  expect(Math.min(...times)).toBeLessThan(LIMIT * (await measureReference(page)));
});
