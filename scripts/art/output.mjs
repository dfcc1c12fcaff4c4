/** Writes images and animations to app/assets. */

import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { render, svg } from './svg.mjs';

/** Layers that overlap need smooth alpha edges. */
const FINE_EDGES = /^layers\/|^home\/sky/;

/** Oversampling smooths the hard edges of masks in emoji. */
const OVERSAMPLING = 2;

const assets = fileURLToPath(new URL('../../app/assets/', import.meta.url));

function writeImage(path, data) {
  const file = `${assets}${path}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, data);
  console.log(`${path} ${(data.length / 1024).toFixed(1)} KB`);
}

const renderImage = (size, content, pixels) =>
  sharp(render(svg(...size, content), pixels * OVERSAMPLING).asPng()).resize(pixels);

/** Saves an image. `content` has a box of `size`, `pixels` is the width of the file. */
export async function save(path, size, content, pixels) {
  const image = renderImage(size, content, pixels);
  writeImage(
    path,
    await (
      path.endsWith('.png')
        ? image.png(
            path === 'app/icon.png'
              ? { compressionLevel: 9 }
              : { palette: true, quality: 92, effort: 10 },
          )
        : image.webp({
            // The default quality would show blocks in its wide gradient.
            quality: path === 'home/sky.webp' ? 98 : 80,
            alphaQuality: FINE_EDGES.test(path) ? 100 : 75,
            effort: 6,
            smartSubsample: true,
          })
    ).toBuffer(),
  );
}

/** Saves frames of equal length. The last one lasts for the rest of `durationMs`. */
export async function saveAnimation(
  path,
  size,
  frames,
  pixels,
  { frameMs, durationMs, loop = 1, alphaQuality = 55 },
) {
  const pngs = await Promise.all(
    frames.map(content => renderImage(size, content, pixels).png().toBuffer()),
  );
  const delay = frames.map((_, i) =>
    i < frames.length - 1 ? frameMs : durationMs - frameMs * (frames.length - 1),
  );
  writeImage(
    path,
    await sharp(pngs, { join: { animated: true } })
      .webp({ quality: 64, alphaQuality, effort: 6, loop, delay, minSize: true })
      .toBuffer(),
  );
}
