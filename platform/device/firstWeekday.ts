import { getCalendars, Weekday } from 'expo-localization';

export const isFirstDayOfWeekSunday = (): boolean =>
  getCalendars()[0].firstWeekday === Weekday.SUNDAY;
