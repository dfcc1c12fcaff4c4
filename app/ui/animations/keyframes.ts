/** `[milliseconds, value]` pairs in ascending order. */
export type Keyframes = readonly (readonly [ms: number, value: number])[];

/** Returns the value at a time, with easing between keyframes. */
export function interpolateKeyframes(keyframes: Keyframes, ms: number) {
  'worklet';
  let previous: Keyframes[number] | undefined;
  for (const keyframe of keyframes) {
    if (keyframe[0] > ms) {
      if (!previous) return keyframe[1];
      const progress = (ms - previous[0]) / (keyframe[0] - previous[0]);
      return previous[1] + (keyframe[1] - previous[1]) * progress * progress * (3 - 2 * progress);
    }
    previous = keyframe;
  }
  return previous ? previous[1] : 0;
}

/** Scales in with a slight overshoot. */
export const pop = (startMs: number): Keyframes => [
  [startMs, 0],
  [startMs + 220, 1.14],
  [startMs + 360, 1],
];

export const hop = (startMs: number, height: number, riseMs = 200): Keyframes => [
  [startMs, 0],
  [startMs + riseMs, -height],
  [startMs + 2 * riseMs, 0],
];

/** Keyframes for cross-fading two layers: one fades in while the other fades out. */
export const fadeInAt = (startMs: number): Keyframes => [
  [startMs, 0],
  [startMs + 60, 1],
];
export const fadeOutAt = (startMs: number): Keyframes =>
  fadeInAt(startMs).map(([ms, opacity]) => [ms, 1 - opacity]);

/** Oscillates around 0 and ends there, so that loops are seamless. */
export function sway(amplitude: number, durationMs: number, cycles = 1): Keyframes {
  const quarterMs = durationMs / cycles / 4;
  return Array.from({ length: cycles }, (_, cycle): Keyframes => [
    [cycle * 4 * quarterMs, 0],
    [(cycle * 4 + 1) * quarterMs, amplitude],
    [(cycle * 4 + 3) * quarterMs, -amplitude],
    [(cycle * 4 + 4) * quarterMs, 0],
  ]).flat();
}
