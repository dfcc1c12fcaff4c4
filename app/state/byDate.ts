interface Dated {
  /** A local day or date-time. */
  date: string;
}

// Damaged records may lack their date: they come first.
export function oldestFirst(one: Dated, other: Dated) {
  const a = one.date ?? '';
  const b = other.date ?? '';
  return a < b ? -1 : a > b ? 1 : 0;
}

export const newestFirst = (one: Dated, other: Dated) => oldestFirst(other, one);

/** How many things stand before a place in their order, found by halving. */
export function bisect(count: number, isBefore: (index: number) => boolean) {
  let first = 0;
  let end = count;
  while (first < end) {
    const middle = (first + end) >> 1;
    if (isBefore(middle)) first = middle + 1;
    else end = middle;
  }
  return end;
}
