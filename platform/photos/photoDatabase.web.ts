import { promisifyRequest, getDatabases, waitForTransaction } from '@/platform/storage/databases';

export const PHOTO_DATABASE = 'photos';

const FILES = 'files';

let database: Promise<IDBDatabase> | undefined;

async function open() {
  const request = (await getDatabases()).open(PHOTO_DATABASE, 1);
  request.onupgradeneeded = () => request.result.createObjectStore(FILES);
  const opened = await promisifyRequest(request);
  const resetDatabase = () => (database = undefined);
  opened.onclose = resetDatabase;
  // To delete the database, all tabs have to close their connections.
  opened.onversionchange = () => {
    opened.close();
    resetDatabase();
  };
  return opened;
}

async function openTransaction(mode: IDBTransactionMode) {
  database ??= open();
  try {
    return (await database).transaction(FILES, mode);
  } catch (error) {
    database = undefined;
    throw error;
  }
}

async function updateFiles(callback: (files: IDBObjectStore) => void) {
  const transaction = await openTransaction('readwrite');
  callback(transaction.objectStore(FILES));
  await waitForTransaction(transaction);
}

export const photoDatabase = {
  async read(path: string): Promise<Blob | undefined> {
    // Earlier app versions stored a `Blob`.
    const photo = await promisifyRequest<ArrayBuffer | Blob | undefined>(
      (await openTransaction('readonly')).objectStore(FILES).get(path),
    );
    return photo && new Blob([photo], { type: 'image/jpeg' });
  },
  async has(path: string): Promise<boolean> {
    return (
      (await promisifyRequest((await openTransaction('readonly')).objectStore(FILES).count(path))) >
      0
    );
  },
  async list(prefix: string): Promise<string[]> {
    const range = IDBKeyRange.bound(prefix, `${prefix}\uffff`);
    const keys = await promisifyRequest(
      (await openTransaction('readonly')).objectStore(FILES).getAllKeys(range),
    );
    return keys as string[];
  },
  async write(path: string, photo: Blob): Promise<void> {
    // Safari can't store a `Blob` in private windows.
    const data = await photo.arrayBuffer();
    await updateFiles(files => files.put(data, path));
  },
  remove: (path: string): Promise<void> => updateFiles(files => files.delete(path)),
};
