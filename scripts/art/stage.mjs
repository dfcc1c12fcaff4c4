/** What the scenes of the screens are put together from. */

import { emoji } from './emoji.mjs';
import { groundShadow, mascot } from './mascots.mjs';
import {
  ball,
  blurred,
  clipped,
  ellipsePath,
  lit,
  linear,
  mix,
  placed,
  radial,
  shadowed,
  volume,
} from './paint.mjs';
import { DISHES } from './recipes.mjs';

export const WHITE = '#FFFFFF';

// Parts that several pictures share

export const thing = (name, x, y, size, turn = 0, flip = false) =>
  shadowed(emoji(name, x, y, size, turn, flip), {
    y: size * 0.045,
    blur: size * 0.04,
    opacity: 0.26,
  });

/** A thing standing on the ground. */
export const standing = (name, x, y, size, turn = 0, flip = false) =>
  blurred(
    `<ellipse cx="${x}" cy="${y + size * 0.47}" rx="${size * 0.4}" ry="${size * 0.07}" fill="#5A2B5E" opacity="0.28"/>`,
    size * 0.035,
  ) + emoji(name, x, y, size, turn, flip);

/** A dish of the meal plan without its table. */
export const dish = (id, x, y, size) =>
  shadowed(
    placed(clipped(ellipsePath(256, 256, 241), DISHES[id]), {
      x: x - size / 2,
      y: y - size / 2,
      scale: size / 512,
    }),
    { y: size * 0.04, blur: size * 0.04, opacity: 0.26 },
  );

export const creature = (name, x, y, size, pose) =>
  placed(groundShadow(pose) + mascot(name, pose), {
    x: x - size / 2,
    y: y - size,
    scale: size / 400,
  });

export function ground([from, to], [width, height], direction) {
  const { url, def } = linear(
    [
      [0, from],
      [1, to],
    ],
    direction,
  );
  return `${def}<rect width="${width}" height="${height}" fill="${url}"/>`;
}

export function glow(x, y, r, color = WHITE, strength = 0.8) {
  const { url, def } = radial(
    [
      [0, color, strength],
      [1, color, 0],
    ],
    { cx: 0.5, cy: 0.5, r: 0.5 },
  );
  return `${def}<circle cx="${x}" cy="${y}" r="${r}" fill="${url}"/>`;
}

export function sparkle(x, y, r, color = '#FFD25A') {
  const k = r * 0.2;
  return `<path d="M${x} ${y - r}Q${x + k} ${y - k} ${x + r} ${y}Q${x + k} ${y + k} ${x} ${y + r}Q${x - k} ${y + k} ${x - r} ${y}Q${x - k} ${y - k} ${x} ${y - r}Z" fill="${color}"/>`;
}

export function star(x, y, r, turn = 0, color = '#FFC428') {
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = (Math.PI / 5) * i - Math.PI / 2;
    const q = i % 2 ? r * 0.52 : r * 0.9;
    return `${(Math.cos(a) * q).toFixed(1)} ${(Math.sin(a) * q).toFixed(1)}`;
  });
  const d = `M${points.join('L')}Z`;
  const { url, def } = radial([
    [0, lit(color, 0.55)],
    [0.5, color],
    [1, color === WHITE ? '#D6C8FF' : mix(color, '#F0662E', 0.45)],
  ]);
  return placed(
    `${def}<path d="${d}" fill="${url}" stroke="${url}" stroke-width="${r * 0.24}" stroke-linejoin="round"/><ellipse cx="${-r * 0.22}" cy="${-r * 0.26}" rx="${r * 0.2}" ry="${r * 0.1}" fill="${WHITE}" opacity="0.55" transform="rotate(-36 ${-r * 0.22} ${-r * 0.26})"/>`,
    { x, y, turn },
  );
}

export const badge = (color, mark) =>
  shadowed(ball(48, 46, 40, color), { y: 3, blur: 3, opacity: 0.3 }) +
  `<path d="${mark}" fill="none" stroke="${WHITE}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`;
export const CHECK = 'M31 47L43 59L66 35';
export const CROSS = 'M34 32L62 60M62 32L34 60';

export const heartTile = color =>
  shadowed(
    volume(
      'M30 8H114A22 22 0 0 1 136 30V114A22 22 0 0 1 114 136H30A22 22 0 0 1 8 114V30A22 22 0 0 1 30 8Z',
      WHITE,
      { shade: 0.06 },
    ),
    { y: 4, blur: 5, opacity: 0.2 },
  ) + color;
export const HEART =
  'M72 112C40 90 26 74 26 56C26 42 36 34 48 34C58 34 67 39 72 48C77 39 86 34 96 34C108 34 118 42 118 56C118 74 104 90 72 112Z';
export const halves = () => {
  const { url, def } = linear(
    [
      [0, '#4C85FF'],
      [0.5, '#38B6C8'],
      [1, '#59B74F'],
    ],
    { x2: 1, y2: 0.4 },
  );
  return `${def}<path d="${HEART}" fill="none" stroke="${url}" stroke-width="15" stroke-linejoin="round"/>`;
};
