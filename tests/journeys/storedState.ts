import { type Page } from '@playwright/test';
import { migrations } from '@/app/state/migrations/migrations';
import { createReader, storeText } from '@/app/state/storeFile/text';

const VERSION = Math.max(...Object.keys(migrations).map(Number));

/**
 * Gives the app a past: puts slices where the browser keeps the store. Call it before the page opens
 * the app; slices that aren't given start as on a first launch.
 *
 *     await seedStore(page, createFiveYears());
 *     await page.goto('/');
 */
export async function seedStore(page: Page, slices: Record<string, unknown>) {
  // An empty page of the app's own address may write into its database, with no app running yet.
  await page.route('**/seed-store', route =>
    route.fulfill({ contentType: 'text/html', body: '<title>Seed</title>' }),
  );
  await page.goto('/seed-store');
  await page.evaluate(
    pieces =>
      new Promise<void>((resolve, reject) => {
        const request = indexedDB.open('persistStore', 1);
        request.onupgradeneeded = () => {
          request.result.createObjectStore('persist-trivelon', { autoIncrement: true });
          request.result.createObjectStore('damaged');
        };
        request.onerror = () => reject(request.error);
        request.onsuccess = () => {
          const database = request.result;
          const transaction = database.transaction('persist-trivelon', 'readwrite');
          const records = transaction.objectStore('persist-trivelon');
          records.clear();
          records.add(new Blob(pieces));
          transaction.onabort = () => reject(transaction.error);
          transaction.oncomplete = () => {
            database.close();
            resolve();
          };
        };
      }),
    [...storeText(VERSION, slices)],
  );
}

/** The slices as the browser keeps them now. */
export async function readStore(page: Page) {
  const pieces = await page.evaluate(
    () =>
      new Promise<string[]>((resolve, reject) => {
        const request = indexedDB.open('persistStore', 1);
        request.onerror = () => reject(request.error);
        request.onsuccess = () => {
          const database = request.result;
          const records = database.transaction('persist-trivelon').objectStore('persist-trivelon');
          const all: IDBRequest<(string | Blob)[]> = records.getAll();
          all.onsuccess = () => {
            database.close();
            resolve(Promise.all(all.result.map(piece => new Response(piece).text())));
          };
        };
      }),
  );
  const { take, read } = createReader();
  pieces.forEach(take);
  return read.slices;
}
