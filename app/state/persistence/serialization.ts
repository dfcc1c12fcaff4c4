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
import { encodeLine, decodeLine, LINE_END, encodeVersion } from './lines';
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

export const createFirstLine = (version: number) => `[${encodeVersion(version)}${LINE_END}`;

const createVersionLine = (version: number) => `,${encodeVersion(version)}${LINE_END}`;

/** Identifies the lines of the archive index. */
const ARCHIVE_INDEX = 'table';

/** Serializes a snapshot. Most of the archive isn't needed at startup. */
export function serializeStore(version: number, slices: PlainObject) {
  const archivedSlices = Object.entries(slices).filter((entry): entry is [string, EntitySlice] =>
    belongsInArchive(entry[1]),
  );
  const archiveIndexes = new Map<string, ArchiveIndex>();

  function* archiveLines() {
    let length = 0;
    const countLength = (line: string) => {
      length += line.length;
      return line;
    };
    yield countLength(createFirstLine(version));
    for (const [name, slice] of archivedSlices) {
      yield countLength(encodeLine([[[name], { ...slice, entities: {} }]]));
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
        yield countLength(line);
      }
      const totals = createTotals(name, slice);
      if (!totals) continue;
      const line = encodeLine([[[ARCHIVE_INDEX, name, 'totals'], totals]]);
      archiveIndex.totalsLength = line.length;
      yield countLength(line);
    }
  }

  function* lines() {
    yield archivedSlices.length > 0 ? createVersionLine(version) : createFirstLine(version);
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
    yield createVersionLine(version);
  }

  return {
    archive: archivedSlices.length > 0 ? joinIntoChunks(archiveLines()) : undefined,
    lines: joinIntoChunks(lines()),
  };
}

const LAST_VERSION_WITHOUT_CHECKSUMS = 6;

/** Remains of an interrupted write, and the end marker of a compacted file. */
const PADDING = /^ +|^\t$/;

/** Matches the lines of versions and of the archive index. */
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
  const result = {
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
    const [name, key] = patch[0];
    if (name === undefined) return;
    if (name === ARCHIVE_INDEX) {
      // Here, the key is the name of the slice.
      if (archive && key) {
        const slice = archive.openSlice(String(key), patch[1] as ArchiveIndex);
        markMutable(slice.entities);
        state[key] = markMutable(slice);
        result.unchangedSlices.add(String(key));
      }
      return;
    }
    // Creates the slice if its header line is damaged.
    if (key !== undefined && !isPlainObject(state[name])) state[name] = { ids: [], entities: {} };
    result.unchangedSlices.delete(String(name));
    if (result.lost.size > 0)
      result.lost.delete(getRecordKey({ name: String(name), id: patch[0][2] as string }));
    archive?.addChange(String(name), patch);
    apply(patch);
  }

  function readVersion(json: string) {
    const { version } = JSON.parse(json);
    const isValid =
      json === encodeVersion(version) ||
      (json === `{"version":${version}}` && version <= LAST_VERSION_WITHOUT_CHECKSUMS);
    if (!isValid) throw new Error('The version is damaged');
    result.version = version;
    result.snapshotLength += result.patchesLength;
    result.patchesLength = 0;
  }

  function readLineWithoutChecksum(json: string) {
    const entry: unknown = JSON.parse(json);
    if (isPatch(entry) && !isPatch(entry[0])) {
      applyRecordPatch(entry);
    } else if (Array.isArray(entry) && entry.every(isPatch)) {
      result.unchangedSlices.clear();
      if (!mayLackPatches) entry.forEach(apply);
    } else {
      throw new Error('The sum is damaged');
    }
  }

  function readLine(line: string) {
    const json = decodeLine(line);
    if (json) ((parsed?.get(line) ?? JSON.parse(json)) as Patch[]).forEach(applyRecordPatch);
    else if (line[1] === '{') readVersion(line.slice(1));
    else readLineWithoutChecksum(line.slice(1));
  }

  function pushLine(line: string) {
    const text = line.replace(PADDING, '');
    if (!text) return;
    result.patchesLength += line.length;
    // A file can't start with patches: the line with the version is lost.
    if (result.version === undefined && text.startsWith(',[[[')) result.isDamaged = true;
    try {
      readLine(text);
    } catch {
      result.isDamaged = true;
      const lost = parseRecordPath(text);
      if (!LINE_WITHOUT_RECORDS.test(text)) result.lost.set(getRecordKey(lost), lost);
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

  return { push, result };
}
