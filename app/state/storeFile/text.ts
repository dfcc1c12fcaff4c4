import { createEditor, isCollection, isTree, type Edit, type Tree } from './edits';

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

const escapeLetter = (letter: string) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Plain ASCII: a place in the text is a place in the file, and an engine keeps it in half the memory. */
const toJson = (value: unknown) => JSON.stringify(value).replace(/[\u0080-\uffff]/g, escapeLetter);

function sumOf(text: string) {
  let sum = 0;
  for (let at = 0; at < text.length; at++) sum = (sum * 31 + text.charCodeAt(at)) | 0;
  return (sum >>> 0).toString(36).padStart(7, '0');
}

const versionEntry = (version: number) =>
  toJson({ version, sum: sumOf(`The version is ${version}`) });

// Each line ends twice: when one end is damaged, the next line still begins at the other.
const END = '\n\n';

/** Opens a text. */
export const firstLine = (version: number) => `[${versionEntry(version)}${END}`;

const SUM = /^,\["(\w{7})"\]\]$/;
const SUM_LENGTH = ',["0k3f9a2"]]'.length;

export function changeLine(edits: Edit[]) {
  const text = `,${toJson(edits).slice(0, -1)}`;
  return `${text},["${sumOf(text)}"]]${END}`;
}

/** The records of a state, a collection's each by itself. */
function* recordsOf(slices: Tree): Generator<Edit> {
  for (const [name, slice] of Object.entries(slices)) {
    if (!isCollection(slice)) {
      yield [[name], slice];
      continue;
    }
    yield [[name], { ...slice, entities: {} }];
    for (const [id, record] of Object.entries(slice.entities)) {
      yield [[name, 'entities', id], record];
    }
  }
}

/** A whole state as text, in pieces that take a few milliseconds each. */
export function* storeText(version: number, slices: Tree) {
  let piece = firstLine(version);
  for (const record of recordsOf(slices)) {
    if (record[1] === undefined) continue;
    piece += changeLine([record]);
    if (piece.length < PIECE_LENGTH) continue;
    yield piece;
    piece = '';
  }
  yield `${piece},${versionEntry(version)}${END}`;
}

/** What a half-written line left, and the end of a file that was written anew. */
const BLANKS = /^ +|^\t$/;

/** The last version whose lines had no sums. */
const LAST_WITHOUT_SUMS = 6;

const isEdit = (value: unknown): value is Edit => Array.isArray(value) && Array.isArray(value[0]);

/** Puts a state together from a whole text, or from the lines that were added to the state `before`. */
export function createReader(before: Tree = {}) {
  const { state, apply } = createEditor(before);
  const read = {
    slices: state,
    version: undefined as number | undefined,
    isDamaged: false,
    /** How long the text is that tells everything, and how long the changes after it. */
    wholeLength: 0,
    addedLength: 0,
  };
  /** A lost line may have held what older changes build on. */
  let isBroken = false;

  function takeRecord(edit: Edit) {
    const [name, part] = edit[0];
    // The line that opens the record's collection may be the lost one.
    if (name !== undefined && part !== undefined && !isTree(state[name])) {
      state[name] = { ids: [], entities: {} };
    }
    apply(edit);
  }

  function takeVersion(json: string) {
    const { version } = JSON.parse(json);
    const isSound =
      json === versionEntry(version) ||
      (json === `{"version":${version}}` && version <= LAST_WITHOUT_SUMS);
    if (!isSound) throw new Error('The version is damaged');
    read.version = version;
    read.wholeLength += read.addedLength;
    read.addedLength = 0;
  }

  function takeUnchecked(json: string) {
    const entry: unknown = JSON.parse(json);
    if (isEdit(entry) && !isEdit(entry[0])) {
      takeRecord(entry);
      read.wholeLength += read.addedLength;
      read.addedLength = 0;
    } else if (Array.isArray(entry) && entry.every(isEdit)) {
      if (!isBroken) entry.forEach(apply);
    } else {
      throw new Error('The sum is damaged');
    }
  }

  function takeEntry(line: string) {
    const [, sum] = SUM.exec(line.slice(-SUM_LENGTH)) ?? [];
    if (sum) {
      const text = line.slice(0, -SUM_LENGTH);
      if (sumOf(text) !== sum) throw new Error('The sum is another');
      (JSON.parse(`${text.slice(1)}]`) as Edit[]).forEach(takeRecord);
    } else if (line[1] === '{') {
      takeVersion(line.slice(1));
    } else {
      takeUnchecked(line.slice(1));
    }
  }

  function takeLine(line: string) {
    const text = line.replace(BLANKS, '');
    if (!text) return;
    read.addedLength += line.length;
    try {
      takeEntry(text);
    } catch {
      read.isDamaged = true;
      isBroken ||= !text.startsWith(',[["');
    }
  }

  /** Takes the next lines; none may be cut. */
  function take(lines: string) {
    for (let start = 0; start < lines.length;) {
      const end = lines.indexOf('\n', start);
      takeLine(lines.slice(start, end < 0 ? undefined : end));
      start = end < 0 ? lines.length : end + 1;
    }
  }

  return { take, read };
}
