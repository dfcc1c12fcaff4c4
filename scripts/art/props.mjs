/** Cards, bars and phones that several scenes hold. */

import { clipped, ellipsePath, placed, shadowed, volume } from './paint.mjs';
import { WHITE } from './stage.mjs';

export const card = (x, y, width, height, content = '', turn = 0) =>
  placed(
    shadowed(
      `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${Math.min(width, height) * 0.16}" fill="${WHITE}"/>`,
      { y: 6, blur: 9, opacity: 0.16 },
    ) + content,
    { x, y, turn },
  );
export const bar = (x, y, width, color, height = 8) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${height / 2}" fill="${color}"/>`;

/** A phone that shows one thing. */
export const phone = (x, y, height, content, turn = 0) => {
  const width = height * 0.5;
  const body = `M${-width / 2 + 20} ${-height / 2}H${width / 2 - 20}Q${width / 2} ${-height / 2} ${width / 2} ${-height / 2 + 20}V${height / 2 - 20}Q${width / 2} ${height / 2} ${width / 2 - 20} ${height / 2}H${-width / 2 + 20}Q${-width / 2} ${height / 2} ${-width / 2} ${height / 2 - 20}V${-height / 2 + 20}Q${-width / 2} ${-height / 2} ${-width / 2 + 20} ${-height / 2}Z`;
  return placed(
    shadowed(volume(body, '#3B3A52', { shade: 0.2 }), { y: 10, blur: 12, opacity: 0.3 }) +
      placed(`<path d="${body}" fill="#FFFDF8"/>`, { scaleX: 0.92, scaleY: 0.955 }) +
      clipped(ellipsePath(0, 0, width, height), content) +
      bar(-width * 0.12, -height / 2 + 11, width * 0.24, '#3B3A52', 6),
    { x, y, turn },
  );
};
export const brackets = (r, color = '#FF9900', weight = 6) =>
  `<path d="M${-r} ${-r * 0.55}V${-r * 0.8}Q${-r} ${-r} ${-r * 0.8} ${-r}H${-r * 0.55}M${r * 0.55} ${-r}H${r * 0.8}Q${r} ${-r} ${r} ${-r * 0.8}V${-r * 0.55}M${r} ${r * 0.55}V${r * 0.8}Q${r} ${r} ${r * 0.8} ${r}H${r * 0.55}M${-r * 0.55} ${r}H${-r * 0.8}Q${-r} ${r} ${-r} ${r * 0.8}V${r * 0.55}" fill="none" stroke="${color}" stroke-width="${weight}" stroke-linecap="round"/>`;
