import { isEntitySlice, type PlainObject } from './patches';

/** A record that was stored and couldn't be restored, or of which the last change is lost. */
export interface MissingRecord {
  /** The slice; empty when nobody knows. */
  name: string;
  /** None for a slice that is no collection, or of which nothing is left. */
  id?: string;
}

/** What a damaged line was about: the rest of it may be spoilt. */
const RECORD = /^,\[\[\["(\w+)"(?:,"entities","([^"]+)")?\]/;

export function subjectOf(line: string): MissingRecord {
  const [, name = '', id] = RECORD.exec(line) ?? [];
  return { name, id };
}

export const keyOf = ({ name, id = '' }: MissingRecord) => `${name}/${id}`;

/** What is missing of a damaged text that once told all slices. */
export function findMissingRecords(
  slices: PlainObject,
  names: string[],
  lines: Iterable<MissingRecord>,
): MissingRecord[] {
  const missing = names.flatMap((name): MissingRecord[] => {
    const slice = slices[name];
    if (slice === undefined) return [{ name }];
    if (!isEntitySlice(slice)) return [];
    return slice.ids.filter(id => !(id in slice.entities)).map(id => ({ name, id }));
  });
  // The line that opens a collection holds none of its records.
  const changed = [...lines].filter(({ name, id }) => id || !isEntitySlice(slices[name]));
  return [...new Map([...missing, ...changed].map(lost => [keyOf(lost), lost])).values()];
}
