import { promisifyRequest, databases, transactionDone } from './databases';
import { safeLocalStorage } from './safeLocalStorage';
import {
  type AppendOnlyStorage,
  type ParsedLines,
  type Pieces,
  type Stored,
  type RangeReader,
} from './types';

const SET_ASIDE = 'damaged';
const PIECES_AT_ONCE = 64;
const TRIES = 3;

/** Appended lines, or all lines in a file, which browsers read without blocking the app. */
type Piece = string | Blob;

interface ReadAhead {
  keys: number[];
  pieces: Piece[];
  parsed?: ParsedLines;
}

declare global {
  /** The persisted store, which `public/index.html` starts to read before this code is loaded. */
  var storePreload: Promise<ReadAhead> | undefined;
}

// One character per byte, so that offsets in the text are offsets in the file.
const ENCODING = 'latin1';

const textOf = async (piece: Piece) =>
  typeof piece === 'string' ? piece : new TextDecoder(ENCODING).decode(await piece.arrayBuffer());

/** Only a synchronous request can read a `Blob` synchronously. */
function readSync(file: Blob) {
  const address = URL.createObjectURL(file);
  try {
    const request = new XMLHttpRequest();
    request.open('GET', address, false);
    request.overrideMimeType(`text/plain; charset=${ENCODING}`);
    request.send();
    return request.responseText;
  } finally {
    URL.revokeObjectURL(address);
  }
}

const stretchesOf = (file: Blob): RangeReader => ({
  length: file.size,
  read: (from, to) => textOf(file.slice(from, to)),
  readSync: (from, to) => readSync(file.slice(from, to)),
});

/** Also resolves if the file has been truncated, unlike `Blob.arrayBuffer()`. */
async function readShortened(file: Blob) {
  const address = URL.createObjectURL(file);
  try {
    return new TextDecoder(ENCODING).decode(await (await fetch(address)).arrayBuffer());
  } finally {
    URL.revokeObjectURL(address);
  }
}

/** Lines that follow an archive start like this. */
const isAfterOthers = (piece: Piece | undefined) =>
  typeof piece === 'string' && piece.startsWith(',{');

/** Whether an archive precedes the other lines. Older versions wrote all lines into it. */
const hasArchive = ([file, lines]: Piece[]) => typeof file === 'object' && isAfterOthers(lines);

/** Browsers store a `Blob` outside of memory, so that a long text is never in memory at once. */
async function toFile(texts: Pieces) {
  const parts: Blob[] = [];
  let part: string[] = [];
  for await (const text of texts) {
    if (part.push(text) < PIECES_AT_ONCE) continue;
    parts.push(new Blob(part));
    part = [];
  }
  return new Blob([...parts, ...part]);
}

/** Returns the preloaded store once. Undefined if preloading failed, or for other folders. */
async function takeReadAhead(folder: string) {
  if (folder !== 'persistStore') return undefined;
  const reading = globalThis.storePreload;
  globalThis.storePreload = undefined;
  return reading?.catch(() => undefined);
}

/** Keeps the transaction open if the request fails. */
function tryToGet<T>(request: IDBRequest<T>) {
  request.addEventListener('error', event => event.preventDefault());
  return promisifyRequest(request);
}

const nameOf = (error: unknown) => (error instanceof DOMException ? error.name : '');

const isLost = (error: unknown) => /^Not(Found|Readable)Error$/.test(nameOf(error));

const isFile = (piece: Piece | undefined): piece is Blob => typeof piece === 'object';

const LOST: RangeReader = { length: 0, read: async () => '', readSync: () => '', isDamaged: true };

const isGone = (file: Blob) =>
  textOf(file.slice(0, 1)).then(
    () => false,
    error => nameOf(error) === 'NotFoundError',
  );

/** Determines how much of the file is still readable. */
async function findStretches(file: Blob): Promise<RangeReader> {
  if (await readShortened(file.slice(-1)).catch(() => '')) return stretchesOf(file);
  if (await isGone(file)) return LOST;
  const read = (from: number, to: number) => readShortened(file.slice(from, to));
  return { ...stretchesOf(file), read, isDamaged: true };
}

class ForbiddenError extends Error {}

/**
 * Browsers disable IndexedDB if site data is blocked and in some private windows, not always with a
 * specific error.
 */
const isForbidden = (error: unknown) =>
  /^(Security|InvalidState)Error$/.test(nameOf(error)) || !safeLocalStorage.isAllowed();

async function openDatabase(factory: IDBFactory, folder: string, name: string) {
  try {
    const request = factory.open(folder, 1);
    request.onupgradeneeded = () => {
      request.result.createObjectStore(name, { autoIncrement: true });
      request.result.createObjectStore(SET_ASIDE);
    };
    return await promisifyRequest(request);
  } catch (cause) {
    throw isForbidden(cause) ? new ForbiddenError('No databases here', { cause }) : cause;
  }
}

/**
 * Lines in IndexedDB: one record for each appended text, with ascending keys. Each tab keeps the
 * first and last key that it has read, to detect writes of other tabs.
 */
export function openStorage(folder: string, name: string): AppendOnlyStorage {
  let opening: Promise<IDBDatabase> | undefined;
  let database: IDBDatabase | undefined;
  /** Whether the database fails to open. */
  let isStuck = false;
  let first: number | undefined;
  let last: number | undefined;
  /**
   * Also a key in `localStorage` that marks the database as non-empty, in case the browser deletes
   * it.
   */
  const address = `${folder}/${name}`;
  const channel = new BroadcastChannel(address);

  const forget = () => (opening = database = undefined);

  function beginIn(opened: IDBDatabase, mode: IDBTransactionMode, store = name) {
    try {
      const transaction = opened.transaction(store, mode);
      return { transaction, records: transaction.objectStore(store) };
    } catch (error) {
      forget();
      throw error;
    }
  }

  /** Only blocks other writes to the same object store. */
  async function begin(mode: IDBTransactionMode, store = name) {
    opening ??= databases.get().then(factory => openDatabase(factory, folder, name));
    isStuck = true;
    try {
      database = await opening;
    } catch (error) {
      forget();
      throw error;
    }
    isStuck = false;
    database.onclose = forget;
    return beginIn(database, mode, store);
  }

  async function bounds(records: IDBObjectStore) {
    const [low, high] = await Promise.all([
      promisifyRequest(records.openKeyCursor()),
      promisifyRequest(records.openKeyCursor(null, 'prev')),
    ]);
    return { low: low?.key as number | undefined, high: high?.key as number | undefined };
  }

  /** Writes only if no other tab has written since the last read. */
  async function write(change: (records: IDBObjectStore) => Promise<void>) {
    const { transaction, records } = await begin('readwrite');
    const changeIfCurrent = async () => {
      const { low, high } = await bounds(records);
      const isCurrent = low === first && high === last;
      if (isCurrent) await change(records);
      return isCurrent;
    };
    const [isWritten] = await Promise.all([changeIfCurrent(), transactionDone(transaction)]);
    if (isWritten) channel.postMessage('written');
    return isWritten;
  }

  async function remove(key: number) {
    const { transaction, records } = await begin('readwrite');
    records.delete(key);
    await transactionDone(transaction);
  }

  let failures = 0;
  /** Data of the default database, if it opens again after the app has switched to the fallback. */
  let regained: Piece[] | undefined;

  /**
   * Returns the values that are still readable: browsers store large ones in files, and may lose
   * them.
   */
  async function findLeft<T>(values: Promise<T>[]) {
    const results = await Promise.allSettled(values);
    const errors = results.flatMap(result => (result.status === 'rejected' ? result.reason : []));
    // Some browsers don't distinguish a lost file from a lack of memory. After several failures,
    // the file counts as lost.
    const other = errors.find(error => !isLost(error));
    if (other && ++failures < TRIES) throw other;
    const left = results.flatMap(result => (result.status === 'fulfilled' ? [result.value] : []));
    return { left, isIncomplete: errors.length > 0 };
  }

  async function getPieces(records: IDBObjectStore, range: IDBKeyRange | null) {
    const all: Piece[] | undefined = await tryToGet(records.getAll(range)).catch(() => undefined);
    if (all) return { left: all, isIncomplete: false };
    const keys = await tryToGet(records.getAllKeys(range));
    return findLeft(keys.map((key): Promise<Piece> => tryToGet(records.get(key))));
  }

  async function findNews() {
    const { records } = await begin('readonly');
    const { low, high } = await bounds(records);
    // A tab with the same data has replaced all records, starting with the next key.
    const isKnown = first !== undefined && last !== undefined && low === last + 1;
    const isAll = !isKnown && (first === undefined || low !== first);
    const news = isAll || last === undefined ? null : IDBKeyRange.lowerBound(last, true);
    const { left: pieces, isIncomplete } = await getPieces(records, news);
    if (isKnown) {
      const text = pieces.splice(0, hasArchive(pieces) ? 2 : 1).at(-1);
      // The first line contains the version: a newer version of the app may have written it.
      if (typeof text === 'string') pieces.unshift(text.slice(0, text.indexOf('\n') + 1));
    }
    first = low;
    last = high;
    return { pieces, isAll, isIncomplete };
  }

  /**
   * The fallback contains this data now. Reading it again would restore records that are deleted
   * later.
   */
  async function dropRegained() {
    const usual = await openDatabase(indexedDB, folder, name);
    const transaction = usual.transaction(name, 'readwrite');
    transaction.objectStore(name).clear();
    usual.close();
    await transactionDone(transaction);
    regained = undefined;
  }

  async function readStored(): Promise<Stored> {
    first = undefined;
    const found = await takeReadAhead(folder);
    const ahead = databases.isUsingFallback() ? undefined : found;
    if (!ahead) regained = found?.pieces;
    if (ahead) [first, last] = [ahead.keys[0], ahead.keys.at(-1)];
    const { pieces, isIncomplete } = ahead ? { ...ahead, isIncomplete: false } : await findNews();
    if (pieces.length === 0)
      return { lines: [], isIncomplete: safeLocalStorage.getItem(address) !== null };
    safeLocalStorage.setItem(address, 'stored');

    const [file] = pieces;
    const texts = await findLeft((isFile(file) ? pieces.slice(1) : pieces).map(textOf));
    const lostArchive = isAfterOthers(file) ? LOST : undefined;
    // `public/index.html` has already checked that the file is complete.
    const lookFor = ahead ? stretchesOf : findStretches;
    return {
      lines: texts.left,
      archive: isFile(file) ? await lookFor(file) : lostArchive,
      parsed: ahead?.parsed,
      isIncomplete: isIncomplete || texts.isIncomplete,
    };
  }

  return {
    async exists() {
      const { records } = await begin('readonly');
      return (await promisifyRequest(records.count())) > 0;
    },
    read: () =>
      readStored().catch(error => {
        if (error instanceof ForbiddenError) return { lines: [], isForbidden: true };
        throw error;
      }),
    async append(lines) {
      // If the database is open, nothing is awaited before the commit, so that the lines are saved
      // even if the page is being closed.
      const { transaction, records } = database
        ? beginIn(database, 'readwrite')
        : await begin('readwrite');
      const next = (last ?? 0) + 1;
      records.add(lines, next);
      const later = records.count(IDBKeyRange.lowerBound(next, true));
      const opening = first === undefined ? undefined : records.count(first);
      transaction.commit();
      try {
        await transactionDone(transaction);
      } catch (error) {
        // Another tab has used the key.
        if (error instanceof DOMException && error.name === 'ConstraintError') return false;
        throw error;
      }
      if (later.result > 0 || opening?.result === 0) {
        // Another tab has replaced all records, and these lines would precede its own. Or the
        // browser's data was cleared, and these lines would be the only ones.
        await remove(next);
        return false;
      }
      last = next;
      if (first === undefined) safeLocalStorage.setItem(address, 'stored');
      first ??= next;
      channel.postMessage('written');
      return true;
    },
    async replace(lines, archive) {
      const file = archive && (await toFile(archive));
      const texts: string[] = [];
      for await (const text of lines) texts.push(text);
      const put = async (...pieces: Piece[]) => {
        let keys: IDBValidKey[] = [];
        const isWritten = await write(async records => {
          records.clear();
          keys = await Promise.all(pieces.map(piece => promisifyRequest(records.add(piece))));
        });
        if (!isWritten) return false;
        [first, last] = [keys[0] as number, keys.at(-1) as number];
        safeLocalStorage.setItem(address, 'stored');
        if (regained) await dropRegained();
        return true;
      };
      const text = texts.join('');
      if (!file) return put(text);
      // Some browsers can't store a `Blob` in private windows.
      return put(file, text).catch(async () => put((await textOf(file)) + text));
    },
    async backUp() {
      const { left } = await getPieces((await begin('readonly')).records, null);
      const areGone = await Promise.all(left.map(piece => isFile(piece) && isGone(piece)));
      const { transaction, records: copies } = await begin('readwrite', SET_ASIDE);
      copies.clear();
      copies.put(
        left.filter((_, index) => !areGone[index]),
        new Date().toISOString(),
      );
      await transactionDone(transaction);
    },
    async hasBackup() {
      const { records: copies } = await begin('readonly', SET_ASIDE);
      return (await promisifyRequest(copies.count())) > 0;
    },
    async deleteBackups() {
      const { transaction, records: copies } = await begin('readwrite', SET_ASIDE);
      copies.clear();
      await transactionDone(transaction);
    },
    canUseFallback: () => isStuck && databases.canUseFallback(),
    switchToFallback() {
      safeLocalStorage.removeItem(address);
      databases.switchToFallback();
    },
    async readExternalChanges() {
      if (regained) {
        const pieces = await Promise.all(regained.map(textOf));
        return { pieces, isAll: true, isIncomplete: true };
      }
      const { pieces, isAll, isIncomplete } = await findNews();
      const texts = await findLeft(pieces.map(textOf));
      return { pieces: texts.left, isAll, isIncomplete: isIncomplete || texts.isIncomplete };
    },
    watch(onExternalChange) {
      channel.onmessage = onExternalChange;
      // Another tab may have written since the last read.
      onExternalChange();
    },
  };
}
