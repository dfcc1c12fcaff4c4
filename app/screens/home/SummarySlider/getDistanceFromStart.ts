/** How far a row of pages is scrolled from its first page; phones count from the left edge. */
export const getDistanceFromStart = (x: number, farthest: number, isRightToLeft: boolean) =>
  isRightToLeft ? farthest - x : x;
