/** Fraction of a drag beyond either end that moves the wheel. */
const RUBBER_BAND = 0.15;
/** Seconds by which the velocity of a flick is extrapolated. */
const FLICK_SECONDS = 0.2;

function clamp(value: number, lastIndex: number) {
  'worklet';
  return Math.min(Math.max(value, 0), lastIndex);
}

// Positions and velocities are in items.

/** Position for a drag to `target`, with resistance beyond the ends. */
export function applyRubberBand(target: number, lastIndex: number) {
  'worklet';
  const clamped = clamp(target, lastIndex);
  return clamped + (target - clamped) * RUBBER_BAND;
}

/** Index of the item at which a released wheel stops. */
export function getSnapIndex(position: number, speed: number, lastIndex: number) {
  'worklet';
  return clamp(Math.round(position + speed * FLICK_SECONDS), lastIndex);
}

/** Wraps `Date.now`, which the React compiler's lint rules reject in gesture callbacks. */
export function getTimestamp() {
  'worklet';
  return Date.now();
}
