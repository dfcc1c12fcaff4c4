import { type Patch } from './patches';

const escapeChar = (char: string) => `\\u${char.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** ASCII only, so that string offsets equal file offsets and strings take half the memory. */
const toJson = (value: unknown) => JSON.stringify(value).replace(/[\u0080-\uffff]/g, escapeChar);

/** From this length on, encoding the text to sum four characters at a time is faster. */
const MIN_ENCODED_LENGTH = 4096;

function sumChars(text: string) {
  let sum = 0;
  for (let index = 0; index < text.length; index++) sum = (sum * 31 + text.charCodeAt(index)) | 0;
  return sum;
}

/** Startup waits for the checksum of the archive index, which can have millions of characters. */
function sumEncodedText(text: string) {
  const words = new Int32Array(Math.ceil(text.length / 4));
  new TextEncoder().encodeInto(text, new Uint8Array(words.buffer));
  let sum = text.length;
  for (let index = 0; index < words.length; index++) sum = (Math.imul(sum, 31) + words[index]!) | 0;
  return sum;
}

const checksum = (text: string) =>
  ((text.length < MIN_ENCODED_LENGTH ? sumChars(text) : sumEncodedText(text)) >>> 0)
    .toString(36)
    .padStart(7, '0');

/** Two line breaks: if one is damaged, the other still separates the lines. */
export const LINE_END = '\n\n';

export const encodeVersion = (version: number) =>
  toJson({ version, sum: checksum(`The version is ${version}`) });

const CHECKSUM = /^,\["(\w{7})"\]\]$/;
const CHECKSUM_LENGTH = ',["0k3f9a2"]]'.length;

export function encodeLine(patches: Patch[]) {
  const text = `,${toJson(patches).slice(0, -1)}`;
  return `${text},["${checksum(text)}"]]${LINE_END}`;
}

/** Returns the JSON of a line, or undefined without a checksum. Throws if that doesn't match. */
export function decodeLine(line: string): string | undefined {
  const [, sum] = CHECKSUM.exec(line.slice(-CHECKSUM_LENGTH)) ?? [];
  if (!sum) return undefined;
  const text = line.slice(0, -CHECKSUM_LENGTH);
  if (checksum(text) !== sum) throw new Error('The line is damaged');
  return `${text.slice(1)}]`;
}

export function isLineValid(line: string) {
  try {
    const isVersion =
      line[1] === '{' && line.slice(1) === encodeVersion(JSON.parse(line.slice(1)).version);
    return isVersion || decodeLine(line) !== undefined;
  } catch {
    return false;
  }
}
