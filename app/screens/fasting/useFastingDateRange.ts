import { useTranslation } from 'react-i18next';
import { type FastingRecord } from '@/app/state/fasting/types';
import { DateTimeStrings } from '@/app/ui/dates/DateTimeStrings';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';

/** When the fast began and when it ended, in the direction of reading. */
export function useFastingDateRange({ fastingStartDate, fastingEndDate }: FastingRecord): string {
  const formatDate = useFormatDate();
  const isolate = useBidiIsolate();
  const today = useTodayDate();
  const arrow = useTranslation().i18n.dir() === 'rtl' ? '←' : '→';
  const [start, end] = [fastingStartDate, fastingEndDate].map(date => {
    const written = formatDate(date, DateTimeStrings.getDateFormat(date, today));
    // No line begins with the AM or PM of the one before.
    return isolate(written.replace(/ (?=\S+$)/, '\u00a0'));
  });
  return `${start} ${arrow} ${end}`;
}
