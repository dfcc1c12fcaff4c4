import dayjs, { type Dayjs } from 'dayjs';
import { type UserProperties } from '@/app/state/userProperties/types';

interface ClockTime {
  hour: number;
  minute: number;
}

/** Who finishes the questionnaire from this hour on begins with the next day. */
const LATE_HOUR = 15;

/** Day 0 has no more reminders from this hour on. */
const LAST_HOUR = 21;

/** Until this hour nobody is woken by what counts from the end of the questionnaire. */
const WAKING_HOUR = 7;

export const isAtNight = (time: Dayjs): boolean => time.hour() < WAKING_HOUR;

export const postponeToMorning = (time: Dayjs): Dayjs =>
  isAtNight(time) ? time.startOf('day').hour(WAKING_HOUR) : time;

/** When the person usually eats first; at the given hour when they didn't say. */
export function readFirstMealTime(firstMealTime: string | undefined, usualHour: number): ClockTime {
  const time = dayjs(firstMealTime || undefined);
  return firstMealTime && time.isValid()
    ? { hour: time.hour(), minute: time.minute() }
    : { hour: usualHour, minute: 0 };
}

export const atTime = (day: Dayjs, { hour, minute }: ClockTime): Dayjs =>
  day.hour(hour).minute(minute);

/** The days that a newcomer is led through, or nothing before the questionnaire is finished. */
export function getNewUserSchedule({
  completeOnboardingDate,
  firstMealTime,
}: Pick<UserProperties, 'completeOnboardingDate' | 'firstMealTime'>) {
  const completed = dayjs(completeOnboardingDate || undefined);
  if (!completeOnboardingDate || !completed.isValid()) return undefined;

  const start = completed.add(completed.hour() >= LATE_HOUR ? 1 : 0, 'day');
  const endOfStart = start.startOf('day').hour(LAST_HOUR);
  return {
    completed,
    /** On day 0, at the time of day at which the questionnaire was finished. */
    start,
    endOfStart,
    /** Whether a time that counts from `start` is one at which day 0 has reminders. */
    isOnDay0: (time: Dayjs) => time.isBefore(endOfStart) && !isAtNight(time),
    firstMeal: readFirstMealTime(firstMealTime, 10),
    day: (count: number) => start.add(count, 'day'),
  };
}

export type NewUserSchedule = NonNullable<ReturnType<typeof getNewUserSchedule>>;
