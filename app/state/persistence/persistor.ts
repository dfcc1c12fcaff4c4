import { createYieldToMain } from '@/app/state/yieldToMain';
import { reportError } from '@/platform/errors/errors';
import { type LogStorage, type StoredLog } from '@/platform/storage/types';
import { encodeLine, encodeVersion } from './lines';
import { mergeSlices, type Recalculators } from './merge';
import { diffState, sortIds, type PlainObject, type SortComparers } from './patches';
import { readLines, serializeStore } from './serialization';

/**
 * - `restoring`: the store is still empty.
 * - `unreadable`: reading or migrating the data failed. The store is empty, the data is untouched,
 *   and `restore` tries again.
 * - `outdated`: a newer app version has written the data, which isn't changed.
 * - `notKept`: the device doesn't allow the app to store data.
 * - `saved`: all changes are saved.
 * - `notSaved`: saving fails and is retried. The latest changes are only in memory.
 */
type PersistStatus = 'restoring' | 'unreadable' | 'outdated' | 'notKept' | 'saved' | 'notSaved';

interface PersistorOptions {
  storage: LogStorage;
  currentVersion: number;
  migrate(slices: PlainObject, fromVersion: number): PlainObject;
  sortComparers: SortComparers;
  recalculators: Recalculators;
  getSlices(): PlainObject;
  setSlices(slices: PlainObject): void;
  subscribe(onChange: () => void): void;
  wasDataDeleted(before: PlainObject, after: PlainObject): boolean;
  /** Called after another tab has deleted all data and the store was updated. */
  onDataDeleted(): void;
  runAfterStartup(callback: () => void): void;
}

const RETRY_DELAY_MS = 5000;

/** Reading more changes than this would slow down the next start. */
const MAX_APPENDED_LENGTH = 1_000_000;

export function createPersistor({
  storage,
  currentVersion,
  migrate,
  sortComparers,
  recalculators,
  ...store
}: PersistorOptions) {
  const initialSlices = store.getSlices();
  const listeners = new Set<() => void>();
  let status: PersistStatus = 'restoring';
  /** The state as it is in the log. */
  let saved: PlainObject = {};
  let hasExternalChanges = false;
  /** Whether `saved` has all changes of other tabs that were read. */
  let isInSync = true;
  /** Paths of damaged records. */
  const lost = new Set<string>();
  /** The same once all of them are known; `all` if the device has lost the whole log. */
  let lostRecords: readonly string[] | 'all' | undefined;

  const notifyListeners = () => listeners.forEach(listener => listener());

  function setStatus(next: PersistStatus) {
    if (status === next) return;
    status = next;
    notifyListeners();
  }

  const isActive = () => status === 'saved' || status === 'notSaved';

  /** The version is handled like a slice, so that it is saved together with migrated slices. */
  const getSlices = (): PlainObject => ({ version: currentVersion, ...store.getSlices() });

  function readLog({ lines, archive, parsed }: StoredLog, before?: PlainObject) {
    const log = readLines(lines, { before, archive, parsed, onDamaged });
    const hasArchive = !archive || (log.hasIndex && !log.isDamaged);
    // The last app version wrote another index, and a damaged line may have belonged to it.
    return { ...(hasArchive ? log : readLines(archive.readAll())), isCurrent: hasArchive };
  }

  async function mergeChanges() {
    const wasInSync = isInSync;
    hasExternalChanges = isInSync = false;
    const changes = await storage.read(wasInSync);
    if (!changes) throw new Error('The storage is blocked');
    const { slices: remote, isDamaged } = readLog(changes, changes.areChanges ? saved : {});
    if (Number(remote.version) > currentVersion) return setStatus('outdated');
    sortIds(remote, sortComparers);
    const local = getSlices();
    const isDeletedHere = store.wasDataDeleted(saved, local);
    const isDeletedElsewhere = !isDeletedHere && store.wasDataDeleted(saved, remote);
    // What the browser has lost wasn't deleted by the user: this tab saves it again.
    const base = { ...initialSlices, ...(changes.isDamaged || isDamaged ? {} : saved) };
    const complete = { ...initialSlices, ...migrate(remote, Number(remote.version)) };
    const merged = isDeletedElsewhere
      ? complete
      : mergeSlices(base, local, complete, recalculators);
    saved = remote;
    isInSync = true;
    if (isDeletedHere || (changes.areChanges && !changes.lines)) return;
    sortIds(merged, sortComparers);
    store.setSlices(merged);
    if (isDeletedElsewhere) store.onDataDeleted();
  }

  /** Returns false if everything is saved. */
  async function saveNext() {
    if (hasExternalChanges) await mergeChanges();
    const slices = getSlices();
    const patches = isActive() ? diffState(saved, slices) : [];
    if (patches.length === 0) return false;
    // Other tabs, which may run an older app version, look for the version on a line of its own.
    const versionLine = saved.version === currentVersion ? '' : encodeVersion(currentVersion);
    if (await storage.append(encodeLine(patches) + versionLine)) saved = slices;
    else hasExternalChanges = true;
    return true;
  }

  async function saveAll() {
    for (;;) {
      try {
        if (!(await saveNext())) break;
      } catch (error) {
        hasExternalChanges ||= !isInSync;
        if (status !== 'notSaved') reportError(error);
        setStatus('notSaved');
        await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS));
      }
    }
    if (isActive()) setStatus('saved');
  }

  let queue: Promise<unknown> = Promise.resolve();

  /** Changes are saved one after the other. */
  function enqueue<Result>(task: () => Promise<Result>) {
    const result = queue.then(task);
    queue = result.catch(() => {});
    return result;
  }

  /** Resolves when all current changes are saved, or immediately if the log can't be used. */
  const flush = () => enqueue(saveAll);

  /** Resolves to false if another tab has written in the meantime. */
  async function replaceLog() {
    const snapshot = saved;
    const commit = await storage.replace(await serializeStore(snapshot), createYieldToMain());
    return enqueue(async () => {
      const patches = diffState(snapshot, saved);
      // In the meantime, a newer app version may have written in another tab.
      const isReplaced =
        isActive() && (await commit(patches.length > 0 ? encodeLine(patches) : ''));
      hasExternalChanges ||= !isReplaced;
      return isReplaced;
    });
  }

  /**
   * Writes a new log without old changes and damaged lines. This reads the whole archive, and thus
   * finds all damaged days.
   */
  async function compactNow() {
    try {
      do await flush();
      while (isActive() && !(await replaceLog()));
    } catch (error) {
      // The old log stays valid.
      reportError(error);
    }
    if (lost.size === 0 || lostRecords) return;
    reportError(new Error('The store was damaged; what could be read is restored'));
    lostRecords = [...lost];
    notifyListeners();
  }

  let compaction: Promise<void> = Promise.resolve();
  const compact = () => (compaction = compaction.then(compactNow));
  let repair: Promise<void> | undefined;

  function onDamaged(record: string) {
    lost.add(record);
    repair ??= compact();
  }

  async function start() {
    const stored = await storage.read();
    if (!stored) return setStatus('notKept');
    const log = readLog(stored);
    const { version = currentVersion, ...slices } = log.slices;
    if (Number(version) > currentVersion) return setStatus('outdated');
    const isEmpty = Object.keys(slices).length === 0;
    if (isEmpty && log.isDamaged) throw new Error('No line of the store can be read');
    if (!isEmpty) {
      sortIds(slices, sortComparers);
      saved = { version, ...slices };
      store.setSlices(migrate(slices, Number(version)));
    }
    setStatus('saved');
    store.subscribe(() => void flush());
    storage.watch(() => {
      hasExternalChanges = true;
      void flush();
    });
    log.lost.forEach(record => lost.add(record));
    // It's unknown which records the device has lost.
    if (stored.isDamaged) lost.add('');
    const isDamaged = log.isDamaged || stored.isDamaged;
    if (isEmpty && isDamaged) {
      lostRecords = 'all';
      notifyListeners();
    } else if (isDamaged || !log.isCurrent || stored.appendedLength > MAX_APPENDED_LENGTH) {
      store.runAfterStartup(() => (repair ??= compact()));
    }
  }

  /** Restores the store. Can be called again if the status is `unreadable`. */
  const restore = () =>
    enqueue(async () => {
      if (status !== 'restoring' && status !== 'unreadable') return;
      await start().catch(error => {
        reportError(error);
        setStatus('unreadable');
      });
    });

  return {
    restore,
    flush,
    getStatus: () => status,
    /** Whether all records could be restored, as far as they have been read. */
    isIntact: () => status === 'saved' && lost.size === 0 && !lostRecords,
    getLostRecords: () => lostRecords,
    /** Call after all data was cleared, to delete it from the device. */
    async purge() {
      await compact();
      await storage.deleteOldLogs();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;
