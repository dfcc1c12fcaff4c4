/** Where pictures go, and in which form. */

import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { render, svg } from './svg.mjs';

/** Parts that lie on one another: their soft edges must not show steps. */
const FINE_EDGES = /^moving\/|^home\/sky/;

/** Masks in the open artwork have hard edges; drawing larger first makes them smooth. */
const FINER = 2;

const assets = fileURLToPath(new URL('../../app/assets/', import.meta.url));

function write(path, data) {
  const file = `${assets}${path}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
  console.log(`${path} ${(data.length / 1024).toFixed(1)} KB`);
}

const drawn = (size, content, pixels) =>
  sharp(render(svg(...size, content), pixels * FINER).asPng()).resize(pixels);

/** One picture: `content` drawn in a box of `size`, saved `pixels` wide. */
export async function save(path, size, content, pixels) {
  const image = drawn(size, content, pixels);
  write(
    path,
    await (
      path.endsWith('.png')
        ? image.png(
            path === 'app/icon.png'
              ? { compressionLevel: 9 }
              : { palette: true, quality: 92, effort: 10 },
          )
        : image.webp({
            // At the usual quality one could see the blocks of its wide soft gradient.
            quality: path === 'home/sky.webp' ? 98 : 80,
            alphaQuality: FINE_EDGES.test(path) ? 100 : 75,
            effort: 6,
            smartSubsample: true,
          })
    ).toBuffer(),
  );
}

/** Frames of equal length that play once and rest on the last; the last takes up what is left. */
export async function saveAnimation(
  path,
  size,
  frames,
  pixels,
  { frameMs, durationMs, loop = 1, alphaQuality = 55 },
) {
  const pngs = await Promise.all(
    frames.map(content => drawn(size, content, pixels).png().toBuffer()),
  );
  const delay = frames.map((_, i) =>
    i < frames.length - 1 ? frameMs : durationMs - frameMs * (frames.length - 1),
  );
  write(
    path,
    await sharp(pngs, { join: { animated: true } })
      .webp({ quality: 64, alphaQuality, effort: 6, loop, delay, minSize: true })
      .toBuffer(),
  );
}
