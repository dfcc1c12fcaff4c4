import dayjs from 'dayjs';

const MIN_MONTHS = 7;

/**
 * Month keys from the first entry to the current month, with future months added if there are fewer
 * than seven.
 */
export function getChartMonths(first: string | undefined, today: string): string[] {
  const start = dayjs(first ?? today).startOf('month');
  const count = dayjs(today).diff(start, 'month') + 1;
  return Array.from({ length: Math.max(count, MIN_MONTHS) }, (_, index) =>
    start.add(index, 'month').format('YYYY-MM'),
  );
}
