import { getDeviceLocale } from './deviceLocale';

interface WeekInfo {
  /** From 1 (Monday) to 7 (Sunday). */
  firstDay: number;
}

/** Newer browsers have the method, older ones the property, some neither. */
type LocaleWithWeek = Intl.Locale & { getWeekInfo?: () => WeekInfo; weekInfo?: WeekInfo };

export function isFirstDayOfWeekSunday(): boolean {
  const locale: LocaleWithWeek = new Intl.Locale(getDeviceLocale());
  return (locale.getWeekInfo?.() ?? locale.weekInfo)?.firstDay === 7;
}
