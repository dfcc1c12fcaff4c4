import { createEditor, isTree, type Edit, type Tree } from './edits';

/*
 * The store's text is a list in JSON that never ends, with an entry on each line:
 *
 *   [{"version":6}
 *   ,[["root"],"app"]
 *   ,[["water"],{"ids":["2026-05-04"],"entities":{}}]
 *   ,[["water","entities","2026-05-04"],{...}]
 *   ,[[["water","entities","2026-05-04","items"],1,0,{...}], ...]
 *
 * First the version, then one record a line, then the changes since, each with all that one saving
 * found. So a change is whole or absent, and a damaged line harms no other.
 */

const CHANGES = ',[[[';
const PIECE_LENGTH = 65536;

const escapeLetter = (letter: string) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Plain ASCII: a place in the text is a place in the file, and an engine keeps it in half the memory. */
const toJson = (value: unknown) => JSON.stringify(value).replace(/[\u0080-\uffff]/g, escapeLetter);

export const firstLine = (version: number) => `[${toJson({ version })}\n`;

export const changeLine = (edits: Edit[]) => `,${toJson(edits)}\n`;

/** The records of a state, a collection's each by itself. */
function* recordsOf(slices: Tree): Generator<Edit> {
  for (const [name, slice] of Object.entries(slices)) {
    if (!isTree(slice) || !isTree(slice.entities)) {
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
    piece += `,${toJson(record)}\n`;
    if (piece.length < PIECE_LENGTH) continue;
    yield piece;
    piece = '';
  }
  yield piece;
}

type Entry = { version: number } | Edit | Edit[];

const isChanges = (entry: Entry): entry is Edit[] =>
  Array.isArray(entry) && Array.isArray(entry[0]?.[0]);

/**
 * Puts a state together from a whole text, or from the lines that were added to the state `before`.
 * A line that can't be read is left out; changes after a lost one aren't taken, they build on it.
 */
export function createReader(before: Tree = {}) {
  const { state, apply } = createEditor(before);
  const read = {
    slices: state,
    version: undefined as number | undefined,
    isDamaged: false,
    /** How long the text is up to its last record, and how long the changes after it. */
    wholeLength: 0,
    addedLength: 0,
  };
  let isOver = false;

  function takeEntry(entry: Entry) {
    if (isChanges(entry)) {
      entry.forEach(apply);
    } else if (Array.isArray(entry)) {
      const [name, , id] = entry[0];
      // The line that opens the record's collection may be the lost one.
      if (name !== undefined && id !== undefined) state[name] ??= { ids: [], entities: {} };
      apply(entry);
    } else if (entry) {
      read.version = entry.version;
    }
  }

  function takeLine(line: string) {
    const json = line.trim();
    if (!json) return;
    const isChange = json.startsWith(CHANGES);
    read[isChange ? 'addedLength' : 'wholeLength'] += line.length;
    try {
      takeEntry(JSON.parse(json.slice(1)));
    } catch {
      read.isDamaged = true;
      isOver = isChange;
    }
  }

  /** Takes the next lines; none may be cut. */
  function take(lines: string) {
    for (let start = 0; start < lines.length && !isOver;) {
      const next = lines.indexOf('\n', start) + 1 || lines.length;
      takeLine(lines.slice(start, next));
      start = next;
    }
  }

  return { take, read };
}
