/** Fluent Emoji (foods, people and objects), positioned by their centre. */

import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { createId, transform } from './svg.mjs';

const emojiSet = JSON.parse(
  readFileSync(
    createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json'),
    'utf8',
  ),
);

export function emoji(name, x, y, size, rotation = 0, flip = false) {
  const icon = emojiSet.icons[name];
  if (!icon) throw new Error(`Fluent Emoji has no ${name}`);
  const box = icon.width ?? emojiSet.width;
  const prefix = createId();
  const body = icon.body
    .replace(/id="([^"]+)"/g, `id="${prefix}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${prefix}$1"`);
  const scale = size / box;
  return transform(`<g transform="translate(${-box / 2} ${-box / 2})">${body}</g>`, {
    x,
    y,
    rotation,
    scaleX: flip ? -scale : scale,
    scaleY: scale,
  });
}
