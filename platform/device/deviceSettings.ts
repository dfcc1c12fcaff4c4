import { getCalendars, getLocales } from 'expo-localization';
import { AppState } from 'react-native';

/** Browsers tell the clock only to who asks for an hour. */
const hasLongDay = () =>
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
    uses24hourClock: uses24hourClock ?? hasLongDay(),
  };
}

let known: ReturnType<typeof readSettings> | undefined;

// Settings are changed in another app. Each row of a list asks for the clock, and the device is slow to
// answer.
AppState.addEventListener('change', () => (known = undefined));

/** How the person has set the device up. */
export const getDeviceSettings = () => (known ??= readSettings());
