import { promisifyRequest, databases, waitForTransaction } from './databases';
import { safeLocalStorage } from './safeLocalStorage';
import {
  type AppendOnlyStorage,
  type ParsedLines,
  type TextChunks,
  type StoredLines,
  type RangeReader,
} from './types';

const BACKUP_STORE = 'damaged';
const TEXTS_PER_BLOB = 64;
const MAX_FAILURES = 3;

/** Appended lines, or an archive, which browsers can read without blocking the app. */
type RecordValue = string | Blob;

interface PreloadedStore {
  keys: number[];
  values: RecordValue[];
  parsed?: ParsedLines;
}

declare global {
  /** The persisted store, which `public/index.html` starts to read before this code is loaded. */
  var storePreload: Promise<PreloadedStore> | undefined;
}

// One character per byte, so that offsets in the text are offsets in the file.
const ENCODING = 'latin1';

const toText = async (value: RecordValue) =>
  typeof value === 'string' ? value : new TextDecoder(ENCODING).decode(await value.arrayBuffer());

/** Only a synchronous request can read a `Blob` synchronously. */
function readSync(file: Blob) {
  const url = URL.createObjectURL(file);
  try {
    const request = new XMLHttpRequest();
    request.open('GET', url, false);
    request.overrideMimeType(`text/plain; charset=${ENCODING}`);
    request.send();
    return request.responseText;
  } finally {
    URL.revokeObjectURL(url);
  }
}

const createRangeReader = (file: Blob): RangeReader => ({
  length: file.size,
  read: (from, to) => toText(file.slice(from, to)),
  readSync: (from, to) => readSync(file.slice(from, to)),
});

/** Also resolves if the file has been truncated, unlike `Blob.arrayBuffer()`. */
async function readTruncated(file: Blob) {
  const url = URL.createObjectURL(file);
  try {
    return new TextDecoder(ENCODING).decode(await (await fetch(url)).arrayBuffer());
  } finally {
    URL.revokeObjectURL(url);
  }
}

/** Lines that follow an archive start like this. */
const followsArchive = (value: RecordValue | undefined) =>
  typeof value === 'string' && value.startsWith(',{');

/** Whether the first record is an archive. Older versions stored all lines in such a `Blob`. */
const hasArchive = ([file, lines]: RecordValue[]) =>
  typeof file === 'object' && followsArchive(lines);

/** Browsers store a `Blob` outside of memory, so that a long text is never in memory at once. */
async function toBlob(texts: TextChunks) {
  const parts: Blob[] = [];
  let batch: string[] = [];
  for await (const text of texts) {
    if (batch.push(text) < TEXTS_PER_BLOB) continue;
    parts.push(new Blob(batch));
    batch = [];
  }
  return new Blob([...parts, ...batch]);
}

/** Returns the preloaded store once. It is always read from the default database. */
async function consumePreloadedStore(folder: string) {
  if (folder !== 'persistStore') return undefined;
  const preload = globalThis.storePreload;
  globalThis.storePreload = undefined;
  return preload?.catch(() => undefined);
}

/** Keeps the transaction open if the request fails. */
function getWithoutAbort<T>(request: IDBRequest<T>) {
  request.addEventListener('error', event => event.preventDefault());
  return promisifyRequest(request);
}

const getErrorName = (error: unknown) => (error instanceof DOMException ? error.name : '');

const isLostFileError = (error: unknown) => /^Not(Found|Readable)Error$/.test(getErrorName(error));

const isFile = (value: RecordValue | undefined): value is Blob => typeof value === 'object';

const LOST_FILE: RangeReader = {
  length: 0,
  read: async () => '',
  readSync: () => '',
  isDamaged: true,
};

const isFileMissing = (file: Blob) =>
  toText(file.slice(0, 1)).then(
    () => false,
    error => getErrorName(error) === 'NotFoundError',
  );

/** Determines how much of the file is still readable. */
async function inspectFile(file: Blob): Promise<RangeReader> {
  if (await readTruncated(file.slice(-1)).catch(() => '')) return createRangeReader(file);
  if (await isFileMissing(file)) return LOST_FILE;
  const read = (from: number, to: number) => readTruncated(file.slice(from, to));
  return { ...createRangeReader(file), read, isDamaged: true };
}

class ForbiddenError extends Error {}

/** IndexedDB is disabled if site data is blocked, and in some private windows. */
const isForbidden = (error: unknown) =>
  /^(Security|InvalidState)Error$/.test(getErrorName(error)) || !safeLocalStorage.isAllowed();

async function openDatabase(factory: IDBFactory, folder: string, name: string) {
  try {
    const request = factory.open(folder, 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore(name, { autoIncrement: true });
      request.result.createObjectStore(BACKUP_STORE);
    };
    return await promisifyRequest(request);
  } catch (cause) {
    throw isForbidden(cause) ? new ForbiddenError('No databases here', { cause }) : cause;
  }
}

/**
 * Lines in IndexedDB: one record for each appended text, with ascending keys. The first and last
 * key that a tab has read reveal writes of other tabs.
 */
export function openStorage(folder: string, name: string): AppendOnlyStorage {
  let opening: Promise<IDBDatabase> | undefined;
  let database: IDBDatabase | undefined;
  let hasOpenError = false;
  let firstKey: number | undefined;
  let lastKey: number | undefined;
  /** Key in `localStorage`, which remains if the browser deletes the database. */
  const storageKey = `${folder}/${name}`;
  const channel = new BroadcastChannel(storageKey);

  const resetDatabase = () => (opening = database = undefined);

  function openTransactionIn(opened: IDBDatabase, mode: IDBTransactionMode, store = name) {
    try {
      const transaction = opened.transaction(store, mode);
      return { transaction, records: transaction.objectStore(store) };
    } catch (error) {
      resetDatabase();
      throw error;
    }
  }

  /** Writing only blocks other transactions of the same object store. */
  async function openTransaction(mode: IDBTransactionMode, store = name) {
    opening ??= databases.get().then(factory => openDatabase(factory, folder, name));
    hasOpenError = true;
    try {
      database = await opening;
    } catch (error) {
      resetDatabase();
      throw error;
    }
    hasOpenError = false;
    database.onclose = resetDatabase;
    return openTransactionIn(database, mode, store);
  }

  async function getKeyBounds(records: IDBObjectStore) {
    const [low, high] = await Promise.all([
      promisifyRequest(records.openKeyCursor()),
      promisifyRequest(records.openKeyCursor(null, 'prev')),
    ]);
    return { low: low?.key as number | undefined, high: high?.key as number | undefined };
  }

  /** Writes only if no other tab has written since the last read. */
  async function write(change: (records: IDBObjectStore) => Promise<void>) {
    const { transaction, records } = await openTransaction('readwrite');
    const changeIfCurrent = async () => {
      const { low, high } = await getKeyBounds(records);
      const isCurrent = low === firstKey && high === lastKey;
      if (isCurrent) await change(records);
      return isCurrent;
    };
    const [isWritten] = await Promise.all([changeIfCurrent(), waitForTransaction(transaction)]);
    if (isWritten) channel.postMessage('written');
    return isWritten;
  }

  async function deleteRecord(key: number) {
    const { transaction, records } = await openTransaction('readwrite');
    records.delete(key);
    await waitForTransaction(transaction);
  }

  let failureCount = 0;
  /** Data of the default database, if it opens again after the app has switched to the fallback. */
  let recoveredValues: RecordValue[] | undefined;

  /** Browsers store large values in files, and may lose them. */
  async function collectReadable<T>(values: Promise<T>[]) {
    const results = await Promise.allSettled(values);
    const errors = results.flatMap(result => (result.status === 'rejected' ? result.reason : []));
    // Some browsers report lost files as other errors. These count after several failures.
    const otherError = errors.find(error => !isLostFileError(error));
    if (otherError && ++failureCount < MAX_FAILURES) throw otherError;
    const readable = results.flatMap(result =>
      result.status === 'fulfilled' ? [result.value] : [],
    );
    return { readable, isIncomplete: errors.length > 0 };
  }

  async function readValues(records: IDBObjectStore, range: IDBKeyRange | null) {
    const allValues: RecordValue[] | undefined = await getWithoutAbort(records.getAll(range)).catch(
      () => undefined,
    );
    if (allValues) return { readable: allValues, isIncomplete: false };
    const keys = await getWithoutAbort(records.getAllKeys(range));
    return collectReadable(
      keys.map((key): Promise<RecordValue> => getWithoutAbort(records.get(key))),
    );
  }

  async function readNewRecords() {
    const { records } = await openTransaction('readonly');
    const { low, high } = await getKeyBounds(records);
    // A tab with the same data has replaced all records, starting with the next key.
    const isRewritten = firstKey !== undefined && lastKey !== undefined && low === lastKey + 1;
    const isFullRead = !isRewritten && (firstKey === undefined || low !== firstKey);
    const newKeys =
      isFullRead || lastKey === undefined ? null : IDBKeyRange.lowerBound(lastKey, true);
    const { readable: values, isIncomplete } = await readValues(records, newKeys);
    if (isRewritten) {
      const text = values.splice(0, hasArchive(values) ? 2 : 1).at(-1);
      // The first line contains the version: a newer version of the app may have written it.
      if (typeof text === 'string') values.unshift(text.slice(0, text.indexOf('\n') + 1));
    }
    firstKey = low;
    lastKey = high;
    return { values, isFullRead, isIncomplete };
  }

  /** Otherwise the next read would restore records that have been deleted since. */
  async function deleteRecoveredRecords() {
    const defaultDatabase = await openDatabase(indexedDB, folder, name);
    const transaction = defaultDatabase.transaction(name, 'readwrite');
    transaction.objectStore(name).clear();
    defaultDatabase.close();
    await waitForTransaction(transaction);
    recoveredValues = undefined;
  }

  async function readStored(): Promise<StoredLines> {
    firstKey = undefined;
    const defaultStore = await consumePreloadedStore(folder);
    const preloaded = databases.isUsingFallback() ? undefined : defaultStore;
    if (!preloaded) recoveredValues = defaultStore?.values;
    if (preloaded) [firstKey, lastKey] = [preloaded.keys[0], preloaded.keys.at(-1)];
    const { values, isIncomplete } = preloaded
      ? { ...preloaded, isIncomplete: false }
      : await readNewRecords();
    if (values.length === 0)
      return { lines: [], isIncomplete: safeLocalStorage.getItem(storageKey) !== null };
    safeLocalStorage.setItem(storageKey, 'stored');

    const [file] = values;
    const texts = await collectReadable((isFile(file) ? values.slice(1) : values).map(toText));
    const lostArchive = followsArchive(file) ? LOST_FILE : undefined;
    // `public/index.html` has already checked that the file is complete.
    const openFile = preloaded ? createRangeReader : inspectFile;
    return {
      lines: texts.readable,
      archive: isFile(file) ? await openFile(file) : lostArchive,
      parsed: preloaded?.parsed,
      isIncomplete: isIncomplete || texts.isIncomplete,
    };
  }

  return {
    async exists() {
      const { records } = await openTransaction('readonly');
      return (await promisifyRequest(records.count())) > 0;
    },
    read: () =>
      readStored().catch(error => {
        if (error instanceof ForbiddenError) return { lines: [], isForbidden: true };
        throw error;
      }),
    async append(lines) {
      // Without `await` before the commit, lines are saved even while the page is being closed.
      const { transaction, records } = database
        ? openTransactionIn(database, 'readwrite')
        : await openTransaction('readwrite');
      const next = (lastKey ?? 0) + 1;
      records.add(lines, next);
      const laterRecords = records.count(IDBKeyRange.lowerBound(next, true));
      const firstRecords = firstKey === undefined ? undefined : records.count(firstKey);
      transaction.commit();
      try {
        await waitForTransaction(transaction);
      } catch (error) {
        // Another tab has used the key.
        if (error instanceof DOMException && error.name === 'ConstraintError') return false;
        throw error;
      }
      if (laterRecords.result > 0 || firstRecords?.result === 0) {
        // Another tab has replaced all records, or the browser's data was cleared.
        await deleteRecord(next);
        return false;
      }
      lastKey = next;
      if (firstKey === undefined) safeLocalStorage.setItem(storageKey, 'stored');
      firstKey ??= next;
      channel.postMessage('written');
      return true;
    },
    async replace(lines, archive) {
      const file = archive && (await toBlob(archive));
      const texts: string[] = [];
      for await (const text of lines) texts.push(text);
      const put = async (...values: RecordValue[]) => {
        let keys: IDBValidKey[] = [];
        const isWritten = await write(async records => {
          records.clear();
          keys = await Promise.all(values.map(value => promisifyRequest(records.add(value))));
        });
        if (!isWritten) return false;
        [firstKey, lastKey] = [keys[0] as number, keys.at(-1) as number];
        safeLocalStorage.setItem(storageKey, 'stored');
        if (recoveredValues) await deleteRecoveredRecords();
        return true;
      };
      const text = texts.join('');
      if (!file) return put(text);
      // Some browsers can't store a `Blob` in private windows.
      return put(file, text).catch(async () => put((await toText(file)) + text));
    },
    async backUp() {
      const { readable } = await readValues((await openTransaction('readonly')).records, null);
      const areMissing = await Promise.all(
        readable.map(value => isFile(value) && isFileMissing(value)),
      );
      const { transaction, records: backups } = await openTransaction('readwrite', BACKUP_STORE);
      backups.clear();
      backups.put(
        readable.filter((_, index) => !areMissing[index]),
        new Date().toISOString(),
      );
      await waitForTransaction(transaction);
    },
    async hasBackup() {
      const { records: backups } = await openTransaction('readonly', BACKUP_STORE);
      return (await promisifyRequest(backups.count())) > 0;
    },
    async deleteBackups() {
      const { transaction, records: backups } = await openTransaction('readwrite', BACKUP_STORE);
      backups.clear();
      await waitForTransaction(transaction);
    },
    canUseFallback: () => hasOpenError && databases.canUseFallback(),
    switchToFallback() {
      safeLocalStorage.removeItem(storageKey);
      databases.switchToFallback();
    },
    async readExternalChanges() {
      if (recoveredValues) {
        const chunks = await Promise.all(recoveredValues.map(toText));
        return { chunks, isFullRead: true, isIncomplete: true };
      }
      const { values, isFullRead, isIncomplete } = await readNewRecords();
      const texts = await collectReadable(values.map(toText));
      return {
        chunks: texts.readable,
        isFullRead,
        isIncomplete: isIncomplete || texts.isIncomplete,
      };
    },
    watch(onExternalChange) {
      channel.onmessage = onExternalChange;
      // Another tab may have written since the last read.
      onExternalChange();
    },
  };
}
