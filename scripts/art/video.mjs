/** Draws films frame by frame and hands them to ffmpeg. */

import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, statSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { render, svg } from './svg.mjs';

const root = fileURLToPath(new URL('../../', import.meta.url));

export function needFfmpeg() {
  if (spawnSync('ffmpeg', ['-version']).status === 0) return;
  console.error('Films are made with ffmpeg, which is missing: apt-get install -y ffmpeg');
  process.exit(1);
}

/** A drawing made once, to be moved about in many frames. */
export function rasterize([width, height], content) {
  const png = render(svg(width, height, content), Math.round(width * 2)).asPng();
  return `<image width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/>`;
}

const draws = (content, size, pixels) => render(svg(...size, content), pixels).pixels;

/** Lays a drawing on what stands behind it; its colours hold their opacity already. */
function compositeOver(behind, drawing) {
  const frame = Buffer.from(behind);
  for (let i = 3; i < frame.length; i += 4) {
    const opacity = drawing[i];
    if (opacity === 0) continue;
    for (let c = i - 3; c < i; c += 1) {
      frame[c] = drawing[c] + (frame[c] * (255 - opacity)) / 255;
    }
  }
  return frame;
}

/**
 * A silent film of `count` frames, each drawn in a box of `size` before the same `scenery`.
 * `draw(index)` gives its content, and a key that stays the same while nothing changes.
 */
export async function encodeVideo(
  path,
  { size, pixels, count, rate, quality, keyEvery = count, scenery = '', draw },
) {
  const file = `${root}${path}`;
  const high = Math.round((size[1] * pixels) / size[0]);
  mkdirSync(dirname(file), { recursive: true });
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-loglevel', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba'],
      ...['-s', `${pixels}x${high}`, '-r', String(rate), '-i', '-'],
      ...['-an', '-c:v', 'libx264', '-preset', 'slow', '-tune', 'animation'],
      ...['-crf', String(quality), '-g', String(keyEvery), '-pix_fmt', 'yuv420p'],
      ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
      ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-movflags', '+faststart', file],
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const ended = once(encoder, 'close');
  const behind = draws(scenery, size, pixels);
  let last;
  for (let index = 0; index < count; index += 1) {
    const { key, content } = draw(index);
    if (!last || key !== last.key) {
      last = { key, frame: compositeOver(behind, draws(content(), size, pixels)) };
    }
    if (!encoder.stdin.write(last.frame)) await once(encoder.stdin, 'drain');
    if (index % 1000 === 999) console.log(`${path}: ${index + 1} of ${count} frames`);
  }
  encoder.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg ended with ${code} for ${path}`);
  console.log(`${path} ${(statSync(file).size / 1024).toFixed(0)} KB`);
}
