import { getCalendars, Weekday } from 'expo-localization';

/** Whether the phone's settings begin the week on Sunday. */
export const isFirstDayOfWeekSunday = (): boolean =>
  getCalendars()[0].firstWeekday === Weekday.SUNDAY;
