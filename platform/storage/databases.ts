import { safeLocalStorage } from './safeLocalStorage';

/** The Storage Buckets API, which only some browsers support. */
interface Buckets {
  open(name: string): Promise<{ indexedDB: IDBFactory }>;
}

const getBuckets = () =>
  (globalThis.navigator as { storageBuckets?: Buckets } | undefined)?.storageBuckets;

const BUCKET_NAME = 'anew';

export const promisifyRequest = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

export const transactionDone = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    // If the disk is full, only the transaction reports an error, not the request.
    transaction.onabort = () => reject(transaction.error);
  });

/**
 * Provides the IndexedDB factory. If the default one is permanently corrupted, the app switches to
 * a separate storage bucket.
 */
export const databases = {
  canUseFallback: () => Boolean(getBuckets()) && !databases.isUsingFallback(),
  switchToFallback: () => safeLocalStorage.setItem(BUCKET_NAME, 'started'),
  isUsingFallback: () => safeLocalStorage.getItem(BUCKET_NAME) !== null,
  async get(): Promise<IDBFactory> {
    const buckets = databases.isUsingFallback() ? getBuckets() : undefined;
    return buckets ? (await buckets.open(BUCKET_NAME)).indexedDB : indexedDB;
  },
};
