import dayjs, { type ConfigType } from 'dayjs';
import { getDeviceSettings } from '@/platform/device/deviceSettings';
import { getDateTimeForDate } from '@/app/state/dates';

const getTimeFormat = () => (getDeviceSettings().uses24hourClock ? 'HH:mm' : 'hh:mm A');

const getShortTimeFormat = () => (getDeviceSettings().uses24hourClock ? 'HH:mm' : 'h:mm A');

const getNearTimeFormat = (date: ConfigType) =>
  dayjs(date).isSame(dayjs(), 'day') ? getTimeFormat() : `ddd ${getTimeFormat()}`;

const getDateFormat = (date: ConfigType, today?: ConfigType) =>
  `${dayjs(date).isSame(today, 'year') ? 'D MMM,' : 'D MMM, YYYY'} ${getTimeFormat()}`;

const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');

/** A duration of any length as "36:05:09", whichever way it runs. */
function getDurationString(duration: number): string {
  const seconds = Math.floor(Math.abs(duration) / 1000);
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}

/** Times of entries and timers, in the interface's language and the device's clock. */
export const DateTimeStrings = {
  /** For the time of day alone. */
  getTimeFormat,
  /** The same beside a meal or a drink, where room is short. */
  getShortTimeFormat,
  /** For the time after its weekday, if that isn't today. */
  getNearTimeFormat,
  getTimeString: (date: ConfigType): string => dayjs(date).format(getNearTimeFormat(date)),
  /** For day and time, with the year if that isn't the present one. */
  getDateFormat,
  getDateString: (date: ConfigType): string => dayjs(date).format(getDateFormat(date)),
  /** What is left until then as "26:03:04"; nothing once it is past. */
  getTimerUntilDate(date: ConfigType): string {
    return getDurationString(Math.max(0, dayjs(date).diff()));
  },
  getDurationString,
  getDateTimeForDate,
};
