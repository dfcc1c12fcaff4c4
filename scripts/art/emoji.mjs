/** Open-source images of foods and objects, positioned by their centre. */

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { id, transform } from './svg.mjs';

const set = JSON.parse(
  readFileSync(
    createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json'),
    'utf8',
  ),
);

export function emoji(name, x, y, size, turn = 0, flip = false) {
  const icon = set.icons[name];
  if (!icon) throw new Error(`The open set has no ${name}`);
  const box = icon.width ?? set.width;
  const own = id();
  const body = icon.body
    .replace(/id="([^"]+)"/g, `id="${own}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${own}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${own}$1"`);
  const scale = size / box;
  return transform(`<g transform="translate(${-box / 2} ${-box / 2})">${body}</g>`, {
    x,
    y,
    turn,
    scaleX: flip ? -scale : scale,
    scaleY: scale,
  });
}
