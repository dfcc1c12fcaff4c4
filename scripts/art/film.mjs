/** Draws films frame by frame and hands them to ffmpeg. */

import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, statSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import { render, svg } from './paint.mjs';

const root = fileURLToPath(new URL('../../', import.meta.url));

export function needFfmpeg() {
  if (spawnSync('ffmpeg', ['-version']).status === 0) return;
  console.error('Films are made with ffmpeg, which is missing: apt-get install -y ffmpeg');
  process.exit(1);
}

/** A drawing made once, to be moved about in many frames. */
export function still([width, height], content, finer = 2) {
  const png = render(svg(width, height, content), Math.round(width * finer)).asPng();
  return `<image width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/>`;
}

/** A silent film of `count` frames, each drawn by `draw(index)` in a box of `size`. */
export async function saveFilm(path, { size, pixels, count, rate, quality, keyEvery, draw }) {
  const [width, height] = size;
  const file = `${root}${path}`;
  const scale = pixels / width;
  mkdirSync(dirname(file), { recursive: true });
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-loglevel', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba'],
      ...['-s', `${pixels}x${Math.round(height * scale)}`, '-r', String(rate), '-i', '-'],
      ...['-an', '-c:v', 'libx264', '-preset', 'slow', '-tune', 'animation'],
      ...['-crf', String(quality), '-g', String(keyEvery ?? count), '-pix_fmt', 'yuv420p'],
      ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
      ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-movflags', '+faststart', file],
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const ended = once(encoder, 'close');
  let last;
  for (let index = 0; index < count; index += 1) {
    const content = draw(index);
    if (content !== last?.content) {
      const { pixels: data } = new Resvg(svg(width, height, content), {
        fitTo: { mode: 'width', value: pixels },
        font: { loadSystemFonts: false },
      }).render();
      last = { content, data };
    }
    if (!encoder.stdin.write(last.data)) await once(encoder.stdin, 'drain');
    if (index % 1000 === 999) console.log(`${path}: ${index + 1} of ${count} frames`);
  }
  encoder.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg ended with ${code} for ${path}`);
  console.log(`${path} ${(statSync(file).size / 1024).toFixed(0)} KB`);
}
