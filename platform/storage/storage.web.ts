import { getDatabases, promisifyRequest, waitForTransaction } from './databases';
import { safeLocalStorage } from './safeLocalStorage';
import { type LogStorage } from './types';

interface StoredEntries {
  keys: number[];
  /** The archive, and texts of lines. */
  values: (Blob | string)[];
  areChanges?: boolean;
}

declare global {
  /** The stored log, which `public/index.html` starts to read before this code is loaded. */
  var storePreload: Promise<StoredEntries> | undefined;
}

const getErrorName = (error: unknown) => (error instanceof DOMException ? error.name : '');

/** Browsers keep long entries in files, and may lose one. */
const isLostFileError = (error: unknown) => /^Not(Found|Readable)Error$/.test(getErrorName(error));

/** IndexedDB is disabled if site data is blocked, and in some private windows. */
const isForbidden = (error: unknown) =>
  /^(Security|InvalidState)Error$/.test(getErrorName(error)) || !safeLocalStorage.isAllowed();

/** Only a synchronous request can read a `Blob` synchronously. */
function readSync(blob: Blob) {
  const url = URL.createObjectURL(blob);
  try {
    const request = new XMLHttpRequest();
    request.open('GET', url, false);
    // Firefox would try to parse it as XML, and log an error.
    request.overrideMimeType('text/plain');
    request.send();
    return request.responseText;
  } finally {
    URL.revokeObjectURL(url);
  }
}

async function inspectFile(file: Blob): Promise<'intact' | 'damaged' | 'missing'> {
  const end = file.slice(-1);
  const url = URL.createObjectURL(end);
  try {
    const response = await fetch(url);
    return (await response.text()) ? 'intact' : 'damaged';
  } catch {
    // Names the error, but would never resolve if the file is cut off.
    const error: unknown = await end.arrayBuffer().catch((reason: unknown) => reason);
    return getErrorName(error) === 'NotFoundError' ? 'missing' : 'damaged';
  } finally {
    URL.revokeObjectURL(url);
  }
}

/**
 * A log in IndexedDB, with an entry for each appended text. Keys are never used twice, so the first
 * and the last one reveal what other tabs have written.
 */
export function openStorage(folder: string, name: string): LogStorage {
  let database: IDBDatabase | undefined;
  /** Keys of the entries that this tab has read or written. */
  let firstKey: number | undefined;
  let lastKey = 0;
  /** Key in `localStorage`, which remains if the browser deletes the database. */
  const storageKey = `${folder}/${name}`;
  let channel: BroadcastChannel | undefined;
  // Created when it is needed, since Firefox throws an error here if site data is blocked.
  const getChannel = () => (channel ??= new BroadcastChannel(storageKey));

  async function openDatabase() {
    const request = (await getDatabases()).open(folder, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(name, { autoIncrement: true });
    const opened = await promisifyRequest(request);
    opened.onclose = () => (database = undefined);
    return opened;
  }

  async function openTransaction(mode: IDBTransactionMode) {
    database ??= await openDatabase();
    try {
      const transaction = database.transaction(database.objectStoreNames, mode);
      return { transaction, entries: transaction.objectStore(name) };
    } catch (error) {
      database = undefined;
      throw error;
    }
  }

  function readArchive(file: Blob) {
    try {
      return readSync(file);
    } catch (error) {
      // The user may have cleared the site's data.
      if (firstKey === undefined) return '';
      throw error;
    }
  }

  async function readEntries(onlyChanges: boolean): Promise<StoredEntries> {
    const { entries } = await openTransaction('readonly');
    const allKeys = (await promisifyRequest(entries.getAllKeys())) as number[];
    const areChanges = onlyChanges && allKeys[0] === firstKey;
    const keys = areChanges ? allKeys.filter(key => key > lastKey) : allKeys;
    const read = async (key: number) => {
      try {
        return [await promisifyRequest<Blob | string>(entries.get(key))];
      } catch (error) {
        if (isLostFileError(error)) return [];
        throw error;
      }
    };
    return { keys, values: (await Promise.all(keys.map(read))).flat(), areChanges };
  }

  async function toLog({ keys, values, areChanges = false }: StoredEntries) {
    const texts = values.filter(value => typeof value === 'string');
    const lines = texts.join('');
    const file = values.find(value => typeof value === 'object');
    const fileState = file ? await inspectFile(file) : 'intact';
    const wasStored = firstKey !== undefined || safeLocalStorage.getItem(storageKey) !== null;
    const isGone = !areChanges && keys.length === 0 && wasStored;
    if (!areChanges) firstKey = keys[0];
    lastKey = keys.at(-1) ?? lastKey;
    const archive = file && {
      read: (from: number, to: number) => readArchive(file.slice(from, to)),
      readAll: () => readArchive(file) + lines,
    };
    return {
      areChanges,
      lines,
      archive: fileState === 'missing' ? undefined : archive,
      // The first text is what `replace` has written.
      appendedLength: texts.slice(1).join('').length,
      isDamaged: isGone || values.length < keys.length || fileState !== 'intact',
    };
  }

  function onWritten(first: number, last: number) {
    [firstKey, lastKey] = [first, last];
    safeLocalStorage.setItem(storageKey, 'stored');
    getChannel().postMessage('written');
    return true;
  }

  return {
    // Browsers can always read it.
    exists: async () => true,
    async read(onlyChanges = false) {
      const preload = globalThis.storePreload;
      globalThis.storePreload = undefined;
      try {
        const canPreload = (await getDatabases()) === indexedDB;
        const preloaded = canPreload ? await preload?.catch(() => undefined) : undefined;
        return await toLog(preloaded ?? (await readEntries(onlyChanges)));
      } catch (error) {
        // After the first read, the same error means that the browser has closed the connection.
        if (!onlyChanges && isForbidden(error)) return undefined;
        throw error;
      }
    },
    async append(lines) {
      const { transaction, entries } = await openTransaction('readwrite');
      const key = lastKey + 1;
      entries.add(lines, key);
      const laterEntries = entries.count(IDBKeyRange.lowerBound(key, true));
      const firstEntry = firstKey === undefined ? undefined : entries.count(firstKey);
      // Committed before the results are checked, since the page may be closed at any moment.
      transaction.commit();
      try {
        await waitForTransaction(transaction);
      } catch (error) {
        // Another tab has used the key.
        if (getErrorName(error) === 'ConstraintError') return false;
        throw error;
      }
      if (laterEntries.result > 0 || firstEntry?.result === 0) {
        // Another tab has replaced the log, or the browser's data was cleared.
        const deletion = await openTransaction('readwrite');
        deletion.entries.delete(key);
        await waitForTransaction(deletion.transaction);
        return false;
      }
      return onWritten(firstKey ?? key, key);
    },
    async replace({ lines, archive }) {
      const files = archive.length > 0 ? [new Blob(archive)] : [];
      return async lastLines => {
        // The last lines may change archived days, so they have to follow the archive.
        const values = [...files, lines.join(''), lastLines].filter(Boolean);
        const { transaction, entries } = await openTransaction('readwrite');
        const keys = (await promisifyRequest(entries.getAllKeys())) as number[];
        const isCurrent = keys[0] === firstKey && (keys.at(-1) ?? lastKey) === lastKey;
        if (isCurrent) {
          // Test builds until 26 December 2026 also stored copies of damaged logs.
          for (const store of transaction.objectStoreNames) transaction.objectStore(store).clear();
          values.forEach((value, index) => entries.add(value, lastKey + 1 + index));
        }
        await waitForTransaction(transaction);
        return isCurrent && onWritten(lastKey + 1, lastKey + values.length);
      };
    },
    deleteOldLogs: async () => {},
    watch(onExternalChange) {
      getChannel().onmessage = onExternalChange;
      // Another tab may have written since the last read.
      onExternalChange();
    },
  };
}
