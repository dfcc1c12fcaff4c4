import { promisifyRequest, databases, transactionDone } from '@/platform/storage/databases';

export const PHOTO_DATABASE = 'photos';

const FILES = 'files';

let database: Promise<IDBDatabase> | undefined;

async function open() {
  const request = (await databases.get()).open(PHOTO_DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(FILES);
  const opened = await promisifyRequest(request);
  const forget = () => (database = undefined);
  opened.onclose = forget;
  // To delete the database, all tabs have to close their connections.
  opened.onversionchange = () => {
    opened.close();
    forget();
  };
  return opened;
}

async function begin(mode: IDBTransactionMode) {
  database ??= open();
  try {
    return (await database).transaction(FILES, mode);
  } catch (error) {
    database = undefined;
    throw error;
  }
}

async function change(act: (files: IDBObjectStore) => void) {
  const transaction = await begin('readwrite');
  act(transaction.objectStore(FILES));
  await transactionDone(transaction);
}

/** Photos in IndexedDB, by path. */
export const photoDatabase = {
  async read(path: string): Promise<Blob | undefined> {
    return promisifyRequest((await begin('readonly')).objectStore(FILES).get(path));
  },
  async has(path: string): Promise<boolean> {
    return (await promisifyRequest((await begin('readonly')).objectStore(FILES).count(path))) > 0;
  },
  /** Returns the paths with this prefix. */
  async list(start: string): Promise<string[]> {
    const range = IDBKeyRange.bound(start, `${start}\uffff`);
    const keys = await promisifyRequest(
      (await begin('readonly')).objectStore(FILES).getAllKeys(range),
    );
    return keys as string[];
  },
  write: (path: string, photo: Blob): Promise<void> => change(files => files.put(photo, path)),
  remove: (path: string): Promise<void> => change(files => files.delete(path)),
};
