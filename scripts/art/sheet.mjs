/** Draws every icon on one sheet to look at: node sheet.mjs OUT.png */

import { readFileSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';

const folder = new URL('../../app/ui/icons/', import.meta.url);
const body = file => readFileSync(new URL(file, folder), 'utf8').replace(/^import.*$/gm, '');
const source = `${body('glyphs.ts').replace(/ satisfies [^;]+/, '')}\n${body('Icons.ts')}`.replace(
  /export const/g,
  'var',
);
const drawIcon = (glyph, look = {}) => ({ glyph, look });
const { Icons, HomeIcons } = new Function('drawIcon', `${source}; return { Icons, HomeIcons };`)(
  drawIcon,
);

const CELL = 104;
const COLUMNS = 14;
const INK = '#222222';

function draw({ glyph, look }, x, y) {
  const [w, h] = glyph.box;
  const scale = look.scale ?? 1;
  const size = Math.min(look.size ?? w, 76);
  const k = (size / w) * scale;
  const weightOfSize = (look.size ?? 0) >= 32 ? 16 : 24;
  const shapes = glyph.shapes.map(shape => {
    const {
      d,
      line,
      color,
      opacity = 1,
      weight = line ? weightOfSize : 0,
    } = typeof shape === 'string' ? { d: shape } : shape;
    const paint = color ?? look.color ?? INK;
    return `<path d="${d ?? line}" fill="${d ? paint : 'none'}" opacity="${opacity}" ${weight ? `stroke="${paint}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"` : ''}/>`;
  });
  return `<g transform="translate(${x + (CELL - w * k) / 2} ${y + (84 - h * k) / 2}) scale(${k})">${shapes.join('')}</g>`;
}

const cells = [];
for (const [name, value] of [...Object.entries(Icons), ['home', HomeIcons]]) {
  if (value.glyph) cells.push([name, value]);
  else for (const [icon, drawn] of Object.entries(value)) cells.push([`${name}.${icon}`, drawn]);
}
const height = Math.ceil(cells.length / COLUMNS) * CELL;
const svg = cells.map(([name, icon], i) => {
  const [x, y] = [(i % COLUMNS) * CELL, Math.floor(i / COLUMNS) * CELL];
  return `${draw(icon, x, y)}<text x="${x + CELL / 2}" y="${y + 96}" text-anchor="middle" font-size="8" fill="#555">${name.slice(0, 26)}</text>`;
});
writeFileSync(
  process.argv[2],
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${CELL * COLUMNS}" height="${height}"><rect width="100%" height="100%" fill="#DDE3EA"/>${svg.join('')}</svg>`,
    { fitTo: { mode: 'zoom', value: 1.35 }, font: { loadSystemFonts: true } },
  )
    .render()
    .asPng(),
);
