import { getCalendars, getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** Browsers only resolve `hour12` for formats that contain an hour. */
const is24HourLocale = () =>
  Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 === false;

function readSettings() {
  const [{ languageTag, textDirection, measurementSystem }] = getLocales();
  const [{ calendar, timeZone, uses24hourClock }] = getCalendars();
  return {
    languageTag,
    isRightToLeft: textDirection === 'rtl',
    isMetric: measurementSystem === 'metric',
    calendar: calendar ?? 'unknown',
    timeZone: timeZone ?? 'unknown',
    uses24hourClock: uses24hourClock ?? is24HourLocale(),
  };
}

let cachedSettings: ReturnType<typeof readSettings> | undefined;

// Cached because the native call is slow. Users change the settings in another app.
AppState.addEventListener('change', () => (cachedSettings = undefined));

export const getDeviceSettings = () => (cachedSettings ??= readSettings());
