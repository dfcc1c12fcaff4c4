/** Writes the small looping animations. */

import { emoji } from './emoji.mjs';
import { saveAnimation } from './output.mjs';
import { transform } from './svg.mjs';
import { sparkle } from './sharedShapes.mjs';

const FRAME_MS = 42;
const wave = (t, times = 1, shift = 0) => Math.sin((t * times + shift) * Math.PI * 2);
const bounce = t => Math.abs(Math.sin(t * Math.PI * 2));

const transformAround = (x, y, content, { dx = 0, dy = 0, rotation = 0, scaleX = 1, scaleY = 1 }) =>
  transform(transform(content, { x: -x, y: -y }), {
    x: x + dx,
    y: y + dy,
    rotation,
    scaleX,
    scaleY,
  });

const emojiWithSparkles = name => t =>
  transformAround(80, 132, emoji(name, 80, 80, 112), {
    rotation: wave(t) * 5,
    dy: -bounce(t) * 5,
    scaleX: 1 + wave(t, 2) * 0.015,
    scaleY: 1 - wave(t, 2) * 0.015,
  }) +
  [
    [26, 40, 0],
    [134, 34, 0.33],
    [138, 112, 0.66],
  ]
    .map(([x, y, shift]) => sparkle(x, y, 6 + 4 * wave(t, 1, shift)))
    .join('');

const ANIMATIONS = {
  finger: {
    box: 48,
    pixels: 120,
    ms: 840,
    draw: t =>
      transformAround(24, 24, emoji('backhand-index-pointing-up', 24, 25, 36), { dy: wave(t) * 4 }),
  },
  fire: {
    box: 48,
    pixels: 72,
    ms: 756,
    draw: t =>
      transformAround(24, 44, emoji('fire', 24, 24, 40), {
        scaleX: 1 + wave(t, 2) * 0.05,
        scaleY: 1 + wave(t, 1) * 0.08,
        rotation: wave(t) * 3,
      }),
  },
  turtle: {
    box: 72,
    pixels: 108,
    ms: 1680,
    draw: t =>
      transformAround(36, 60, emoji('turtle', 36, 36, 58), {
        rotation: wave(t) * 3,
        dx: wave(t, 1, 0.25) * 2.5,
        dy: -bounce(t) * 1.5,
      }),
  },
  rabbit: {
    box: 72,
    pixels: 108,
    ms: 840,
    draw: t =>
      transformAround(36, 64, emoji('rabbit', 36, 40, 52), {
        dy: -bounce(t) * 8,
        rotation: wave(t, 2) * 4,
        scaleY: 0.95 + bounce(t) * 0.07,
      }),
  },
  thumbsUp: { box: 160, pixels: 264, ms: 1512, frameMs: 63, draw: emojiWithSparkles('thumbs-up') },
  thumbsDown: {
    box: 160,
    pixels: 264,
    ms: 1512,
    frameMs: 63,
    draw: emojiWithSparkles('thumbs-down'),
  },
  trophy: { box: 160, pixels: 264, ms: 1512, frameMs: 63, draw: emojiWithSparkles('trophy') },
};

for (const [name, { box, pixels, ms, draw, frameMs = FRAME_MS }] of Object.entries(ANIMATIONS)) {
  const count = Math.round(ms / frameMs);
  const frames = Array.from({ length: count }, (_, i) => draw(i / count));
  await saveAnimation(`animations/${name}.webp`, [box, box], frames, pixels, {
    frameMs,
    durationMs: ms,
    loop: 0,
    alphaQuality: 90,
  });
}
