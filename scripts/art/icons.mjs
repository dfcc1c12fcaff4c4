/** Writes app/ui/icons/glyphs.ts and app/ui/icons/Icons.ts from icons.table.mjs. */

import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import svgpath from 'svgpath';
import { DRAWINGS } from './drawings.mjs';
import { HOME, ICONS, NAMED } from './icons.table.mjs';

const openSet = JSON.parse(
  readFileSync(createRequire(import.meta.url).resolve('@iconify-json/ph/icons.json'), 'utf8'),
).icons;
const target = new URL('../../app/ui/icons/', import.meta.url);
const MADE =
  '// Made by scripts/art/icons.mjs; change icons.table.mjs or drawings.mjs there instead.\n\n';

const glyphs = new Map();

const camel = name => name.replace(/-(\w)/g, (_, letter) => letter.toUpperCase());
const text = value => `'${value}'`;

function compact(d, transform, decimals) {
  const path = svgpath(d);
  if (transform) path.transform(transform);
  return path.round(decimals).toString();
}

function pathsOf(name) {
  const icon = openSet[name];
  if (!icon) throw new Error(`The open set has no ${name}`);
  return [...icon.body.matchAll(/<path[^>]*?\sd="([^"]+)"/g)].map(([, d]) => ({ d }));
}

function shapeSource({ d, line, transform, color, opacity, weight, edge }, decimals) {
  const path = text(compact(d ?? line, transform, decimals));
  if (d && !color && !opacity && !edge) return path;
  const fields = [`${d ? 'd' : 'line'}: ${path}`];
  if (color) fields.push(`color: ${text(color)}`);
  if (opacity) fields.push(`opacity: ${opacity}`);
  if (weight ?? edge) fields.push(`weight: ${weight ?? edge}`);
  return `{ ${fields.join(', ')} }`;
}

function addGlyph(entry) {
  const { drawing, disc } = entry;
  const own = drawing.startsWith('own:');
  const name = `${own ? drawing.slice(4) : camel(drawing)}${disc ? 'Disc' : ''}`;
  if (glyphs.has(name)) return name;

  const drawn = own ? DRAWINGS[drawing.slice(4)] : pathsOf(drawing);
  if (!drawn) throw new Error(`There is no drawing ${drawing}`);
  const {
    box = [256, 256],
    shapes,
    stretch,
    slice,
  } = Array.isArray(drawn) ? { shapes: drawn } : drawn;
  const all = disc
    ? [
        { d: 'M0 128a128 128 0 1 0 256 0a128 128 0 1 0 -256 0Z', color: disc },
        ...shapes.map(shape => ({ ...shape, transform: 'translate(56 56) scale(0.5625)' })),
      ]
    : shapes;

  const decimals = box[0] >= 256 ? 1 : 2;
  const fit = stretch ? ", fit: 'none'" : slice ? ", fit: 'xMinYMid slice'" : '';
  const parts = all.map(shape => shapeSource(shape, decimals)).join(', ');
  glyphs.set(name, `{ box: [${box.join(', ')}]${fit}, shapes: [${parts}] }`);
  return name;
}

function iconSource(entry, groupSize) {
  const icon = typeof entry === 'string' ? { drawing: entry } : entry;
  const size = icon.size ?? groupSize;
  const fields = [];
  if (size) fields.push(`size: ${size}`);
  if (icon.color) fields.push(`color: ${text(icon.color)}`);
  if (icon.scale) fields.push(`scale: ${icon.scale}`);
  if (icon.points) fields.push('points: true');
  return `drawIcon(glyphs.${addGlyph(icon)}${fields.length ? `, { ${fields.join(', ')} }` : ''})`;
}

const members = (icons, size) =>
  Object.entries(icons).map(([name, entry]) => `${name}: ${iconSource(entry, size)},`);

const groups = Object.entries(ICONS).map(
  ([group, icons]) => `${group}: {\n${members(icons, Number(group.slice(2))).join('\n')}\n},`,
);

const icons = `${MADE}import { drawIcon } from './drawIcon';
import { glyphs } from './glyphs';

/** Every pictogram of the interface, by nominal size and name; drawings without a group stand last. */
export const Icons = {
${groups.join('\n')}
${members(NAMED).join('\n')}
};

/** The small marks that only the home screen draws. */
export const HomeIcons = {
${members(HOME).join('\n')}
};
`;

const glyphSource = [...glyphs].map(([name, source]) => `  ${name}: ${source},`).join('\n');

writeFileSync(new URL('Icons.ts', target), icons);
writeFileSync(
  new URL('glyphs.ts', target),
  `${MADE}import type { Glyph } from './drawIcon';\n\nexport const glyphs = {\n${glyphSource}\n} satisfies Record<string, Glyph>;\n`,
);
console.log(`${glyphs.size} drawings written`);
