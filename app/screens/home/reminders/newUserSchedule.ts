import dayjs, { type Dayjs } from 'dayjs';
import { type UserProperties } from '@/app/state/userProperties/types';

interface ClockTime {
  hour: number;
  minute: number;
}

/** If the onboarding is completed at this hour or later, day 0 is the next day. */
const NEXT_DAY_HOUR = 15;

/** End of the reminders on day 0. */
const LAST_HOUR = 21;

/** End of the night, during which most reminders aren't sent. */
const WAKING_HOUR = 7;

export const isAtNight = (time: Dayjs): boolean => time.hour() < WAKING_HOUR;

export const postponeToMorning = (time: Dayjs): Dayjs =>
  isAtNight(time) ? time.startOf('day').hour(WAKING_HOUR) : time;

/** Returns the user's usual time of the first meal, or else the default hour. */
export function getFirstMealTime(
  firstMealTime: string | undefined,
  defaultHour: number,
): ClockTime {
  const time = dayjs(firstMealTime || undefined);
  return firstMealTime && time.isValid()
    ? { hour: time.hour(), minute: time.minute() }
    : { hour: defaultHour, minute: 0 };
}

export const atTime = (day: Dayjs, { hour, minute }: ClockTime): Dayjs =>
  day.hour(hour).minute(minute);

/** Schedule of a new user's first days. Undefined until the onboarding is completed. */
export function getNewUserSchedule({
  completeOnboardingDate,
  firstMealTime,
}: Pick<UserProperties, 'completeOnboardingDate' | 'firstMealTime'>) {
  const completedAt = dayjs(completeOnboardingDate || undefined);
  if (!completeOnboardingDate || !completedAt.isValid()) return undefined;

  const start = completedAt.add(completedAt.hour() >= NEXT_DAY_HOUR ? 1 : 0, 'day');
  const endOfFirstDay = start.startOf('day').hour(LAST_HOUR);
  return {
    completedAt,
    /** Day 0, at the time of day at which the onboarding was completed. */
    start,
    endOfFirstDay,
    /** Whether a time after `start` is within the hours for reminders on day 0. */
    isOnDay0: (time: Dayjs) => time.isBefore(endOfFirstDay) && !isAtNight(time),
    firstMeal: getFirstMealTime(firstMealTime, 10),
    getDay: (dayNumber: number) => start.add(dayNumber, 'day'),
  };
}

export type NewUserSchedule = NonNullable<ReturnType<typeof getNewUserSchedule>>;
