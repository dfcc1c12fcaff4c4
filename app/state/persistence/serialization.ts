import {
  belongsInArchive,
  createArchiveIndex,
  totalsOf,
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
import { encodeLine, decodeLine, END, versionEntry } from './lines';
import { keyOf, subjectOf, type MissingRecord } from './missingRecords';
import { getSourceLine } from './lazy';

/*
 * The store's text is a list in JSON that never ends, with an entry on each line:
 *
 *   [{"version":6,"sum":"0k3f9a2"}
 *   ,[[["water"],{"ids":["2026-05-04"],"entities":{}}],["1b07xq9"]]
 *   ,[[["water","entities","2026-05-04"],{...}],["0c2m4te"]]
 *   ,{"version":6,"sum":"0k3f9a2"}
 *   ,[[["water","entities","2026-05-04"],{...}],[["root"],"app"],["1r9d0aa"]]
 *
 * First everything, one record a line; then, after another line with the version, what each saving
 * found changed. A record always stands there whole, so no line needs an earlier one, and a sum tells
 * whether a line is as it was written: a damaged one costs only what it held.
 *
 * Lines of older files have no sums. In their changes, which begin like `,[[[`, edits build on what
 * earlier ones made of a record.
 */

const PIECE_LENGTH = 65536;

/** Lines in pieces that take a few milliseconds each. */
function* inPieces(lines: Iterable<string>) {
  let piece = '';
  for (const line of lines) {
    piece += line;
    if (piece.length < PIECE_LENGTH) continue;
    yield piece;
    piece = '';
  }
  yield piece;
}

/** Opens a text. */
export const firstLine = (version: number) => `[${versionEntry(version)}${END}`;

const nextLine = (version: number) => `,${versionEntry(version)}${END}`;

/** What opens the archive's tables. */
const TABLE = 'table';

/** A whole state as text. Most of a long diary is its archive, which the next start doesn't need. */
export function serializeStore(version: number, slices: PlainObject) {
  const archive = Object.entries(slices).filter((entry): entry is [string, EntitySlice] =>
    belongsInArchive(entry[1]),
  );
  const tables = new Map<string, ArchiveIndex>();

  function* archiveLines() {
    let length = 0;
    const add = (line: string) => {
      length += line.length;
      return line;
    };
    yield add(firstLine(version));
    for (const [name, slice] of archive) {
      yield add(encodeLine([[[name], { ...slice, entities: {} }]]));
      const table: ArchiveIndex = {
        start: length,
        lengths: [],
        ...createArchiveIndex(name, slice),
      };
      tables.set(name, table);
      for (const id of slice.ids) {
        const record = slice.entities[id] as PlainObject;
        const line = getSourceLine(record) ?? encodeLine([[[name, 'entities', id], record]]);
        table.lengths.push(line.length);
        yield add(line);
      }
      const totals = totalsOf(name, slice);
      if (!totals) continue;
      const line = encodeLine([[[TABLE, name, 'totals'], totals]]);
      table.totalsLength = line.length;
      yield add(line);
    }
  }

  function* lines() {
    yield archive.length > 0 ? nextLine(version) : firstLine(version);
    for (const [name, table] of tables) yield encodeLine([[[TABLE, name], table]]);
    for (const [name, slice] of Object.entries(slices)) {
      if (slice === undefined || tables.has(name)) continue;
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
    archive: archive.length > 0 ? inPieces(archiveLines()) : undefined,
    lines: inPieces(lines()),
  };
}

/** The last version whose lines had no sums. */
const LAST_WITHOUT_SUMS = 6;

/** What a half-written line left, and the end of a file that was written anew. */
const BLANKS = /^ +|^\t$/;

const WITHOUT_RECORDS = new RegExp(`^(.?\\{|,\\[\\[\\["${TABLE}")`);

const isEdit = (value: unknown): value is Patch => Array.isArray(value) && Array.isArray(value[0]);

/**
 * Puts a state together from a whole text, or from the lines that were added to the state `before`.
 * Given the `archive`, it takes their records from the tables.
 */
export function createDeserializer(
  before: PlainObject = {},
  archive?: Archive,
  parsed?: ParsedLines,
) {
  const { state, apply, adopt } = createPatchApplier(before);
  const read = {
    slices: state,
    /** The slices that are as a table has them. */
    untouched: new Set<string>(),
    version: undefined as number | undefined,
    isDamaged: false,
    /** What damaged lines held, unless a later one has it. */
    lost: new Map<string, MissingRecord>(),
    /** How long the text is that tells everything, and how long the changes after it. */
    snapshotLength: 0,
    patchesLength: 0,
  };
  /** A lost line may have held what older changes build on. */
  let isBroken = false;

  function takeRecord(edit: Patch) {
    const [name, part] = edit[0];
    if (name === undefined) return;
    if (name === TABLE) {
      if (archive && part) {
        const slice = archive.open(String(part), edit[1] as ArchiveIndex);
        adopt(slice.entities);
        state[part] = adopt(slice);
        read.untouched.add(String(part));
      }
      return;
    }
    // The line that opens the record's collection may be the lost one.
    if (part !== undefined && !isPlainObject(state[name])) state[name] = { ids: [], entities: {} };
    read.untouched.delete(String(name));
    if (read.lost.size > 0)
      read.lost.delete(keyOf({ name: String(name), id: edit[0][2] as string }));
    archive?.addChange(String(name), edit);
    apply(edit);
  }

  function takeVersion(json: string) {
    const { version } = JSON.parse(json);
    const isSound =
      json === versionEntry(version) ||
      (json === `{"version":${version}}` && version <= LAST_WITHOUT_SUMS);
    if (!isSound) throw new Error('The version is damaged');
    read.version = version;
    read.snapshotLength += read.patchesLength;
    read.patchesLength = 0;
  }

  function takeUnchecked(json: string) {
    const entry: unknown = JSON.parse(json);
    if (isEdit(entry) && !isEdit(entry[0])) {
      takeRecord(entry);
    } else if (Array.isArray(entry) && entry.every(isEdit)) {
      read.untouched.clear();
      if (!isBroken) entry.forEach(apply);
    } else {
      throw new Error('The sum is damaged');
    }
  }

  function takeEntry(line: string) {
    const checked = decodeLine(line);
    if (checked) ((parsed?.get(line) ?? JSON.parse(checked)) as Patch[]).forEach(takeRecord);
    else if (line[1] === '{') takeVersion(line.slice(1));
    else takeUnchecked(line.slice(1));
  }

  function takeLine(line: string) {
    const text = line.replace(BLANKS, '');
    if (!text) return;
    read.patchesLength += line.length;
    // Changes can't come first: the line that opened the text is lost.
    if (read.version === undefined && text.startsWith(',[[[')) read.isDamaged = true;
    try {
      takeEntry(text);
    } catch {
      read.isDamaged = true;
      const lost = subjectOf(text);
      if (!WITHOUT_RECORDS.test(text)) read.lost.set(keyOf(lost), lost);
      isBroken ||= !text.startsWith(',[["');
    }
  }

  /** Takes the next lines; none may be cut. */
  function push(lines: string) {
    for (let start = 0; start < lines.length;) {
      const end = lines.indexOf('\n', start);
      takeLine(lines.slice(start, end < 0 ? undefined : end));
      start = end < 0 ? lines.length : end + 1;
    }
  }

  return { push, read };
}
