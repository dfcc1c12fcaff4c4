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
