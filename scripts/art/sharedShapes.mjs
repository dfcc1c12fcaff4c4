/** Elements shared by the images of several screens. */

import { emoji } from './emoji.mjs';
import { groundShadow, mascot } from './mascots.mjs';
import {
  WHITE,
  ball,
  withBlur,
  clip,
  ellipsePath,
  line,
  linear,
  lighten,
  mix,
  transform,
  radial,
  roundedPath,
  withShadow,
  shadedShape,
} from './svg.mjs';
import { DISHES } from './dishImages.mjs';

/** Images by path: box, width of the file in pixels, and content. */
export const IMAGES = {};
export const addImage = (path, size, pixels, ...content) => {
  IMAGES[path] = { size, pixels, content: content.join('') };
};

export const emojiWithShadow = (name, x, y, size, rotation, flip) =>
  withShadow(emoji(name, x, y, size, rotation, flip), {
    y: size * 0.045,
    blur: size * 0.04,
    opacity: 0.26,
  });

export const emojiOnGround = (name, x, y, size, rotation) =>
  withBlur(
    `<ellipse cx="${x}" cy="${y + size * 0.47}" rx="${size * 0.4}" ry="${size * 0.07}" fill="#5A2B5E" opacity="0.28"/>`,
    size * 0.035,
  ) + emoji(name, x, y, size, rotation);

/** A dish of the meal plan without the table. */
export const dish = (id, x, y, size) =>
  withShadow(
    transform(clip(ellipsePath(256, 256, 241), DISHES[id]), {
      x: x - size / 2,
      y: y - size / 2,
      scale: size / 512,
    }),
    { y: size * 0.04, blur: size * 0.04, opacity: 0.26 },
  );

export const mascotWithShadow = (name, x, y, size, pose) =>
  transform(groundShadow(pose) + mascot(name, pose), {
    x: x - size / 2,
    y: y - size,
    scale: size / 400,
  });

export function sparkle(x, y, r, color = '#FFD25A') {
  const k = r * 0.2;
  return `<path d="M${x} ${y - r}Q${x + k} ${y - k} ${x + r} ${y}Q${x + k} ${y + k} ${x} ${y + r}Q${x - k} ${y + k} ${x - r} ${y}Q${x - k} ${y - k} ${x} ${y - r}Z" fill="${color}"/>`;
}

export function star(x, y, r, rotation = 0, color = '#FFC428') {
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = (Math.PI / 5) * i - Math.PI / 2;
    const q = i % 2 ? r * 0.52 : r * 0.9;
    return `${(Math.cos(a) * q).toFixed(1)} ${(Math.sin(a) * q).toFixed(1)}`;
  });
  const d = `M${points.join('L')}Z`;
  const { url, def } = radial([
    lighten(color, 0.55),
    color,
    color === WHITE ? '#D6C8FF' : mix(color, '#F0662E', 0.45),
  ]);
  return transform(
    `${def}<path d="${d}" fill="${url}" stroke="${url}" stroke-width="${r * 0.24}" stroke-linejoin="round"/><ellipse cx="${-r * 0.22}" cy="${-r * 0.26}" rx="${r * 0.2}" ry="${r * 0.1}" fill="${WHITE}" opacity="0.55" transform="rotate(-36 ${-r * 0.22} ${-r * 0.26})"/>`,
    { x, y, rotation },
  );
}

export const badge = (color, mark) =>
  withShadow(ball(48, 46, 40, color), { y: 3, blur: 3, opacity: 0.3 }) + line(mark, WHITE, 9);
export const CHECK = 'M31 47L43 59L66 35';
export const CROSS = 'M34 32L62 60M62 32L34 60';

export const heartTile = heart =>
  withShadow(shadedShape(roundedPath(128, 128, 22, 8, 8), WHITE, { shade: 0.06 }), {
    y: 4,
    blur: 5,
    opacity: 0.2,
  }) + heart;
export const HEART =
  'M72 112C40 90 26 74 26 56C26 42 36 34 48 34C58 34 67 39 72 48C77 39 86 34 96 34C108 34 118 42 118 56C118 74 104 90 72 112Z';
export const gradientHeart = () => {
  const { url, def } = linear(['#4C85FF', '#38B6C8', '#59B74F'], { x2: 1, y2: 0.4 });
  return `${def}<path d="${HEART}" fill="none" stroke="${url}" stroke-width="15" stroke-linejoin="round"/>`;
};

export const card = (x, y, width, height, content = '', rotation = 0) =>
  transform(
    withShadow(
      `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${Math.min(width, height) * 0.16}" fill="${WHITE}"/>`,
      { y: 6, blur: 9, opacity: 0.16 },
    ) + content,
    { x, y, rotation },
  );
export const bar = (x, y, width, color, height = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`;

export const phone = (x, y, height, content, rotation = 0) => {
  const width = height * 0.5;
  const body = `M${-width / 2 + 20} ${-height / 2}H${width / 2 - 20}Q${width / 2} ${-height / 2} ${width / 2} ${-height / 2 + 20}V${height / 2 - 20}Q${width / 2} ${height / 2} ${width / 2 - 20} ${height / 2}H${-width / 2 + 20}Q${-width / 2} ${height / 2} ${-width / 2} ${height / 2 - 20}V${-height / 2 + 20}Q${-width / 2} ${-height / 2} ${-width / 2 + 20} ${-height / 2}Z`;
  return transform(
    withShadow(shadedShape(body, '#3B3A52', { shade: 0.2 }), { y: 10, blur: 12, opacity: 0.3 }) +
      transform(`<path d="${body}" fill="#FFFDF8"/>`, { scaleX: 0.92, scaleY: 0.955 }) +
      clip(ellipsePath(0, 0, width, height), content) +
      bar(-width * 0.12, -height / 2 + 11, width * 0.24, '#3B3A52', 6),
    { x, y, rotation },
  );
};
export const viewfinderCorners = (r, color = '#FF9900', weight = 6) =>
  line(
    `M${-r} ${-r * 0.55}V${-r * 0.8}Q${-r} ${-r} ${-r * 0.8} ${-r}H${-r * 0.55}M${r * 0.55} ${-r}H${r * 0.8}Q${r} ${-r} ${r} ${-r * 0.8}V${-r * 0.55}M${r} ${r * 0.55}V${r * 0.8}Q${r} ${r} ${r * 0.8} ${r}H${r * 0.55}M${-r * 0.55} ${r}H${-r * 0.8}Q${-r} ${r} ${-r} ${r * 0.8}V${r * 0.55}`,
    color,
    weight,
  );
