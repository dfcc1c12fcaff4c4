/*
 * Turns the start and end of a recorded fast into one string, with an arrow that points in the
 * reading direction. Both dates are formatted relative to the same `today` value.
 */
import { useTranslation } from 'react-i18next';
import { type FastingRecord } from '@/app/state/fasting/types';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';

export function useFastingDateRange({ fastingStartDate, fastingEndDate }: FastingRecord): string {
  const formatDate = useFormatDate();
  const isolate = useBidiIsolate();
  const today = useTodayDate();
  const arrow = useTranslation().i18n.dir() === 'rtl' ? '←' : '→';
  const [start, end] = [fastingStartDate, fastingEndDate].map(date => {
    // The pattern matches just the last space: in "18 Mar, 5:30 PM", the one before "PM".
    const formatted = formatDate(date, DateTimeStrings.getDateFormat(date, today));
    // Non-breaking space: keeps AM or PM on the same line as the time.
    return isolate(formatted.replace(/ (?=\S+$)/, '\u00a0'));
  });
  return `${start} ${arrow} ${end}`;
}
