import { type Patch } from './patches';

const escapeLetter = (letter: string) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** Escapes non-ASCII characters: string offsets equal file offsets, and strings use less memory. */
const toJson = (value: unknown) => JSON.stringify(value).replace(/[\u0080-\uffff]/g, escapeLetter);

/** From this length on, encoding the text to sum four characters at a time is faster. */
const LONG = 4096;

function sumOfLetters(text: string) {
  let sum = 0;
  for (let at = 0; at < text.length; at++) sum = (sum * 31 + text.charCodeAt(at)) | 0;
  return sum;
}

/** Startup waits for the checksum of the archive index, which can have millions of characters. */
function sumOfWords(text: string) {
  const words = new Int32Array(Math.ceil(text.length / 4));
  new TextEncoder().encodeInto(text, new Uint8Array(words.buffer));
  let sum = text.length;
  for (let at = 0; at < words.length; at++) sum = (Math.imul(sum, 31) + words[at]!) | 0;
  return sum;
}

const checksum = (text: string) =>
  ((text.length < LONG ? sumOfLetters(text) : sumOfWords(text)) >>> 0)
    .toString(36)
    .padStart(7, '0');

/** Two line breaks: if one is damaged, the other still separates the lines. */
export const END = '\n\n';

export const versionEntry = (version: number) =>
  toJson({ version, sum: checksum(`The version is ${version}`) });

const SUM = /^,\["(\w{7})"\]\]$/;
const SUM_LENGTH = ',["0k3f9a2"]]'.length;

export function encodeLine(edits: Patch[]) {
  const text = `,${toJson(edits).slice(0, -1)}`;
  return `${text},["${checksum(text)}"]]${END}`;
}

/** Returns the JSON of a line, or undefined without a checksum. Throws if that doesn't match. */
export function decodeLine(line: string): string | undefined {
  const [, sum] = SUM.exec(line.slice(-SUM_LENGTH)) ?? [];
  if (!sum) return undefined;
  const text = line.slice(0, -SUM_LENGTH);
  if (checksum(text) !== sum) throw new Error('The line is damaged');
  return `${text.slice(1)}]`;
}

export function isLineValid(line: string) {
  try {
    const isVersion =
      line[1] === '{' && line.slice(1) === versionEntry(JSON.parse(line.slice(1)).version);
    return isVersion || decodeLine(line) !== undefined;
  } catch {
    return false;
  }
}
