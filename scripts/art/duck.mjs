/**
 * Writes the duck of the home screen: a still image, its shadow, and four short animations that
 * start and end with the still image. Their durations must match `DuckSequence/sequences.ts`.
 */

import { groundShadow, mascot } from './mascots.mjs';
import { save, saveAnimation } from './output.mjs';
import { transform } from './svg.mjs';

const BOX = [400, 400];
const PIXELS = 384;
const FRAME_MS = 42;

/** Leaves space above the head for jumps. */
const inBox = content => transform(content, { x: 18, y: 34, scale: 0.91 });

const easeInOut = t => t * t * (3 - 2 * t);

/** Interpolates smoothly between keyframes, given in milliseconds. */
function track(values) {
  const keyframes = Object.entries(values).map(([ms, value]) => [Number(ms), value]);
  return time => {
    const next = keyframes.findIndex(([ms]) => ms > time);
    if (next === -1) return keyframes.at(-1)[1];
    if (next === 0) return keyframes[0][1];
    const [from, a] = keyframes[next - 1];
    const [to, b] = keyframes[next];
    return a + (b - a) * easeInOut((time - from) / (to - from));
  };
}

const ANIMATIONS = {
  blink: {
    durationMs: 588,
    blink: track({ 120: 0, 230: 1, 290: 1, 420: 0 }),
  },
  turn: {
    durationMs: 2226,
    headTurn: track({ 60: 0, 460: -0.5, 1560: -0.46, 2000: 0 }),
    nod: track({ 60: 0, 260: 5, 460: 0, 1560: 0, 1780: 5, 2000: 0 }),
    blink: track({ 200: 0, 310: 1, 370: 1, 500: 0, 980: 0, 1090: 1, 1150: 1, 1280: 0 }),
    flap: track({ 1050: 0, 1180: 0.16, 1310: 0.02, 1430: 0.12, 1600: 0 }),
  },
  turnIdle: {
    durationMs: 2096,
    headTurn: track({ 60: 0, 420: 0.42, 900: 0.4, 1380: -0.3, 1640: -0.3, 1980: 0 }),
    nod: track({ 60: 0, 240: 4, 420: -3, 900: -3, 1140: 5, 1380: -2, 1640: -2, 1980: 0 }),
    blink: track({ 960: 0, 1070: 1, 1130: 1, 1260: 0 }),
  },
  kick: {
    durationMs: 2394,
    squash: track({
      0: 0,
      230: 0.1,
      400: -0.07,
      620: 0,
      940: 0.09,
      1100: -0.02,
      1260: 0.1,
      1440: -0.07,
      1640: 0,
      1960: 0.08,
      2140: -0.02,
      2300: 0,
    }),
    hop: track({ 230: 0, 520: 30, 900: 0, 1260: 0, 1560: 26, 1920: 0 }),
    kick: track({ 260: 0, 480: 1, 640: 1, 860: 0, 1300: 0, 1520: 1, 1680: 1, 1900: 0 }),
    lean: track({
      0: 0,
      230: 4,
      500: -9,
      660: -9,
      940: 2,
      1260: 4,
      1540: -8,
      1700: -8,
      1960: 2,
      2240: 0,
    }),
    flap: track({
      160: 0,
      420: 0.75,
      560: 0.4,
      700: 0.75,
      940: 0.05,
      1260: 0.1,
      1480: 0.75,
      1620: 0.4,
      1740: 0.7,
      1980: 0.05,
      2200: 0,
    }),
    blink: track({ 330: 0, 430: 1, 820: 1, 930: 0, 1990: 0, 2090: 1, 2140: 1, 2250: 0 }),
    headTurn: track({ 0: 0, 500: 0.12, 940: 0, 1520: 0.12, 1960: 0 }),
  },
};

await save('mascots/duck/still.webp', BOX, inBox(mascot('zavevi')), 576);
await save('mascots/duck/shadow.webp', BOX, inBox(groundShadow()), 192);
for (const [name, { durationMs, ...tracks }] of Object.entries(ANIMATIONS)) {
  const frames = Array.from({ length: Math.round(durationMs / FRAME_MS) }, (_, i) => {
    const time = i * FRAME_MS;
    const pose = Object.entries(tracks).map(([property, getValue]) => [property, getValue(time)]);
    return inBox(mascot('zavevi', Object.fromEntries(pose)));
  });
  await saveAnimation(`mascots/duck/${name}.webp`, BOX, frames, PIXELS, {
    frameMs: FRAME_MS,
    durationMs,
  });
}
