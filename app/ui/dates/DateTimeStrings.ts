import dayjs, { type ConfigType } from 'dayjs';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { getDateTimeForDate } from '@/app/state/dates';

const getTimeFormat = () => (getDeviceSettings().uses24hourClock ? 'HH:mm' : 'hh:mm A');

const getShortTimeFormat = () => (getDeviceSettings().uses24hourClock ? 'HH:mm' : 'h:mm A');

const getNearTimeFormat = (date: ConfigType, today?: ConfigType) =>
  dayjs(date).isSame(today, 'day') ? getTimeFormat() : `ddd ${getTimeFormat()}`;

const getDateFormat = (date: ConfigType, today?: ConfigType) =>
  `${dayjs(date).isSame(today, 'year') ? 'D MMM,' : 'D MMM, YYYY'} ${getTimeFormat()}`;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** Formats the absolute value of a duration as `36:05:09`. The hours aren't limited to a day. */
function getDurationString(durationMs: number): string {
  const seconds = Math.floor(Math.abs(durationMs) / 1000);
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}

/** Formats times in the app's language and with the device's 12-hour or 24-hour clock. */
export const DateTimeStrings = {
  getTimeFormat,
  /** Without a leading zero on 12-hour clocks, where space is limited. */
  getShortTimeFormat,
  /** Adds the weekday if the date isn't today. In components, pass `today`. */
  getNearTimeFormat,
  getTimeString: (date: ConfigType): string => dayjs(date).format(getNearTimeFormat(date)),
  /** Omits the current year. In components, pass `today`, so that it updates at New Year. */
  getDateFormat,
  getDateString: (date: ConfigType): string => dayjs(date).format(getDateFormat(date)),
  /** Remaining time as `26:03:04`, or `00:00:00` if the date has passed. */
  getTimerUntilDate(date: ConfigType): string {
    return getDurationString(Math.max(0, dayjs(date).diff()));
  },
  getDurationString,
  getDateTimeForDate,
};
