import { getCalendars, getLocales } from 'expo-localization';

/** Browsers tell the clock only to who asks for an hour. */
const hasLongDay = () =>
  Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 === false;

/** How the person has set the device up. */
export function getDeviceSettings() {
  const [{ languageTag, textDirection, measurementSystem }] = getLocales();
  const [{ calendar, timeZone, uses24hourClock }] = getCalendars();
  return {
    languageTag,
    isRightToLeft: textDirection === 'rtl',
    isMetric: measurementSystem === 'metric',
    calendar: calendar ?? 'unknown',
    timeZone: timeZone ?? 'unknown',
    uses24hourClock: uses24hourClock ?? hasLongDay(),
  };
}
