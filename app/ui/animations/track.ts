/** Where something is at which time: [milliseconds, value] marks, in their order. */
export type Keyframes = readonly (readonly [ms: number, value: number])[];

/** A track's value at a time: it gathers speed after each mark and slows down before the next. */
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

/** Comes up from nothing, a little too large at first. */
export const pop = (at: number): Keyframes => [
  [at, 0],
  [at + 220, 1.14],
  [at + 360, 1],
];

/** Jumps up and lands again. */
export const hop = (at: number, height: number, riseMs = 200): Keyframes => [
  [at, 0],
  [at + riseMs, -height],
  [at + 2 * riseMs, 0],
];

/** Opacity of what takes a place at that time, and of what leaves it. */
export const fadeInAt = (at: number): Keyframes => [
  [at, 0],
  [at + 60, 1],
];
export const fadeOutAt = (at: number): Keyframes =>
  fadeInAt(at).map(([ms, opacity]) => [ms, 1 - opacity]);

/** Goes to and fro around its place, so that a repeated play has no seam. */
export function sway(reach: number, durationMs: number, times = 1): Keyframes {
  const there = durationMs / times / 4;
  return Array.from({ length: times }, (_, round): Keyframes => [
    [round * 4 * there, 0],
    [(round * 4 + 1) * there, reach],
    [(round * 4 + 3) * there, -reach],
    [(round * 4 + 4) * there, 0],
  ]).flat();
}
