import {
  belongsInArchive,
  createArchiveIndex,
  createTotals,
  type Archive,
  type ArchiveIndex,
} from './archive';
import { type ParsedLines } from '@/platform/storage/types';
import {
  createPatchApplier,
  isEntitySlice,
  isPlainObject,
  type EntitySlice,
  type Patch,
  type PlainObject,
} from './patches';
import { encodeLine, decodeLine, LINE_END, versionEntry } from './lines';
import { getRecordKey, parseRecordPath, type MissingRecord } from './missingRecords';
import { getSourceLine } from './lazy';

/*
 * The format of the store file. Each line is an entry of a JSON array that is never closed:
 *
 *   [{"version":6,"sum":"0k3f9a2"}
 *   ,[[["water"],{"ids":["2026-05-04"],"entities":{}}],["1b07xq9"]]
 *   ,[[["water","entities","2026-05-04"],{...}],["0c2m4te"]]
 *   ,{"version":6,"sum":"0k3f9a2"}
 *   ,[[["water","entities","2026-05-04"],{...}],[["root"],"app"],["1r9d0aa"]]
 *
 * A snapshot with one record per line is followed by another version line and the patches of each
 * save. Patches contain whole records and lines end with a checksum, so a damaged line only affects
 * its own records.
 *
 * Older files have no checksums. Their patches are on lines that start with `,[[[` and depend on
 * earlier ones.
 */

const CHUNK_LENGTH = 65536;

/** Joins lines into chunks that take a few milliseconds each. */
function* joinIntoChunks(lines: Iterable<string>) {
  let chunk = '';
  for (const line of lines) {
    chunk += line;
    if (chunk.length < CHUNK_LENGTH) continue;
    yield chunk;
    chunk = '';
  }
  yield chunk;
}

export const firstLine = (version: number) => `[${versionEntry(version)}${LINE_END}`;

const nextLine = (version: number) => `,${versionEntry(version)}${LINE_END}`;

/** Identifies the lines of the archive index. */
const ARCHIVE_INDEX = 'table';

/** Serializes a snapshot. Most of the archive isn't needed at startup. */
export function serializeStore(version: number, slices: PlainObject) {
  const archive = Object.entries(slices).filter((entry): entry is [string, EntitySlice] =>
    belongsInArchive(entry[1]),
  );
  const archiveIndexes = new Map<string, ArchiveIndex>();

  function* archiveLines() {
    let length = 0;
    const add = (line: string) => {
      length += line.length;
      return line;
    };
    yield add(firstLine(version));
    for (const [name, slice] of archive) {
      yield add(encodeLine([[[name], { ...slice, entities: {} }]]));
      const archiveIndex: ArchiveIndex = {
        start: length,
        lengths: [],
        ...createArchiveIndex(name, slice),
      };
      archiveIndexes.set(name, archiveIndex);
      for (const id of slice.ids) {
        const record = slice.entities[id] as PlainObject;
        const line = getSourceLine(record) ?? encodeLine([[[name, 'entities', id], record]]);
        archiveIndex.lengths.push(line.length);
        yield add(line);
      }
      const totals = createTotals(name, slice);
      if (!totals) continue;
      const line = encodeLine([[[ARCHIVE_INDEX, name, 'totals'], totals]]);
      archiveIndex.totalsLength = line.length;
      yield add(line);
    }
  }

  function* lines() {
    yield archive.length > 0 ? nextLine(version) : firstLine(version);
    for (const [name, archiveIndex] of archiveIndexes)
      yield encodeLine([[[ARCHIVE_INDEX, name], archiveIndex]]);
    for (const [name, slice] of Object.entries(slices)) {
      if (slice === undefined || archiveIndexes.has(name)) continue;
      if (!isEntitySlice(slice)) {
        yield encodeLine([[[name], slice]]);
        continue;
      }
      yield encodeLine([[[name], { ...slice, entities: {} }]]);
      for (const [id, record] of Object.entries(slice.entities)) {
        if (record !== undefined) yield encodeLine([[[name, 'entities', id], record]]);
      }
    }
    yield nextLine(version);
  }

  return {
    archive: archive.length > 0 ? joinIntoChunks(archiveLines()) : undefined,
    lines: joinIntoChunks(lines()),
  };
}

/** Lines of newer versions must have a checksum. */
const LAST_VERSION_WITHOUT_CHECKSUMS = 6;

/** Remains of an interrupted write, and the end marker of a compacted file. */
const PADDING = /^ +|^\t$/;

const LINE_WITHOUT_RECORDS = new RegExp(`^(.?\\{|,\\[\\[\\["${ARCHIVE_INDEX}")`);

const isPatch = (value: unknown): value is Patch => Array.isArray(value) && Array.isArray(value[0]);

/**
 * Restores a state from all lines, or from those that were appended since `before`. With an
 * `archive`, the archived records are read from its index.
 */
export function createDeserializer(
  before: PlainObject = {},
  archive?: Archive,
  parsed?: ParsedLines,
) {
  const { state, apply, markMutable } = createPatchApplier(before);
  const read = {
    slices: state,
    /** Slices without changes since the archive was written. */
    unchangedSlices: new Set<string>(),
    version: undefined as number | undefined,
    isDamaged: false,
    /** Records of damaged lines that no later line has replaced. */
    lost: new Map<string, MissingRecord>(),
    /** Length of the snapshot, and of the patches after it. */
    snapshotLength: 0,
    patchesLength: 0,
  };
  /** Whether a damaged line may contain changes that later patches of older files build on. */
  let mayLackPatches = false;

  function applyRecordPatch(patch: Patch) {
    const [name, part] = patch[0];
    if (name === undefined) return;
    if (name === ARCHIVE_INDEX) {
      if (archive && part) {
        const slice = archive.openSlice(String(part), patch[1] as ArchiveIndex);
        markMutable(slice.entities);
        state[part] = markMutable(slice);
        read.unchangedSlices.add(String(part));
      }
      return;
    }
    // The slice's header line may be damaged.
    if (part !== undefined && !isPlainObject(state[name])) state[name] = { ids: [], entities: {} };
    read.unchangedSlices.delete(String(name));
    if (read.lost.size > 0)
      read.lost.delete(getRecordKey({ name: String(name), id: patch[0][2] as string }));
    archive?.addChange(String(name), patch);
    apply(patch);
  }

  function readVersion(json: string) {
    const { version } = JSON.parse(json);
    const isValid =
      json === versionEntry(version) ||
      (json === `{"version":${version}}` && version <= LAST_VERSION_WITHOUT_CHECKSUMS);
    if (!isValid) throw new Error('The version is damaged');
    read.version = version;
    read.snapshotLength += read.patchesLength;
    read.patchesLength = 0;
  }

  function readLineWithoutChecksum(json: string) {
    const entry: unknown = JSON.parse(json);
    if (isPatch(entry) && !isPatch(entry[0])) {
      applyRecordPatch(entry);
    } else if (Array.isArray(entry) && entry.every(isPatch)) {
      read.unchangedSlices.clear();
      if (!mayLackPatches) entry.forEach(apply);
    } else {
      throw new Error('The sum is damaged');
    }
  }

  function readLine(line: string) {
    const checked = decodeLine(line);
    if (checked) ((parsed?.get(line) ?? JSON.parse(checked)) as Patch[]).forEach(applyRecordPatch);
    else if (line[1] === '{') readVersion(line.slice(1));
    else readLineWithoutChecksum(line.slice(1));
  }

  function pushLine(line: string) {
    const text = line.replace(PADDING, '');
    if (!text) return;
    read.patchesLength += line.length;
    // A file can't start with patches: the line with the version is lost.
    if (read.version === undefined && text.startsWith(',[[[')) read.isDamaged = true;
    try {
      readLine(text);
    } catch {
      read.isDamaged = true;
      const lost = parseRecordPath(text);
      if (!LINE_WITHOUT_RECORDS.test(text)) read.lost.set(getRecordKey(lost), lost);
      mayLackPatches ||= !text.startsWith(',[["');
    }
  }

  /** Only accepts complete lines. */
  function push(lines: string) {
    for (let start = 0; start < lines.length;) {
      const end = lines.indexOf('\n', start);
      pushLine(lines.slice(start, end < 0 ? undefined : end));
      start = end < 0 ? lines.length : end + 1;
    }
  }

  return { push, read };
}
