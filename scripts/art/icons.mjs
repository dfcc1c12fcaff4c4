/** Generates app/ui/icons/glyphs.ts with the open-source icons that Icons.ts uses. */

import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import svgpath from 'svgpath';

const openSet = createRequire(import.meta.url).resolve('@iconify-json/ph/icons.json');
const folder = new URL('../../app/ui/icons/', import.meta.url);

/**
 * The lookbehind leaves out the prefix, and the set merges repeated uses of an icon.
 */
const named = new Set(readFileSync(new URL('Icons.ts', folder), 'utf8').match(/(?<=glyphs\.)\w+/g));
const glyphs = [];
for (const [key, { body }] of Object.entries(JSON.parse(readFileSync(openSet, 'utf8')).icons)) {
  const name = key.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
  // delete is true just for wanted names, so it filters the icons and also ticks them off.
  if (!named.delete(name)) continue;
  const [, path] = body.match(/\sd="([^"]+)"/);
  glyphs.push(`${name}: '${svgpath(path).round(1)}',`);
}
// Names still in the set were not found. Throwing here, before the write, leaves the existing
// glyphs.ts untouched.
if (named.size) throw new Error(`The open set has no ${[...named].join(', ')}`);

writeFileSync(
  new URL('glyphs.ts', folder),
  `// Made by scripts/art/icons.mjs from the names in Icons.ts.\n\nexport const glyphs = {\n${glyphs.join('\n')}\n};\n`,
);
