import { reportError } from '@/platform/errors/errors';
import { type AppendOnlyStorage, type StoredLines } from '@/platform/storage/types';
import { createArchive, type Archive, type LostRecord } from './archive';
import { repairEntityIds, type SortComparers } from './collections';
import { diffState, isEntitySlice, type PlainObject } from './patches';
import { encodeLine } from './lines';
import { findMissingRecords, type MissingRecord } from './missingRecords';
import { mergeSlices, type Recalculators, shareStructure } from './merge';
import { loadLazySlice } from './lazySlice';
import { createDeserializer, createFirstLine, serializeStore } from './serialization';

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

export type Migrations = Record<number, (state: PlainObject) => PlainObject>;

interface PersistorOptions {
  storage: AppendOnlyStorage;
  migrations: Migrations;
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

const MIN_RETRY_DELAY_MS = 1000;
const MAX_RETRY_DELAY_MS = 30000;

/** The file is compacted when patches make up a quarter of it, or would slow down startup. */
const MIN_PATCHES_LENGTH = 200_000;
const MAX_PATCHES_LENGTH = 2_000_000;
const shouldCompact = (snapshot: number, patches: number) =>
  patches > Math.min(Math.max(MIN_PATCHES_LENGTH, snapshot / 4), MAX_PATCHES_LENGTH);

/** Removes records, unless they have been replaced since. */
function withoutRecords(slices: PlainObject, lost: LostRecord[], sortComparers: SortComparers) {
  const remaining = { ...slices };
  for (const { name, id, record } of lost) {
    const slice = remaining[name];
    if (!isEntitySlice(slice) || slice.entities[id] !== record) continue;
    const { [id]: _, ...entities } = slice.entities;
    remaining[name] = { ...slice, entities };
  }
  repairEntityIds(remaining, sortComparers);
  return remaining;
}

export function migrate(slices: PlainObject, fromVersion: number, migrations: Migrations) {
  return Object.keys(migrations)
    .map(Number)
    .sort((a, b) => a - b)
    .filter(version => version > fromVersion)
    .reduce((state, version) => migrations[version]?.(state) ?? state, slices);
}

export function createPersistor({
  storage,
  migrations,
  sortComparers,
  recalculators,
  ...store
}: PersistorOptions) {
  const currentVersion = Math.max(...Object.keys(migrations).map(Number));
  const isNewer = (version = currentVersion) => version > currentVersion;
  const initialSlices = store.getSlices();
  const listeners = new Set<() => void>();

  let status: PersistStatus = 'restoring';
  /** The state as it is in the file. */
  let savedSlices: PlainObject = {};
  let snapshotLength = 0;
  let patchesLength = 0;
  /** The part of the file that isn't in memory yet. Compaction loads it first. */
  let archive: Archive | undefined;
  let needsCompaction = false;
  /** Whether the user has cleared all data, and the device still has copies of it. */
  let needsPurge = false;
  let missingRecords: MissingRecord[] | 'all' | undefined;
  let hasExternalChanges = false;
  let hasChanged = false;
  let savePromise: Promise<void> | undefined;

  let stopWaiting = () => {};

  /** Resolves early when the store changes, since phones suspend the timers of background apps. */
  const wait = (ms: number) =>
    new Promise<void>(resolve => {
      stopWaiting = resolve;
      setTimeout(resolve, ms);
    });

  const getStatus = () => status;

  function setStatus(next: PersistStatus) {
    if (status === next) return;
    status = next;
    listeners.forEach(listener => listener());
  }

  /** Appends all changes since the last save. Returns the appended text, or an empty string. */
  async function append() {
    hasChanged = false;
    const slices = store.getSlices();
    const patches = [...diffState(savedSlices, slices)];
    if (patches.length === 0) return '';
    const isFirst = snapshotLength + patchesLength === 0;
    const text = (isFirst ? createFirstLine(currentVersion) : '') + encodeLine(patches);
    if (!(await storage.append(text))) {
      hasExternalChanges = hasChanged = true;
      return '';
    }
    savedSlices = slices;
    patchesLength += text.length;
    return text;
  }

  /** Rewrites the file in chunks. Changes are still appended to the old file in the meantime. */
  async function compact() {
    await loadArchive();
    for (const slice of Object.values(savedSlices)) await loadLazySlice(slice);
    let length = 0;
    let appended = '';
    const serialized = serializeStore(currentVersion, savedSlices);
    async function* writeChunks(chunks: Iterable<string>) {
      for (const chunk of chunks) {
        length += chunk.length;
        yield chunk;
        await wait(0);
        // Files that require compaction, e.g. those of older versions, can't be appended to.
        if (!needsCompaction && !hasExternalChanges) appended += await append();
      }
    }
    async function* writeLines() {
      yield* writeChunks(serialized.lines);
      length += appended.length;
      if (appended) yield appended;
    }
    if (
      await storage.replace(writeLines(), serialized.archive && writeChunks(serialized.archive))
    ) {
      snapshotLength = length;
      patchesLength = 0;
      needsCompaction = false;
    } else {
      hasExternalChanges = true;
    }
  }

  async function mergeExternalChanges() {
    hasExternalChanges = false;
    const { chunks, isFullRead, isIncomplete } = await storage.readExternalChanges();
    if (chunks.length === 0) {
      // The browser's data was cleared, but this tab still has all of it.
      needsCompaction ||= isFullRead && snapshotLength + patchesLength > 0;
      return;
    }
    const { push, result } = createDeserializer(isFullRead ? {} : savedSlices);
    chunks.forEach(push);
    if (isNewer(result.version)) return setStatus('outdated');
    const remote = shareStructure(savedSlices, result.slices) as PlainObject;
    // Patches don't update `ids`, and a record that isn't listed there couldn't be deleted.
    repairEntityIds(remote, sortComparers);
    // Records that the browser lost weren't deleted by the user. This tab still has them.
    const base = isIncomplete ? initialSlices : { ...initialSlices, ...savedSlices };
    needsCompaction ||= Boolean(isIncomplete);
    const local = store.getSlices();
    const wasDeletedLocally = store.wasDataDeleted(savedSlices, local);
    const wasDeletedRemotely = !wasDeletedLocally && store.wasDataDeleted(savedSlices, remote);
    const merged = wasDeletedLocally
      ? { ...local }
      : mergeSlices(
          base,
          wasDeletedRemotely ? base : local,
          { ...initialSlices, ...remote },
          recalculators,
        );
    repairEntityIds(merged, sortComparers);
    if (isFullRead) snapshotLength = result.snapshotLength + result.patchesLength;
    savedSlices = isIncomplete ? merged : remote;
    store.setSlices(merged);
    if (wasDeletedRemotely) store.onDataDeleted();
  }

  async function purge() {
    archive = undefined;
    await compact();
    if (hasExternalChanges) return;
    await storage.deleteBackups();
    needsPurge = false;
  }

  async function tryToCompact() {
    try {
      await compact();
    } catch (error) {
      // The old file stays valid and grows. Retries when twice as much has been appended.
      reportError(error, 'warning');
      snapshotLength += patchesLength * 4;
      patchesLength = 0;
      hasChanged = true;
    }
  }

  async function saveAll() {
    // Changes that are dispatched synchronously are saved together.
    await Promise.resolve();
    let retryDelay = MIN_RETRY_DELAY_MS;
    while (hasExternalChanges || hasChanged || needsCompaction || needsPurge) {
      try {
        if (hasExternalChanges) await mergeExternalChanges();
        else if (needsCompaction) await compact();
        else if (hasChanged) await append();
        else await purge();
        if (isStopped()) break;
        if (shouldCompact(snapshotLength, patchesLength) && !archive && !needsPurge)
          await tryToCompact();
        setStatus('saved');
        retryDelay = MIN_RETRY_DELAY_MS;
      } catch (error) {
        // It's unknown what failed, so everything is checked again.
        hasExternalChanges = hasChanged = true;
        if (status !== 'notSaved') reportError(error);
        setStatus('notSaved');
        await wait(retryDelay);
        retryDelay = Math.min(retryDelay * 2, MAX_RETRY_DELAY_MS);
      }
    }
    savePromise = undefined;
  }

  const isStopped = () => !['saved', 'notSaved'].includes(status);

  /** Resolves when all current changes are saved, or immediately if the file can't be used. */
  function flush(): Promise<void> {
    // An empty store must never overwrite data that couldn't be read.
    if (isStopped()) return Promise.resolve();
    hasChanged = true;
    stopWaiting();
    savePromise ??= saveAll();
    return savePromise;
  }

  function addMissingRecords(lost: MissingRecord[] | 'all') {
    if (lost.length === 0) return;
    missingRecords =
      lost === 'all' || missingRecords === 'all' ? 'all' : [...(missingRecords ?? []), ...lost];
    listeners.forEach(listener => listener());
  }

  /** Backs up the damaged file and schedules a compaction, which removes the damage. */
  async function repairFile(lost: MissingRecord[]) {
    addMissingRecords(lost);
    reportError(new Error('The store file is damaged; what could be read is restored'));
    try {
      await storage.backUp();
      patchesLength = Infinity;
    } catch (error) {
      // Without space for a backup the file stays as it is. Its other lines are still readable.
      reportError(error);
    }
  }

  async function loadAll(source: Archive) {
    const { lost, isDamaged } = await source.load();
    // All data may have been cleared in the meantime.
    if (archive !== source) return;
    archive = undefined;
    if (!isDamaged) return;
    savedSlices = withoutRecords(savedSlices, lost, sortComparers);
    store.setSlices(withoutRecords(store.getSlices(), lost, sortComparers));
    await repairFile(lost);
  }

  let loadPromise: Promise<void> | undefined;

  const loadArchive = async () => {
    if (archive) await (loadPromise ??= loadAll(archive).finally(() => (loadPromise = undefined)));
  };

  async function deserialize({ lines, archive: rangeReader, parsed, isIncomplete }: StoredLines) {
    const storedArchive = rangeReader && createArchive(rangeReader);
    const indexReader = createDeserializer({}, storedArchive, parsed);
    lines.forEach(indexReader.push);
    indexReader.result.isDamaged ||= Boolean(isIncomplete);
    if (!storedArchive) return indexReader.result;
    if (storedArchive.hasIndex() && !indexReader.result.isDamaged) {
      archive = storedArchive;
      return indexReader.result;
    }
    // Without an intact index, the whole archive has to be read.
    const { push, result } = createDeserializer();
    push(await storedArchive.readAll());
    lines.forEach(push);
    result.isDamaged ||= Boolean(isIncomplete);
    return result;
  }

  async function restoreLines(stored: StoredLines) {
    const { slices, unchangedSlices, version, isDamaged, lost, ...lengths } =
      await deserialize(stored);
    ({ snapshotLength, patchesLength } = lengths);
    if (snapshotLength + patchesLength === 0)
      return stored.isIncomplete && addMissingRecords('all');
    // A damaged file without a version has lost its first line. It is probably a current one.
    const storedVersion = version ?? (isDamaged ? currentVersion : -1);
    if (isNewer(storedVersion)) return setStatus('outdated');
    const missingRecords = isDamaged
      ? findMissingRecords(slices, Object.keys(initialSlices), lost.values())
      : [];
    repairEntityIds(slices, sortComparers, unchangedSlices);
    archive?.addLazySlices(slices, sortComparers);
    const migrated = migrate(slices, storedVersion, migrations);
    if (isDamaged) await repairFile(missingRecords);
    needsCompaction = storedVersion !== currentVersion;
    savedSlices = migrated;
    store.setSlices(migrated);
  }

  async function start() {
    let isArchiveDamaged: boolean | undefined;
    try {
      const stored = await storage.read();
      if (stored.isForbidden) return setStatus('notKept');
      isArchiveDamaged = stored.archive?.isDamaged;
      await restoreLines(stored);
    } catch (error) {
      reportError(error);
      return setStatus('unreadable');
    }
    if (getStatus() === 'outdated') return;
    setStatus('saved');
    store.subscribe(() => void flush());
    storage.watch(() => {
      hasExternalChanges = true;
      void flush();
    });
    if (needsCompaction) void flush();
    const loadRest = () => void loadArchive().then(flush, reportError);
    if (archive && isArchiveDamaged) loadRest();
    else if (archive) store.runAfterStartup(loadRest);
  }

  let startPromise: Promise<void> | undefined;

  /** Restores the store. Can be called again if the status is `unreadable`. */
  async function restore() {
    if (status !== 'restoring' && status !== 'unreadable') return;
    startPromise ??= start().finally(() => (startPromise = undefined));
    await startPromise;
  }

  return {
    restore,
    flush,
    /** Whether the data can't be opened, and the app can start with empty storage instead. */
    canUseFallback: () => status === 'unreadable' && storage.canUseFallback?.() === true,
    switchToFallback() {
      storage.switchToFallback?.();
      return restore();
    },
    /** Resolves when the whole file is in memory. */
    loadArchive,
    getStatus,
    /** Whether no data has been lost since the user last cleared all of it. */
    async isIntact() {
      await loadArchive();
      return status === 'saved' && !missingRecords && !(await storage.hasBackup());
    },
    /** The records that couldn't be restored, or `all` if the storage was lost. */
    getMissingRecords: () => missingRecords,
    /** Call after all data was cleared, to delete its copies on the device. */
    purge() {
      needsPurge = true;
      return flush();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;
