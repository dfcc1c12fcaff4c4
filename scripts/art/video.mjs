/** Renders videos frame by frame with ffmpeg. */

import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, statSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { render, svg } from './svg.mjs';

const root = fileURLToPath(new URL('../../', import.meta.url));

export function requireFfmpeg() {
  if (spawnSync('ffmpeg', ['-version']).status === 0) return;
  console.error('ffmpeg encodes the videos, but is missing: apt-get install -y ffmpeg');
  process.exit(1);
}

/** Renders content once, to reuse it in many frames. */
export function rasterize([width, height], content) {
  const png = render(svg(width, height, content), Math.round(width * 2)).asPng();
  return `<image width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/>`;
}

const renderPixels = (content, size, pixels) => render(svg(...size, content), pixels).pixels;

/** Composites a drawing, whose colours are premultiplied by alpha, over a background. */
function compositeOver(background, drawing) {
  const frame = Buffer.from(background);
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
 * Encodes a silent video of `count` frames over the same `scenery`. `draw(index)` returns the
 * content of a frame, and a key that only changes with it.
 */
export async function encodeVideo(
  path,
  { size, pixels, count, rate, quality, keyframeInterval = count, scenery = '', draw },
) {
  const file = `${root}${path}`;
  const height = Math.round((size[1] * pixels) / size[0]);
  mkdirSync(dirname(file), { recursive: true });
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-loglevel', 'error', '-y', '-f', 'rawvideo', '-pix_fmt', 'rgba'],
      ...['-s', `${pixels}x${height}`, '-r', String(rate), '-i', '-'],
      ...['-an', '-c:v', 'libx264', '-preset', 'slow', '-tune', 'animation'],
      ...['-crf', String(quality), '-g', String(keyframeInterval), '-pix_fmt', 'yuv420p'],
      ...['-colorspace', 'bt709', '-color_primaries', 'bt709', '-color_trc', 'bt709'],
      ...['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-movflags', '+faststart', file],
    ],
    { stdio: ['pipe', 'inherit', 'inherit'] },
  );
  const ended = once(encoder, 'close');
  const background = renderPixels(scenery, size, pixels);
  let last;
  for (let index = 0; index < count; index += 1) {
    const { key, content } = draw(index);
    if (!last || key !== last.key) {
      last = { key, frame: compositeOver(background, renderPixels(content(), size, pixels)) };
    }
    if (!encoder.stdin.write(last.frame)) await once(encoder.stdin, 'drain');
    if (index % 1000 === 999) console.log(`${path}: ${index + 1} of ${count} frames`);
  }
  encoder.stdin.end();
  const [code] = await ended;
  if (code !== 0) throw new Error(`ffmpeg ended with ${code} for ${path}`);
  console.log(`${path} ${(statSync(file).size / 1024).toFixed(0)} KB`);
}
