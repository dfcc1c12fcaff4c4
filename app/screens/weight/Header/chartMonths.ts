import dayjs from 'dayjs';

const FEWEST = 7;

/** Month keys from the first month to the present one, and on until there are seven. */
export function getChartMonths(first: string | undefined, today: string): string[] {
  const start = dayjs(first ?? today).startOf('month');
  const count = dayjs(today).diff(start, 'month') + 1;
  return Array.from({ length: Math.max(count, FEWEST) }, (_, index) =>
    start.add(index, 'month').format('YYYY-MM'),
  );
}
