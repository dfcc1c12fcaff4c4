/**
 * SVG helpers with the shared style of all images: light from the upper left, soft round volumes,
 * plum shadows, no outlines.
 */

import { Resvg } from '@resvg/resvg-js';

export const WHITE = '#FFFFFF';
export const INK = '#2A2433';
export const PLUM = '#5A2B5E';

const channels = hex => [1, 3, 5].map(i => parseInt(hex.slice(i, i + 2), 16));

export function mix(a, b, amount) {
  const other = channels(b);
  const mixed = channels(a).map((v, i) => Math.round(v + (other[i] - v) * amount));
  return `#${mixed.map(v => v.toString(16).padStart(2, '0')).join('')}`;
}
export const lighten = (color, amount) => mix(color, '#FFFDF2', amount);
/** Pale colours get a warm shade, because plum would make white food look grey. */
export function darken(color, amount) {
  const [r, g, b] = channels(color);
  return r * 0.3 + g * 0.59 + b * 0.11 > 205
    ? mix(color, '#C98F62', amount * 0.85)
    : mix(color, PLUM, amount);
}

let lastId = 0;
export const createId = () => `p${(lastId += 1).toString(36)}`;

/** Pseudo-random numbers, so that images are reproducible. */
export function seededRandom(seed) {
  let state = [...String(seed)].reduce((sum, c) => (sum * 31 + c.charCodeAt(0)) | 0, 7) >>> 0;
  return (from = 0, to = 1) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return from + (state / 4294967296) * (to - from);
  };
}

/** Colours at equal distances, or stops as [offset, colour, opacity]. */
function gradient(element, attributes, stops) {
  const name = createId();
  const elements = stops.map((stop, i) => {
    const [offset, color, opacity = 1] = Array.isArray(stop)
      ? stop
      : [i / (stops.length - 1), stop];
    return `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`;
  });
  return {
    url: `url(#${name})`,
    def: `<${element} id="${name}" ${attributes}>${elements.join('')}</${element}>`,
  };
}
export const radial = (stops, { cx = 0.35, cy = 0.28, r = 0.85 } = {}) =>
  gradient('radialGradient', `cx="${cx}" cy="${cy}" r="${r}"`, stops);
export const linear = (stops, { x1 = 0, y1 = 0, x2 = 0, y2 = 1 } = {}) =>
  gradient('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stops);

export function gradientBackground(stops, [width, height], direction) {
  const { url, def } = linear(stops, direction);
  return `${def}<rect width="${width}" height="${height}" fill="${url}"/>`;
}

export function glow(x, y, r, color = WHITE, opacity = 0.8) {
  const { url, def } = radial(
    [
      [0, color, opacity],
      [1, color, 0],
    ],
    { cx: 0.5, cy: 0.5, r: 0.5 },
  );
  return `${def}<circle cx="${x}" cy="${y}" r="${r}" fill="${url}"/>`;
}

export const ellipsePath = (x, y, rx, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

export function roundedPath(width, height, r, x = 0, y = 0) {
  const [right, bottom] = [x + width, y + height];
  const corner = `A${r} ${r} 0 0 1`;
  return `M${x + r} ${y}H${right - r}${corner} ${right} ${y + r}V${bottom - r}${corner} ${right - r} ${bottom}H${x + r}${corner} ${x} ${bottom - r}V${y + r}${corner} ${x + r} ${y}Z`;
}

/** Parses "x,y x,y". */
export const points = text => text.split(' ').map(point => point.split(',').map(Number));

export const line = (d, color, width, attributes = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${attributes}/>`;

/** Fills an outline as a round volume with highlight and shade. */
export function shadedShape(d, color, { light = 0.38, shade = 0.3 } = {}) {
  const { url, def } = radial([lighten(color, light), color, darken(color, shade)]);
  return `${def}<path d="${d}" fill="${url}"/>`;
}

export const ball = (x, y, rx, color, ry = rx, shading) =>
  shadedShape(ellipsePath(x, y, rx, ry), color, shading);

export function withBlur(content, deviation) {
  const name = createId();
  return `<filter id="${name}" x="-60%" y="-60%" width="220%" height="220%"><feGaussianBlur stdDeviation="${deviation}"/></filter><g filter="url(#${name})">${content}</g>`;
}

export function clip(d, content) {
  const name = createId();
  return `<clipPath id="${name}"><path d="${d}"/></clipPath><g clip-path="url(#${name})">${content}</g>`;
}

export function withShadow(content, { y, blur, opacity = 0.28, color = PLUM }) {
  const name = createId();
  return `<filter id="${name}" x="-40%" y="-40%" width="180%" height="190%"><feDropShadow dx="0" dy="${y}" stdDeviation="${blur}" flood-color="${color}" flood-opacity="${opacity}"/></filter><g filter="url(#${name})">${content}</g>`;
}

export function transform(
  content,
  { x = 0, y = 0, scale = 1, scaleX = scale, scaleY = scale, rotation = 0 },
) {
  return `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${rotation.toFixed(2)}) scale(${scaleX.toFixed(4)} ${scaleY.toFixed(4)})">${content}</g>`;
}

export const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${content}</svg>`;

export const render = (source, width) =>
  new Resvg(source, {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  }).render();
