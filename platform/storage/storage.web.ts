import { type LineStorage } from './types';

const SET_ASIDE = 'damaged';

/** One addition, or all lines in a file, which a browser reads without holding up the app. */
type Piece = string | Blob;

interface Stored {
  keys: number[];
  pieces: string[];
}

declare global {
  /** The app's store, which the page itself begins to read before this code is there. */
  var readAhead: Promise<Stored> | undefined;
}

const textOf = (pieces: Piece[]) =>
  Promise.all(pieces.map(piece => (typeof piece === 'string' ? piece : piece.text())));

/** What the page has read, once; nothing when that failed or another text is asked for. */
async function takeReadAhead(folder: string) {
  if (folder !== 'persistStore') return undefined;
  const reading = globalThis.readAhead;
  globalThis.readAhead = undefined;
  return reading?.catch(() => undefined);
}

const answer = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const finish = (transaction: IDBTransaction) =>
  new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });

function openDatabase(folder: string, name: string) {
  const request = indexedDB.open(folder, 1);
  request.onupgradeneeded = () => {
    request.result.createObjectStore(name, { autoIncrement: true });
    request.result.createObjectStore(SET_ASIDE);
  };
  return answer(request);
}

/**
 * Lines in the browser's database: one record for each addition, under rising numbers. Every tab
 * knows the first and the last number it has read, and so whether another tab has written since.
 */
export function openLineStorage(folder: string, name: string): LineStorage {
  let database: Promise<IDBDatabase> | undefined;
  let first: number | undefined;
  let last: number | undefined;
  const channel = new BroadcastChannel(`${folder}/${name}`);

  async function begin(mode: IDBTransactionMode) {
    database ??= openDatabase(folder, name);
    try {
      const opened = await database;
      opened.onclose = () => (database = undefined);
      const transaction = opened.transaction([name, SET_ASIDE], mode);
      return { transaction, records: transaction.objectStore(name) };
    } catch (error) {
      database = undefined;
      throw error;
    }
  }

  async function bounds(records: IDBObjectStore) {
    const [low, high] = await Promise.all([
      answer(records.openKeyCursor()),
      answer(records.openKeyCursor(null, 'prev')),
    ]);
    return { low: low?.key as number | undefined, high: high?.key as number | undefined };
  }

  /** Writes when no other tab has since the last reading. */
  async function write(change: (records: IDBObjectStore) => Promise<void>) {
    const { transaction, records } = await begin('readwrite');
    const changeIfCurrent = async () => {
      const { low, high } = await bounds(records);
      const isCurrent = low === first && high === last;
      if (isCurrent) await change(records);
      return isCurrent;
    };
    const [isWritten] = await Promise.all([changeIfCurrent(), finish(transaction)]);
    if (isWritten) channel.postMessage('written');
    return isWritten;
  }

  async function remove(key: number) {
    const { transaction, records } = await begin('readwrite');
    records.delete(key);
    await finish(transaction);
  }

  async function readNews() {
    const { records } = await begin('readonly');
    const { low, high } = await bounds(records);
    const isAll = first === undefined || low !== first;
    const news = isAll || last === undefined ? null : IDBKeyRange.lowerBound(last, true);
    const pieces = await textOf(await answer(records.getAll(news)));
    first = low;
    last = high;
    return { pieces, isAll };
  }

  return {
    async exists() {
      const { records } = await begin('readonly');
      return (await answer(records.count())) > 0;
    },
    async read(take) {
      first = undefined;
      const ahead = await takeReadAhead(folder);
      if (ahead) [first, last] = [ahead.keys[0], ahead.keys.at(-1)];
      const { pieces } = ahead ?? (await readNews());
      pieces.forEach(take);
    },
    async append(lines) {
      const { transaction, records } = await begin('readwrite');
      const next = (last ?? 0) + 1;
      // In one go, without waiting for an answer: it is kept also when the page is left right now.
      records.add(lines, next);
      const later = records.count(IDBKeyRange.lowerBound(next, true));
      transaction.commit();
      try {
        await finish(transaction);
      } catch (error) {
        // Another tab has taken the number.
        if (error instanceof DOMException && error.name === 'ConstraintError') return false;
        throw error;
      }
      if (later.result > 0) {
        // Another tab has written everything anew, under later numbers: this would be read too early.
        await remove(next);
        return false;
      }
      last = next;
      first ??= next;
      channel.postMessage('written');
      return true;
    },
    async replace(pieces) {
      const lines: string[] = [];
      for await (const piece of pieces) lines.push(piece);
      const put = async (content: Piece) => {
        let key: IDBValidKey | undefined;
        const isWritten = await write(async records => {
          records.clear();
          key = await answer(records.add(content));
        });
        if (isWritten) first = last = key as number;
        return isWritten;
      };
      // Some browsers keep no files in a private window.
      return put(new Blob(lines)).catch(() => put(lines.join('')));
    },
    async setAside() {
      const { transaction, records } = await begin('readwrite');
      const done = finish(transaction);
      const pieces: Piece[] = await answer(records.getAll());
      transaction.objectStore(SET_ASIDE).put(pieces, new Date().toISOString());
      await done;
    },
    readNews,
    watch(onNews) {
      channel.onmessage = onNews;
      // Somebody may have written between the reading and now.
      onNews();
    },
  };
}
