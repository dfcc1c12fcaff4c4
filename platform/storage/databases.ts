import { safeLocalStorage } from './safeLocalStorage';

/** The Storage Buckets API, which only some browsers support. */
interface StorageBucketManager {
  open(name: string): Promise<{ indexedDB: IDBFactory }>;
}

const getStorageBuckets = () =>
  (globalThis.navigator as { storageBuckets?: StorageBucketManager } | undefined)?.storageBuckets;

/** Can't change, since it identifies stored data. */
const BUCKET_NAME = 'anew';

export const promisifyRequest = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

export const waitForTransaction = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    // If the disk is full, only the transaction reports an error, not the request.
    transaction.onabort = () => reject(transaction.error);
  });

/** If the default databases are permanently corrupted, the app uses a storage bucket. */
export const databases = {
  canUseFallback: () => Boolean(getStorageBuckets()) && !databases.isUsingFallback(),
  switchToFallback: () => safeLocalStorage.setItem(BUCKET_NAME, 'started'),
  isUsingFallback: () => safeLocalStorage.getItem(BUCKET_NAME) !== null,
  async get(): Promise<IDBFactory> {
    const buckets = databases.isUsingFallback() ? getStorageBuckets() : undefined;
    return buckets ? (await buckets.open(BUCKET_NAME)).indexedDB : indexedDB;
  },
};
