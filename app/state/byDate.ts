export interface Dated {
  /** Local date, with or without a time. */
  date: string;
}

// Damaged records may lack a date. They count as the oldest.
export function oldestFirst(one: Dated, other: Dated) {
  const a = one.date ?? '';
  const b = other.date ?? '';
  return a < b ? -1 : a > b ? 1 : 0;
}

export const newestFirst = (one: Dated, other: Dated) => oldestFirst(other, one);

/** Binary search. Returns the number of leading items for which `isBefore` is true. */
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
