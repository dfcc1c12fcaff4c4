export interface TextRun {
  text: string;
  /** Undefined for text outside of tags. */
  tag?: string;
}

const TAG_PATTERN = /<(\w+)>(.*?)<\/\1>/gs;
const PLACEHOLDER_PATTERN = /\{\{(\w+)\}\}/g;

/** Splits a text at its paired tags, such as `Last <mono>20</mono> min`. */
export function parseTags(text: string): TextRun[] {
  const runs: TextRun[] = [];
  let end = 0;
  for (const match of text.matchAll(TAG_PATTERN)) {
    if (match.index > end) runs.push({ text: text.slice(end, match.index) });
    runs.push({ tag: match[1], text: match[2] ?? '' });
    end = match.index + match[0].length;
  }
  if (end < text.length) runs.push({ text: text.slice(end) });
  return runs;
}

/** Fills placeholders. Those without a value remain unchanged. */
export const fillPlaceholders = (text: string, values: Record<string, string | number>): string =>
  text.replace(PLACEHOLDER_PATTERN, (placeholder, name: string) =>
    String(values[name] ?? placeholder),
  );

/** Removes the tags of a text, for example for screen readers. */
export const stripTags = (text: string): string =>
  parseTags(text)
    .map(run => run.text)
    .join('');
