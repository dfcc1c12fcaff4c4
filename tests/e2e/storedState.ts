import { type Page } from '@playwright/test';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { CURRENT_VERSION } from '@/app/state/migrations/migrations';
import { sortIds } from '@/app/state/persistence/patches';
import { readLines, serializeStore } from '@/app/state/persistence/serialization';

declare global {
  var archive: Blob[] | undefined;
}

/**
 * Writes slices to the browser's persisted store. Call it before the page opens the app; omitted
 * slices have their initial state.
 */
export async function seedStore(
  page: Page,
  { userProperties, ...slices }: Record<string, unknown>,
) {
  // An empty page of the same origin can write to the database before the app runs.
  await page.route('**/seed-store', route =>
    route.fulfill({ contentType: 'text/html', body: '<title>Seed</title>' }),
  );
  await page.goto('/seed-store');
  const { archive, lines } = await serializeStore({
    version: CURRENT_VERSION,
    ...slices,
    userProperties: {
      // Without a goal, the app would ask for it.
      calorieNorm: 1500,
      // The prompt to log a first meal would open over the test.
      bigLogButtonModalWasShown: true,
      ...(userProperties as object),
    },
  });
  // Years of data exceed the size limit of a single call.
  for (const chunk of joinIntoChunks(archive))
    await page.evaluate(text => void (globalThis.archive ??= []).push(new Blob([text])), chunk);
  await page.evaluate(
    text =>
      new Promise<void>((resolve, reject) => {
        const request = indexedDB.open('persistStore', 1);
        // Creates the same object store as `platform/storage/storage.web.ts`.
        request.onupgradeneeded = () => {
          request.result.createObjectStore('persist-trivelon', { autoIncrement: true });
        };
        request.onerror = () => reject(request.error);
        request.onsuccess = () => {
          const database = request.result;
          const transaction = database.transaction('persist-trivelon', 'readwrite');
          const records = transaction.objectStore('persist-trivelon');
          records.clear();
          if (globalThis.archive) records.add(new Blob(globalThis.archive));
          records.add(text);
          transaction.onabort = () => reject(transaction.error);
          transaction.oncomplete = () => {
            database.close();
            resolve();
          };
        };
      }),
    lines.join(''),
  );
}

function* joinIntoChunks(texts: Iterable<string>) {
  let chunk = '';
  for (const text of texts) {
    chunk += text;
    if (chunk.length < 4_000_000) continue;
    yield chunk;
    chunk = '';
  }
  if (chunk) yield chunk;
}

export async function readStore(page: Page) {
  const chunks = await page.evaluate(
    () =>
      new Promise<string[]>((resolve, reject) => {
        const request = indexedDB.open('persistStore', 1);
        request.onerror = () => reject(request.error);
        request.onsuccess = () => {
          const database = request.result;
          const records = database.transaction('persist-trivelon').objectStore('persist-trivelon');
          const all: IDBRequest<(string | Blob)[]> = records.getAll();
          all.onerror = () => reject(all.error);
          all.onsuccess = () => {
            database.close();
            resolve(Promise.all(all.result.map(entry => new Response(entry).text())));
          };
        };
      }),
  );
  const { slices } = readLines(chunks.join(''));
  sortIds(slices);
  return slices;
}

export async function readMeals(page: Page) {
  const diary = (await readStore(page)).mealsDiary as MealsDiaryState | undefined;
  return Object.values(diary?.entities ?? {}).flatMap(day => day.meals);
}
