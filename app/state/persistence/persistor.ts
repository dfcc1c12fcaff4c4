import { reportError } from '@/platform/errors/errors';
import { createObservable } from '@/platform/observable';
import { type LogStorage } from '@/platform/storage/types';
import { encodeLine, encodeVersion } from './lines';
import { mergeSlices, type Recalculators } from './merge';
import { diffState, sortIds, type PlainObject, type SortComparers } from './patches';
import { readLog, serializeStore } from './serialization';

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
  const status = createObservable<PersistStatus>('restoring');
  /** The slices as they are in the log, and their version. */
  let saved: PlainObject = {};
  /** Whether other tabs have saved something. After a failed merge, the whole log has to be read. */
  let unread: false | 'changes' | 'log' = false;
  /** Paths of damaged records, and '' for unknown ones. */
  const lost = new Set<string>();
  /** The same once all of them are known; `all` if the device has lost the whole log. */
  const lostRecords = createObservable<readonly string[] | 'all' | undefined>(undefined);

  const isActive = () => /^(saved|notSaved)$/.test(status.get());

  /** The version is handled like a slice, so that it is saved together with migrated slices. */
  const getSlices = (): PlainObject => ({ version: currentVersion, ...store.getSlices() });

  const migrateSlices = ({ version = currentVersion, ...slices }: PlainObject) =>
    migrate(slices, Number(version));

  /** Returns undefined if the log can't be used, and throws if it can't be read. */
  async function readStorage(before?: PlainObject) {
    const stored = await storage.read(before !== undefined);
    if (!stored) return status.set('notKept');
    const log = readLog(stored, { before: stored.areChanges ? before : {}, onDamaged });
    const { version, ...slices } = log.slices;
    if (Number(version) > currentVersion) return status.set('outdated');
    const isEmpty = Object.keys(slices).length === 0;
    if (isEmpty && log.lost.size > 0) throw new Error('No line of the store can be read');
    // It's unknown which records the device has lost.
    if (stored.isDamaged) log.lost.add('');
    sortIds(log.slices, sortComparers);
    return { ...stored, ...log, isEmpty, isDamaged: log.lost.size > 0 };
  }

  /** Merges the store with what other tabs have saved. */
  async function mergeChanges(before?: PlainObject) {
    const log = await readStorage(before);
    if (!log || (log.areChanges && !log.lines)) return;
    const local = getSlices();
    const isDeletedHere = store.wasDataDeleted(saved, local);
    const isDeletedElsewhere = !isDeletedHere && store.wasDataDeleted(saved, log.slices);
    // What the browser has lost wasn't deleted by the user: this tab saves it again.
    const base = { ...initialSlices, ...migrateSlices(log.isDamaged ? {} : saved) };
    const remote = { ...initialSlices, ...migrateSlices(log.slices) };
    saved = log.slices;
    if (isDeletedHere) return;
    const merged = isDeletedElsewhere ? remote : mergeSlices(base, local, remote, recalculators);
    sortIds(merged, sortComparers);
    store.setSlices(merged);
    if (isDeletedElsewhere) store.onDataDeleted();
  }

  /** Saves the latest changes. Returns false if there were none. */
  async function saveNext() {
    if (unread) {
      const before = unread === 'changes' ? saved : undefined;
      // Another tab may write again in the meantime.
      unread = false;
      await mergeChanges(before).catch(error => {
        unread = 'log';
        throw error;
      });
    }
    const slices = getSlices();
    const patches = isActive() ? diffState(saved, slices) : [];
    if (patches.length === 0) return false;
    // Other tabs, which may run an older app version, look for the version on a line of its own.
    const versionLine = saved.version === currentVersion ? '' : encodeVersion(currentVersion);
    if (await storage.append(encodeLine(patches) + versionLine)) saved = slices;
    else unread ||= 'changes';
    return true;
  }

  async function saveAll() {
    for (;;) {
      try {
        if (!(await saveNext())) break;
      } catch (error) {
        if (status.get() !== 'notSaved') reportError(error);
        status.set('notSaved');
        await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS));
      }
    }
    if (isActive()) status.set('saved');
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
    const commit = await storage.replace(await serializeStore(snapshot));
    return enqueue(async () => {
      const patches = diffState(snapshot, saved);
      // In the meantime, a newer app version may have written in another tab.
      const isReplaced =
        isActive() && (await commit(patches.length > 0 ? encodeLine(patches) : ''));
      if (!isReplaced) unread ||= 'changes';
      return isReplaced;
    });
  }

  /**
   * Writes a new log without old changes and damaged lines. This reads the whole archive, and thus
   * finds all damaged days.
   */
  async function compact() {
    try {
      do await flush();
      while (isActive() && !(await replaceLog()));
    } catch (error) {
      // The old log stays valid.
      reportError(error);
    }
    if (lost.size === 0 || lostRecords.get()) return;
    reportError(new Error('The store was damaged; what could be read is restored'));
    lostRecords.set([...lost]);
  }

  /** The last compaction. Unless all data is deleted, one is enough until the next start. */
  let compaction: Promise<void> | undefined;

  function onDamaged(record: string) {
    lost.add(record);
    compaction ??= compact();
  }

  async function start() {
    const log = await readStorage();
    if (!log) return;
    saved = log.slices;
    if (!log.isEmpty) store.setSlices(migrateSlices(saved));
    status.set('saved');
    store.subscribe(() => void flush());
    storage.watch(() => {
      unread ||= 'changes';
      void flush();
    });
    log.lost.forEach(record => lost.add(record));
    if (log.isEmpty && log.isDamaged) lostRecords.set('all');
    else if (log.isDamaged || !log.hasIndex || log.appendedLength > MAX_APPENDED_LENGTH)
      store.runAfterStartup(() => (compaction ??= compact()));
  }

  /** Restores the store. Can be called again if the status is `unreadable`. */
  const restore = () =>
    enqueue(async () => {
      if (!/^(restoring|unreadable)$/.test(status.get())) return;
      await start().catch(error => {
        reportError(error);
        status.set('unreadable');
      });
    });

  return {
    restore,
    flush,
    status,
    lostRecords,
    /** Whether all records could be restored, as far as they have been read. */
    isIntact: () => status.get() === 'saved' && lost.size === 0,
    /** Call after all data was cleared, to delete it from the device. */
    async purge() {
      compaction = Promise.resolve(compaction).then(compact);
      await compaction;
      await storage.deleteOldLogs();
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;
