import { createSelector } from '@reduxjs/toolkit';
import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { type RootState } from '@/app/state/rootReducer';
import { atTime, getNewUserSchedule } from './newUserSchedule';
import { formatGoalWeight, getCommonParams } from './getCommonParams';
import { type ReminderDetails, createReminder, type ReminderTextKey } from './createReminder';
import { type Reminder } from './reminder';
import {
  hasLogOn,
  isLogged,
  selectNewUserData,
  type Diary,
  type NewUserData,
} from './selectNewUserData';

/** The series of these experiments have the same schedule, but different texts. */
export enum ExperimentalFeaturesPushPrefix {
  easyTracking = 'easyTracking',
  weightLoss = 'weightLoss',
  insights = 'insights',
}

/** Stops as soon as `count` logged days are found, which keeps it fast for long diaries. */
function hasLoggedDays(diary: Diary, count: number, before: Dayjs) {
  const end = toDayKey(before);
  let remaining = count;
  for (const date in diary) {
    if (remaining === 0) break;
    if (date < end && isLogged(diary[date])) remaining -= 1;
  }
  return remaining === 0;
}

/** Minimum number of logged days that these texts mention. */
const REQUIRED_LOGGED_DAYS: Partial<Record<ReminderTextKey, number>> = {
  insights_push_4_active: 2,
  insights_push_5_active: 3,
};

function createExperimentReminders(
  prefix: ExperimentalFeaturesPushPrefix,
  userData: NewUserData,
): Reminder[] {
  const schedule = getNewUserSchedule(userData);
  if (!schedule) return [];

  const { diary } = userData;
  const { start, endOfFirstDay, firstMeal, isOnDay0 } = schedule;
  const lunch = { hour: 14, minute: 0 };
  const goalWeight = formatGoalWeight(userData.targetWeight, userData.isMetric);

  const createExperimentReminder = (
    textKey: ReminderTextKey,
    date: Dayjs,
    analyticsValue: string,
    { purpose, getIsAvailable = () => true }: Pick<ReminderDetails, 'purpose' | 'getIsAvailable'>,
  ): Reminder =>
    createReminder(textKey, date, {
      getParams: () => getCommonParams(diary, date, goalWeight),
      getIsAvailable: () =>
        getIsAvailable() && hasLoggedDays(diary, REQUIRED_LOGGED_DAYS[textKey] ?? 0, date),
      purpose,
      // No deep link: an unfinished meal may still be open when the app starts.
      deeplinkUrl: textKey.endsWith('_unfinished') ? undefined : 'trivelon://main',
      analyticsProps: { value: analyticsValue },
    });
  const onDay = (day: number, time: typeof lunch) =>
    atTime(schedule.getDay(day), time).startOf('minute');

  const firstReminderTime = start.add(2.5, 'hours');
  const firstTextKey =
    `${prefix}_push_1_${userData.hasPressedLogButton ? 'unfinished' : 'not_logged'}` as const;
  const isFirstIncluded = !userData.hasMeals && isOnDay0(firstReminderTime);

  const createLunchReminder = (day: number) => {
    const date = onDay(day, lunch);
    const state = hasLogOn(diary, schedule.getDay(day)) ? 'has_log_today' : 'no_log_today';
    // The text mentions the remaining calories.
    const hasCaloriesLeft = () => getCommonParams(diary, date, goalWeight).caloriesLeft > 0;
    return createExperimentReminder(
      `${prefix}_push_3_${state}`,
      date,
      `${prefix}_push_3_day${day}`,
      {
        purpose: 'lunch',
        getIsAvailable: hasCaloriesLeft,
      },
    );
  };
  const inactiveState = hasLoggedDays(diary, 1, schedule.getDay(2)) ? 'lapsed' : 'never_logged';

  return [
    ...(isFirstIncluded
      ? [
          createExperimentReminder(firstTextKey, firstReminderTime, firstTextKey, {
            purpose: 'logging',
            getIsAvailable: () => dayjs().isBefore(endOfFirstDay),
          }),
        ]
      : []),
    createExperimentReminder(
      `${prefix}_push_2_${hasLogOn(diary, start) ? 'logged_yesterday' : 'not_logged_yesterday'}`,
      onDay(1, firstMeal),
      `${prefix}_push_2`,
      { purpose: 'firstMeal' },
    ),
    createLunchReminder(1),
    createExperimentReminder(
      `${prefix}_push_4_${hasLogOn(diary, schedule.getDay(1)) ? 'active' : inactiveState}`,
      onDay(2, firstMeal),
      `${prefix}_push_4`,
      { purpose: 'firstMeal' },
    ),
    createLunchReminder(2),
    createExperimentReminder(
      `${prefix}_push_5_active`,
      onDay(3, firstMeal),
      `${prefix}_push_5_active`,
      {
        // Insights are interesting even after the first meal.
        purpose: prefix === ExperimentalFeaturesPushPrefix.insights ? 'logging' : 'firstMeal',
        getIsAvailable: () => hasLogOn(diary, schedule.getDay(2)),
      },
    ),
  ];
}

export const selectNewUserExperimentReminders = createSelector(
  [selectNewUserData, (_: RootState, prefix: ExperimentalFeaturesPushPrefix) => prefix],
  (userData, prefix) => createExperimentReminders(prefix, userData),
);
