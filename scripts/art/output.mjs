/** Where pictures go, and in which form. */

import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { render, svg } from './paint.mjs';

/** Wide soft gradients: at the usual quality their blocks could be seen. */
const FINE = ['home/sky.webp'];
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

/** One picture: `content` drawn in a box of `size`, saved `width` pixels wide. */
export async function save(path, [width, height], content, pixels) {
  const large = render(svg(width, height, content), pixels * FINER).asPng();
  const image = sharp(large).resize(pixels);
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
            quality: FINE.includes(path) ? 98 : 80,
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
  [width, height],
  frames,
  pixels,
  { frameMs, durationMs, loop = 1, alphaQuality = 55 },
) {
  const pngs = await Promise.all(
    frames.map(content =>
      sharp(render(svg(width, height, content), pixels * FINER).asPng())
        .resize(pixels)
        .png()
        .toBuffer(),
    ),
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
