import { renameSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const DIGITS =
  '0001101 0011001 0010011 0111101 0100011 0110001 0101111 0111011 0110111 0001011'.split(' ');
/** Which of the left digits are mirrored, by the first digit, which has no bars itself. */
const MIRRORED = '000000 001011 001101 001110 010011 011001 011100 010101 010110 011010'.split(' ');

const invert = (bars: string) => bars.replace(/[01]/g, bar => (bar === '0' ? '1' : '0'));
const reverse = (bars: string) => [...bars].reverse().join('');

/** Encodes an EAN-13 with its margins. A 1 is a dark bar. */
function encodeBars(code: string) {
  const [first, ...digits] = [...code].map(Number);
  const bars = digits.map(digit => DIGITS[digit]!);
  const left = bars
    .slice(0, 6)
    .map((bar, index) => (MIRRORED[first!]![index] === '1' ? reverse(invert(bar)) : bar));
  const right = bars.slice(6).map(invert);
  const margin = '0'.repeat(12);
  return `${margin}101${left.join('')}01010${right.join('')}101${margin}`;
}

const WIDTH = 640;
const HEIGHT = 480;
const BAR_WIDTH = 4;

/** Creates a video of a barcode for Chromium's fake camera, and returns its path. */
export function createBarcodeVideo(code: string): string {
  const shades = [...encodeBars(code)].flatMap(bar =>
    Array(BAR_WIDTH).fill(bar === '1' ? 20 : 235),
  );
  const offset = Math.floor((WIDTH - shades.length) / 2);
  const line = Buffer.alloc(WIDTH, 235);
  line.set(shades, offset);
  const frame = Buffer.concat([
    Buffer.from('FRAME\n'),
    ...Array<Buffer>(HEIGHT).fill(line),
    // The colour planes of a grey image
    Buffer.alloc((WIDTH * HEIGHT) / 2, 128),
  ]);
  const path = join(tmpdir(), `barcode-${code}.y4m`);
  const header = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F30:1 Ip A1:1 C420jpeg\n`);
  // Replaced atomically, because another worker may be reading the file.
  const temporaryPath = `${path}.${process.pid}`;
  writeFileSync(temporaryPath, Buffer.concat([header, frame, frame]));
  renameSync(temporaryPath, path);
  return path;
}
