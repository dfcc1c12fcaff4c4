import { isEntitySlice, type PlainObject } from './patches';

/** A stored record that couldn't be restored, or whose latest change is lost. */
export interface MissingRecord {
  /** The slice, or an empty string if unknown. */
  name: string;
  /** Undefined if the slice has no records or is missing as a whole. */
  id?: string;
}

/** Matches the path at the start of a line, which can be intact when the rest is damaged. */
const RECORD_PATH = /^,\[\[\["(\w+)"(?:,"entities","([^"]+)")?\]/;

export function parseRecordPath(line: string): MissingRecord {
  const [, name = '', id] = RECORD_PATH.exec(line) ?? [];
  return { name, id };
}

export const getRecordKey = ({ name, id = '' }: MissingRecord) => `${name}/${id}`;

/** Expects the names of all slices in a complete file, and the records of damaged lines. */
export function findMissingRecords(
  slices: PlainObject,
  names: string[],
  damagedRecords: Iterable<MissingRecord>,
): MissingRecord[] {
  const missing = names.flatMap((name): MissingRecord[] => {
    const slice = slices[name];
    if (slice === undefined) return [{ name }];
    if (!isEntitySlice(slice)) return [];
    return slice.ids.filter(id => !(id in slice.entities)).map(id => ({ name, id }));
  });
  // The header line of an entity slice contains no records.
  const damaged = [...damagedRecords].filter(({ name, id }) => id || !isEntitySlice(slices[name]));
  return [...new Map([...missing, ...damaged].map(lost => [getRecordKey(lost), lost])).values()];
}
