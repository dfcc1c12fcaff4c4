/** What is left of the finger's way beyond either end. */
const RUBBER_BAND = 0.15;
/** Seconds for which a flicked wheel would go on at its speed. */
const FLICK = 0.2;

function clamp(value: number, lastIndex: number) {
  'worklet';
  return Math.min(Math.max(value, 0), lastIndex);
}

// Positions and speeds count in items: halfway between the second and the third it is 1.5.

/** Where a wheel stands under a finger that has drawn it to `aim`. */
export function applyRubberBand(aim: number, lastIndex: number) {
  'worklet';
  const inside = clamp(aim, lastIndex);
  return inside + (aim - inside) * RUBBER_BAND;
}

/** The item that a wheel comes to rest on when it is let go with some speed. */
export function getSnapIndex(position: number, speed: number, lastIndex: number) {
  'worklet';
  return clamp(Math.round(position + speed * FLICK), lastIndex);
}

/** In milliseconds. */
export function readClock() {
  'worklet';
  return Date.now();
}
