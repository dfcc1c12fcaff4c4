/** `[milliseconds, value]` pairs in ascending order. */
export type Keyframes = readonly (readonly [ms: number, value: number])[];

/** Returns the value at a time, with easing between keyframes. */
export function interpolateKeyframes(track: Keyframes, ms: number) {
  'worklet';
  let last: Keyframes[number] | undefined;
  for (const mark of track) {
    if (mark[0] > ms) {
      if (!last) return mark[1];
      const share = (ms - last[0]) / (mark[0] - last[0]);
      return last[1] + (mark[1] - last[1]) * share * share * (3 - 2 * share);
    }
    last = mark;
  }
  return last ? last[1] : 0;
}

/** Scales in with a slight overshoot. */
export const pop = (at: number): Keyframes => [
  [at, 0],
  [at + 220, 1.14],
  [at + 360, 1],
];

export const hop = (at: number, height: number, riseMs = 200): Keyframes => [
  [at, 0],
  [at + riseMs, -height],
  [at + 2 * riseMs, 0],
];

/** Keyframes for cross-fading two layers: one fades in while the other fades out. */
export const fadeInAt = (at: number): Keyframes => [
  [at, 0],
  [at + 60, 1],
];
export const fadeOutAt = (at: number): Keyframes =>
  fadeInAt(at).map(([ms, opacity]) => [ms, 1 - opacity]);

/** Oscillates around 0 and ends there, so that loops are seamless. */
export function sway(reach: number, durationMs: number, times = 1): Keyframes {
  const there = durationMs / times / 4;
  return Array.from({ length: times }, (_, round): Keyframes => [
    [round * 4 * there, 0],
    [(round * 4 + 1) * there, reach],
    [(round * 4 + 3) * there, -reach],
    [(round * 4 + 4) * there, 0],
  ]).flat();
}
