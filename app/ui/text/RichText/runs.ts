export interface Run {
  text: string;
  /** Undefined for text outside of tags. */
  tag?: string;
}

const TAGGED = /<(\w+)>(.*?)<\/\1>/gs;
const PLACEHOLDER = /\{\{(\w+)\}\}/g;

/** Splits a text at its paired tags, such as `Last <mono>20</mono> min`. */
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

/** Fills placeholders. Those without a value remain unchanged. */
export const fillPlaceholders = (text: string, values: Record<string, string | number>): string =>
  text.replace(PLACEHOLDER, (placeholder, name: string) => String(values[name] ?? placeholder));

/** Removes the tags of a text, for example for screen readers. */
export const stripTags = (text: string): string =>
  parseTags(text)
    .map(run => run.text)
    .join('');
