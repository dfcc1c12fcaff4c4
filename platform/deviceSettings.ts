import { getCalendars, getLocales } from 'expo-localization';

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
    uses24hourClock: !!uses24hourClock,
  };
}
