import { reportError } from '@/platform/errors/errors';
import { type AppendOnlyStorage, type Stored } from '@/platform/storage/types';
import { createArchive, type Archive, type LostRecord } from './archive';
import { repairEntityIds, type SortComparers } from './collections';
import { diffState, isEntitySlice, type PlainObject } from './patches';
import { encodeLine } from './lines';
import { findMissingRecords, type MissingRecord } from './missingRecords';
import { mergeSlices, type Recounts, shareStructure } from './merge';
import { loadLazySlice } from './lazySlice';
import { createDeserializer, firstLine, serializeStore } from './serialization';

/**
 * `restoring`: the store is still empty. `unreadable`: it stays empty, because what is stored can't
 * be read or brought up to date; the file is untouched, and `restore` tries again. `outdated`: a
 * newer app has written the file, and this one leaves it alone. `notKept`: the device lets the app
 * store nothing. `saved`: all is well. `notSaved`: saving fails and is repeated, so what was entered
 * last is in memory alone.
 */
type PersistStatus = 'restoring' | 'unreadable' | 'outdated' | 'notKept' | 'saved' | 'notSaved';

export type Migrations = Record<number, (state: PlainObject) => PlainObject>;

interface Persisted {
  storage: AppendOnlyStorage;
  migrations: Migrations;
  sortComparers: SortComparers;
  recounts: Recounts;
  /** The slices that are saved. */
  getSlices(): PlainObject;
  /** Puts slices into the store. */
  setSlices(slices: PlainObject): void;
  subscribe(onChange: () => void): void;
  /** Whether all data was deleted between two states. */
  wereDeleted(before: PlainObject, after: PlainObject): boolean;
  /** Called once the store has taken over that another tab has deleted all data. */
  onDeleted(): void;
  /** Calls once the app has started: what a start leaves for later mustn't hold it up. */
  runAfterStartup(then: () => void): void;
}

const FIRST_RETRY = 1000;
const LAST_RETRY = 30000;

/** The file is written anew when the changes since make up a quarter of it, or delay the start. */
const SMALLEST_REWRITE = 200_000;
const LARGEST_CHANGES = 2_000_000;
const isWorthRewriting = (whole: number, added: number) =>
  added > Math.min(Math.max(SMALLEST_REWRITE, whole / 4), LARGEST_CHANGES);

/** Takes out records, unless others have taken their places. */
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

/** Brings slices of an older version up to date. */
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
  /** What the file says. */
  let saved: PlainObject = {};
  let snapshotLength = 0;
  let patchesLength = 0;
  /** What the start left in the file; it is written anew only once all of that is in memory. */
  let archive: Archive | undefined;
  let mustRewrite = false;
  /** Whether the person has cleared everything, and the device still has it. */
  let mustForget = false;
  let losses: MissingRecord[] | 'all' | undefined;
  let hasExternalChanges = false;
  let hasChanged = false;
  let work: Promise<void> | undefined;

  let wake = () => {};

  /** Ends early when something changes: a phone stops the timers of an app that is put away. */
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

  /** Adds what changed to the file and returns the text, empty when there was nothing to add. */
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

  /** Writes the file anew, piece by piece, while changes go on being added to the old one. */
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

  /** Brings in what another tab has written. */
  async function mergeExternalChanges() {
    hasExternalChanges = false;
    const { pieces, isAll, isIncomplete } = await storage.readExternalChanges();
    if (pieces.length === 0) {
      // Somebody has cleared the browser's data: this tab still has it all.
      mustRewrite ||= isAll && snapshotLength + patchesLength > 0;
      return;
    }
    const { push, read } = createDeserializer(isAll ? {} : saved);
    pieces.forEach(push);
    if (isNewer(read.version)) return setStatus('outdated');
    const theirs = shareStructure(saved, read.slices) as PlainObject;
    // This tab still has what the device has lost: nobody has deleted that.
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

  /** What was cleared leaves the device, and its copies too. */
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
      // The old file is whole and goes on growing; it's tried again when twice as much was added.
      reportError(error, 'warning');
      snapshotLength += patchesLength * 4;
      patchesLength = 0;
      hasChanged = true;
    }
  }

  async function saveAll() {
    // Whoever dispatches goes on first; what they dispatch together is saved together.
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
        // Whatever it was about is looked at again.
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

  /** Resolves when the file holds everything that the store holds now. */
  function flush(): Promise<void> {
    // An empty store must never take the place of what couldn't be read.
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

  /** Keeps a copy of the damaged file, and has it written anew. */
  async function mendFile(lost: MissingRecord[]) {
    tellLosses(lost);
    reportError(new Error('The store file is damaged; what could be read is restored'));
    try {
      await storage.backUp();
      patchesLength = Infinity;
    } catch (error) {
      // Without room for a copy it stays as it is; its other lines can be read.
      reportError(error);
    }
  }

  async function loadAll(from: Archive) {
    const { lost, isDamaged } = await from.load();
    // Meanwhile everything may have been cleared.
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

  async function readText({ lines, archive: stretches, parsed, isIncomplete }: Stored) {
    const tables = stretches && createArchive(stretches);
    const quick = createDeserializer({}, tables, parsed);
    lines.forEach(quick.push);
    quick.read.isDamaged ||= Boolean(isIncomplete);
    if (!tables) return quick.read;
    if (tables.isOpen() && !quick.read.isDamaged) {
      archive = tables;
      return quick.read;
    }
    // An older text, or one whose tables can't be relied on.
    const { push, read } = createDeserializer();
    push(await tables.readAll());
    lines.forEach(push);
    read.isDamaged ||= Boolean(isIncomplete);
    return read;
  }

  async function read(stored: Stored) {
    const { slices, untouched, version, isDamaged, lost, ...text } = await readText(stored);
    ({ snapshotLength, patchesLength } = text);
    if (snapshotLength + patchesLength === 0) return stored.isIncomplete && tellLosses('all');
    // Damaged data without a version lost the line that told it.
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

  /** Brings what is stored into the store, unless that is done. */
  async function restore() {
    if (status !== 'restoring' && status !== 'unreadable') return;
    starting ??= start().finally(() => (starting = undefined));
    await starting;
  }

  return {
    restore,
    flush,
    /** Whether what is stored doesn't open, and can be left where it is for a new beginning. */
    canUseFallback: () => status === 'unreadable' && storage.canUseFallback?.() === true,
    switchToFallback() {
      storage.switchToFallback?.();
      return restore();
    },
    /** Settles once all that the start left in the file has been read. */
    loadArchive,
    getStatus,
    /** Whether nothing was lost since everything was last cleared. */
    async isIntact() {
      await loadArchive();
      return status === 'saved' && !losses && !(await storage.hasBackup());
    },
    /** What was stored and couldn't be restored. */
    getMissingRecords: () => losses,
    /** Everything has been cleared: the device keeps no copy of what was there. */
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
