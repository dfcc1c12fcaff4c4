import dayjs from 'dayjs';

const MIN_MONTHS = 7;

/** Months from the first entry to today, plus future ones if there are fewer than seven. */
export function getChartMonths(firstMonth: string | undefined, today: string): string[] {
  const start = dayjs(firstMonth ?? today).startOf('month');
  const count = dayjs(today).diff(start, 'month') + 1;
  return Array.from({ length: Math.max(count, MIN_MONTHS) }, (_, index) =>
    start.add(index, 'month').format('YYYY-MM'),
  );
}
