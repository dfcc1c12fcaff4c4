export interface Run {
  text: string;
  /** The tag that the run stood in, none for the words around. */
  tag?: string;
}

const TAGGED = /<(\w+)>(.*?)<\/\1>/gs;
const PLACEHOLDER = /\{\{(\w+)\}\}/g;

/** Splits a text at its paired tags, as in `Last <mono>20</mono> min`. */
export function parseTags(text: string): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (const match of text.matchAll(TAGGED)) {
    if (match.index > end) runs.push({ text: text.slice(end, match.index) });
    runs.push({ tag: match[1], text: match[2] ?? '' });
    end = match.index + match[0].length;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
}

/** Fills the placeholders that are still open; one without a value stays as it is written. */
export const fillPlaceholders = (text: string, values: Record<string, string | number>): string =>
  text.replace(PLACEHOLDER, (placeholder, name: string) => String(values[name] ?? placeholder));

/** A rich text as plain words, for a screen reader. */
export const stripTags = (text: string): string =>
  parseTags(text)
    .map(run => run.text)
    .join('');
