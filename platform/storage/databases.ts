import { safeLocalStorage } from './safeLocalStorage';

/** Where a browser keeps databases apart from its usual ones. Not every browser has any. */
interface Buckets {
  open(name: string): Promise<{ indexedDB: IDBFactory }>;
}

const getBuckets = () =>
  (globalThis.navigator as { storageBuckets?: Buckets } | undefined)?.storageBuckets;

const BUCKET = 'anew';

export const promisifyRequest = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

export const transactionDone = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    // A full disk ends here, and not in the request's own error.
    transaction.onabort = () => reject(transaction.error);
  });

/**
 * A browser's databases. All of them can break for good at once, and can't even be deleted then: the
 * app goes on with others.
 */
export const databases = {
  canUseFallback: () => Boolean(getBuckets()) && !databases.isUsingFallback(),
  switchToFallback: () => safeLocalStorage.setItem(BUCKET, 'started'),
  /** Whether the usual ones have been left. */
  isUsingFallback: () => safeLocalStorage.getItem(BUCKET) !== null,
  async get(): Promise<IDBFactory> {
    const buckets = databases.isUsingFallback() ? getBuckets() : undefined;
    return buckets ? (await buckets.open(BUCKET)).indexedDB : indexedDB;
  },
};
