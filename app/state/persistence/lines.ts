import { isPlainObject, type Patch } from './patches';

// `README.md` shows some lines.

const escapeChar = (char: string) => `\\u${char.charCodeAt(0).toString(16).padStart(4, '0')}`;

/** ASCII only, so that offsets in a text are offsets in its file. */
const toJson = (value: unknown) => JSON.stringify(value).replace(/[\u0080-\uffff]/g, escapeChar);

/** From this length on, summing four characters at a time is faster, though they must be encoded. */
const MIN_ENCODED_LENGTH = 4096;

function getChecksum(text: string) {
  let sum = 0;
  if (text.length < MIN_ENCODED_LENGTH) {
    for (let index = 0; index < text.length; index++) sum = (sum * 31 + text.charCodeAt(index)) | 0;
  } else {
    const words = new Int32Array(Math.ceil(text.length / 4));
    new TextEncoder().encodeInto(text, new Uint8Array(words.buffer));
    sum = text.length;
    for (let index = 0; index < words.length; index++) sum = (sum * 31 + words[index]!) | 0;
  }
  return (sum >>> 0).toString(36).padStart(7, '0');
}

/** Two line breaks: if one is damaged, the other still separates the lines. */
export const LINE_END = '\n\n';

/** Long lines are parsed faster, but if one is damaged, all of its records are lost. */
const MIN_LINE_LENGTH = 8192;

/** Distributes the patches over several lines. */
export function* encodeLines(patches: Patch[], minLength = MIN_LINE_LENGTH) {
  let text = '';
  for (const [index, patch] of patches.entries()) {
    text += (text ? ',' : ',[') + toJson(patch);
    if (text.length < minLength && index < patches.length - 1) continue;
    yield `${text},["${getChecksum(text)}"]]${LINE_END}`;
    text = '';
  }
}

export const encodeLine = (patches: Patch[]) => [...encodeLines(patches, Infinity)].join('');

const toVersionJson = (version: unknown) =>
  toJson({ version, sum: getChecksum(`The version is ${version}`) });

export const encodeVersion = (version: unknown, start = ',') =>
  start + toVersionJson(version) + LINE_END;

const CHECKSUM = /^,\["(\w{7})"\]\]$/;
const CHECKSUM_LENGTH = ',["0k3f9a2"]]'.length;

export function isChecksumValid(line: string) {
  const [, checksum] = CHECKSUM.exec(line.slice(-CHECKSUM_LENGTH)) ?? [];
  return checksum !== undefined && checksum === getChecksum(line.slice(0, -CHECKSUM_LENGTH));
}

/** Early app versions stored no checksums. */
const LAST_VERSION_WITHOUT_CHECKSUMS = 6;

const isPatch = (value: unknown): value is Patch => Array.isArray(value) && Array.isArray(value[0]);

/** Returns the patches of a line, or throws if it is damaged. */
export function decodeLine(line: string): Patch[] {
  const value: unknown = JSON.parse(line.slice(1));
  if (isChecksumValid(line)) return (value as Patch[]).slice(0, -1);
  if (isPlainObject(value)) {
    const { version, sum } = value;
    const isOld = !sum && Number(version) <= LAST_VERSION_WITHOUT_CHECKSUMS;
    const json = isOld ? toJson({ version }) : toVersionJson(version);
    if (line.slice(1) === json) return [[['version'], version]];
  } else if (isPatch(value)) {
    const patches = isPatch(value[0]) ? (value as unknown[]) : [value];
    if (patches.every(isPatch)) return patches;
  }
  throw new Error('The line is damaged');
}
