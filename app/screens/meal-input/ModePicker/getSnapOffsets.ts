/** The scroll positions that put each item at the middle of the window, counted from the row's start. */
export function getSnapOffsets(widths: number[], sideInset: number, windowWidth: number) {
  let start = sideInset;
  return widths.map(width => {
    const centre = start + width / 2;
    start += width;
    return Math.max(0, centre - windowWidth / 2);
  });
}
