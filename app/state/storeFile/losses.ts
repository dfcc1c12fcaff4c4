import { isCollection, type Tree } from './edits';

/** A record that was stored and couldn't be restored, or of which the last change is lost. */
export interface Lost {
  /** The slice; empty when nobody knows. */
  name: string;
  /** None for a slice that is no collection, or of which nothing is left. */
  id?: string;
}

/** What a damaged line was about: the rest of it may be spoilt. */
const RECORD = /^,\[\[\["(\w+)"(?:,"entities","([^"]+)")?\]/;

export function subjectOf(line: string): Lost {
  const [, name = '', id] = RECORD.exec(line) ?? [];
  return { name, id };
}

export const keyOf = ({ name, id = '' }: Lost) => `${name}/${id}`;

/** What is missing of a damaged text that once told all slices. */
export function findLosses(slices: Tree, names: string[], lines: Iterable<Lost>): Lost[] {
  const missing = names.flatMap((name): Lost[] => {
    const slice = slices[name];
    if (slice === undefined) return [{ name }];
    if (!isCollection(slice)) return [];
    return slice.ids.filter(id => !(id in slice.entities)).map(id => ({ name, id }));
  });
  // The line that opens a collection holds none of its records.
  const changed = [...lines].filter(({ name, id }) => id || !isCollection(slices[name]));
  return [...new Map([...missing, ...changed].map(lost => [keyOf(lost), lost])).values()];
}
