import { reportError } from '@/platform/errors/errors';
import { type AppendOnlyStorage, type StoredLines } from '@/platform/storage/types';
import { createArchive, type Archive, type LostRecord } from './archive';
import { repairEntityIds, type SortComparers } from './collections';
import { diffState, isEntitySlice, type PlainObject } from './patches';
import { encodeLine } from './lines';
import { findMissingRecords, type MissingRecord } from './missingRecords';
import { mergeSlices, type Recounts, shareStructure } from './merge';
import { loadLazySlice } from './lazySlice';
import { createDeserializer, firstLine, serializeStore } from './serialization';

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

interface Persisted {
  storage: AppendOnlyStorage;
  migrations: Migrations;
  sortComparers: SortComparers;
  recounts: Recounts;
  getSlices(): PlainObject;
  setSlices(slices: PlainObject): void;
  subscribe(onChange: () => void): void;
  /** Whether all data was deleted between the two states. */
  wereDeleted(before: PlainObject, after: PlainObject): boolean;
  /** Called after another tab has deleted all data and the store was updated. */
  onDeleted(): void;
  runAfterStartup(then: () => void): void;
}

const FIRST_RETRY = 1000;
const LAST_RETRY = 30000;

/** The file is compacted when patches make up a quarter of it, or would slow down startup. */
const SMALLEST_REWRITE = 200_000;
const LARGEST_CHANGES = 2_000_000;
const isWorthRewriting = (whole: number, added: number) =>
  added > Math.min(Math.max(SMALLEST_REWRITE, whole / 4), LARGEST_CHANGES);

/** Removes records, unless they have been replaced since. */
function withoutRecords(slices: PlainObject, lost: LostRecord[], sortComparers: SortComparers) {
  const rest = { ...slices };
  for (const { name, id, record } of lost) {
    const slice = rest[name];
    if (!isEntitySlice(slice) || slice.entities[id] !== record) continue;
    const { [id]: _, ...entities } = slice.entities;
    rest[name] = { ...slice, entities };
  }
  repairEntityIds(rest, sortComparers);
  return rest;
}

export function migrate(slices: PlainObject, from: number, migrations: Migrations) {
  return Object.keys(migrations)
    .map(Number)
    .sort((a, b) => a - b)
    .filter(version => version > from)
    .reduce((state, version) => migrations[version]?.(state) ?? state, slices);
}

export function createPersistor({
  storage,
  migrations,
  sortComparers,
  recounts,
  ...store
}: Persisted) {
  const currentVersion = Math.max(...Object.keys(migrations).map(Number));
  const isNewer = (version = currentVersion) => version > currentVersion;
  const initial = store.getSlices();
  const listeners = new Set<() => void>();

  let status: PersistStatus = 'restoring';
  /** The state as it is in the file. */
  let saved: PlainObject = {};
  let snapshotLength = 0;
  let patchesLength = 0;
  /** The part of the file that isn't in memory yet. Compaction loads it first. */
  let archive: Archive | undefined;
  let mustRewrite = false;
  /** Whether the user has cleared all data, and the device still has copies of it. */
  let mustForget = false;
  let losses: MissingRecord[] | 'all' | undefined;
  let hasExternalChanges = false;
  let hasChanged = false;
  let work: Promise<void> | undefined;

  let wake = () => {};

  /** Resolves early when the store changes, since phones suspend the timers of background apps. */
  const wait = (ms: number) =>
    new Promise<void>(resolve => {
      wake = resolve;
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
    const edits = [...diffState(saved, slices)];
    if (edits.length === 0) return '';
    const isFirst = snapshotLength + patchesLength === 0;
    const text = (isFirst ? firstLine(currentVersion) : '') + encodeLine(edits);
    if (!(await storage.append(text))) {
      hasExternalChanges = hasChanged = true;
      return '';
    }
    saved = slices;
    patchesLength += text.length;
    return text;
  }

  /** Rewrites the file in chunks. Changes are still appended to the old file in the meantime. */
  async function compact() {
    await loadArchive();
    for (const slice of Object.values(saved)) await loadLazySlice(slice);
    let length = 0;
    let since = '';
    const text = serializeStore(currentVersion, saved);
    async function* write(pieces: Iterable<string>) {
      for (const piece of pieces) {
        length += piece.length;
        yield piece;
        await wait(0);
        if (!mustRewrite && !hasExternalChanges) since += await append();
      }
    }
    async function* writeLines() {
      yield* write(text.lines);
      length += since.length;
      if (since) yield since;
    }
    if (await storage.replace(writeLines(), text.archive && write(text.archive))) {
      snapshotLength = length;
      patchesLength = 0;
      mustRewrite = false;
    } else {
      hasExternalChanges = true;
    }
  }

  async function mergeExternalChanges() {
    hasExternalChanges = false;
    const { pieces, isAll, isIncomplete } = await storage.readExternalChanges();
    if (pieces.length === 0) {
      // The browser's data was cleared, but this tab still has all of it.
      mustRewrite ||= isAll && snapshotLength + patchesLength > 0;
      return;
    }
    const { push, read } = createDeserializer(isAll ? {} : saved);
    pieces.forEach(push);
    if (isNewer(read.version)) return setStatus('outdated');
    const theirs = shareStructure(saved, read.slices) as PlainObject;
    // Records that the browser lost weren't deleted by the user. This tab still has them.
    const base = isIncomplete ? initial : { ...initial, ...saved };
    mustRewrite ||= Boolean(isIncomplete);
    const mine = store.getSlices();
    const isDeletedHere = store.wereDeleted(saved, mine);
    const isDeletedThere = !isDeletedHere && store.wereDeleted(saved, theirs);
    const merged = isDeletedHere
      ? { ...mine }
      : mergeSlices(base, isDeletedThere ? base : mine, { ...initial, ...theirs }, recounts);
    repairEntityIds(merged, sortComparers);
    if (isAll) snapshotLength = read.snapshotLength + read.patchesLength;
    saved = isIncomplete ? merged : theirs;
    store.setSlices(merged);
    if (isDeletedThere) store.onDeleted();
  }

  /** Deletes cleared data from the file, and all backups. */
  async function purge() {
    archive = undefined;
    await compact();
    if (hasExternalChanges) return;
    await storage.deleteBackups();
    mustForget = false;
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
    let pause = FIRST_RETRY;
    while (hasExternalChanges || hasChanged || mustRewrite || mustForget) {
      try {
        if (hasExternalChanges) await mergeExternalChanges();
        else if (mustRewrite) await compact();
        else if (hasChanged) await append();
        else await purge();
        if (isStopped()) break;
        if (isWorthRewriting(snapshotLength, patchesLength) && !archive && !mustForget)
          await tryToCompact();
        setStatus('saved');
        pause = FIRST_RETRY;
      } catch (error) {
        // It's unknown what failed, so everything is checked again.
        hasExternalChanges = hasChanged = true;
        if (status !== 'notSaved') reportError(error);
        setStatus('notSaved');
        await wait(pause);
        pause = Math.min(pause * 2, LAST_RETRY);
      }
    }
    work = undefined;
  }

  const isStopped = () => !['saved', 'notSaved'].includes(status);

  /** Resolves when all current changes are saved, or immediately if the file can't be used. */
  function flush(): Promise<void> {
    // An empty store must never overwrite data that couldn't be read.
    if (isStopped()) return Promise.resolve();
    hasChanged = true;
    wake();
    work ??= saveAll();
    return work;
  }

  function tellLosses(lost: MissingRecord[] | 'all') {
    if (lost.length === 0) return;
    losses = lost === 'all' || losses === 'all' ? 'all' : [...(losses ?? []), ...lost];
    listeners.forEach(listener => listener());
  }

  /** Backs up the damaged file and schedules a compaction, which removes the damage. */
  async function mendFile(lost: MissingRecord[]) {
    tellLosses(lost);
    reportError(new Error('The store file is damaged; what could be read is restored'));
    try {
      await storage.backUp();
      patchesLength = Infinity;
    } catch (error) {
      // Without space for a backup the file stays as it is. Its other lines are still readable.
      reportError(error);
    }
  }

  async function loadAll(from: Archive) {
    const { lost, isDamaged } = await from.load();
    // All data may have been cleared in the meantime.
    if (archive !== from) return;
    archive = undefined;
    if (!isDamaged) return;
    saved = withoutRecords(saved, lost, sortComparers);
    store.setSlices(withoutRecords(store.getSlices(), lost, sortComparers));
    await mendFile(lost);
  }

  let loading: Promise<void> | undefined;

  const loadArchive = async () => {
    if (archive) await (loading ??= loadAll(archive).finally(() => (loading = undefined)));
  };

  async function readText({ lines, archive: stretches, parsed, isIncomplete }: StoredLines) {
    const tables = stretches && createArchive(stretches);
    const quick = createDeserializer({}, tables, parsed);
    lines.forEach(quick.push);
    quick.read.isDamaged ||= Boolean(isIncomplete);
    if (!tables) return quick.read;
    if (tables.isOpen() && !quick.read.isDamaged) {
      archive = tables;
      return quick.read;
    }
    // The archive has no index, or the file is damaged.
    const { push, read } = createDeserializer();
    push(await tables.readAll());
    lines.forEach(push);
    read.isDamaged ||= Boolean(isIncomplete);
    return read;
  }

  async function read(stored: StoredLines) {
    const { slices, untouched, version, isDamaged, lost, ...text } = await readText(stored);
    ({ snapshotLength, patchesLength } = text);
    if (snapshotLength + patchesLength === 0) return stored.isIncomplete && tellLosses('all');
    // A damaged file without a version has lost its first line.
    const from = version ?? (isDamaged ? currentVersion : -1);
    if (isNewer(from)) return setStatus('outdated');
    const losses = isDamaged ? findMissingRecords(slices, Object.keys(initial), lost.values()) : [];
    repairEntityIds(slices, sortComparers, untouched);
    archive?.addOlder(slices, sortComparers);
    const migrated = migrate(slices, from, migrations);
    if (isDamaged) await mendFile(losses);
    mustRewrite = from !== currentVersion;
    saved = migrated;
    store.setSlices(migrated);
  }

  async function start() {
    let isArchiveDamaged: boolean | undefined;
    try {
      const stored = await storage.read();
      if (stored.isForbidden) return setStatus('notKept');
      isArchiveDamaged = stored.archive?.isDamaged;
      await read(stored);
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
    if (mustRewrite) void flush();
    const loadRest = () => void loadArchive().then(flush, reportError);
    if (archive && isArchiveDamaged) loadRest();
    else if (archive) store.runAfterStartup(loadRest);
  }

  let starting: Promise<void> | undefined;

  /** Restores the store. Can be called again if the status is `unreadable`. */
  async function restore() {
    if (status !== 'restoring' && status !== 'unreadable') return;
    starting ??= start().finally(() => (starting = undefined));
    await starting;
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
      return status === 'saved' && !losses && !(await storage.hasBackup());
    },
    /** The records that couldn't be restored, or `all` if the storage was lost. */
    getMissingRecords: () => losses,
    /** Call after all data was cleared, to delete its copies on the device. */
    purge() {
      mustForget = true;
      return flush();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

export type Persistor = ReturnType<typeof createPersistor>;
