import { safeLocalStorage } from './safeLocalStorage';

export const promisifyRequest = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = event => {
      // Otherwise, the error would also abort the transaction.
      event.preventDefault();
      reject(request.error);
    };
  });

export const waitForTransaction = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    // If the disk is full, only the transaction reports an error, not the request.
    transaction.onabort = () => reject(transaction.error);
  });

/**
 * If the default databases couldn't be opened, test builds until 26 December 2026 let users start in
 * a bucket.
 */
export async function getDatabases(): Promise<IDBFactory> {
  if (safeLocalStorage.getItem('anew') === null) return indexedDB;
  // @ts-expect-error Only some browsers have this API.
  return (await navigator.storageBuckets.open('anew')).indexedDB;
}
