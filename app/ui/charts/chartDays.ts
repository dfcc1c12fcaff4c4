import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { isFirstDayOfWeekSunday } from '@/platform/device/firstWeekday';
import { toDayKey } from '@/app/state/dates';
import { getDateLocale } from '@/app/locales/languages';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';

const DAYS = 28;

/**
 * Day keys of four full weeks up to the end of the current one, oldest first. If the device's weeks
 * start on Sunday, the first day depends on the app's language, otherwise it is Monday.
 */
export function getChartDays(today: string, locale: string, isSundayFirst: boolean): string[] {
  const day = dayjs(today).locale(locale);
  // `endOf('week')` would return a Sunday where clocks skip the last hour of a Saturday.
  const weekStart = isSundayFirst ? day.startOf('week') : day.subtract((day.day() + 6) % 7, 'day');
  return Array.from({ length: DAYS }, (_, index) =>
    toDayKey(weekStart.add(index - DAYS + 7, 'day')),
  );
}

/** Days of the daily charts. Updates at midnight. */
export function useChartDays(): string[] {
  const today = useTodayDate();
  const locale = getDateLocale(useTranslation().i18n.language);
  return getChartDays(today, locale, isFirstDayOfWeekSunday());
}
