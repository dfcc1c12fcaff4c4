import { createSelector } from '@reduxjs/toolkit';
import dayjs, { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { type LocalNotificationItem } from '@/framework/notifications/LocalNotificationItem';
import { atTime, findFirstDays } from './firstDays';
import { formatGoalWeight, getCommonParams } from './getCommonParams';
import { gptReminder, type ReminderText } from './gptReminder';
import { hasLogOn, isLogged, selectNewcomer, type Diary, type Newcomer } from './selectNewcomer';

/** The series that are tried out differ only in what they say. */
export enum ExperimentalFeaturesPushPrefix {
  easyTracking = 'easyTracking',
  weightLoss = 'weightLoss',
  insights = 'insights',
}

/** Ends at the first day with a log, which after years of diary is mostly the first of all. */
function hasLogBefore(diary: Diary, day: Dayjs) {
  const end = toDayKey(day);
  for (const date in diary) {
    if (date < end && isLogged(diary[date])) return true;
  }
  return false;
}

function planExperimentalFeatures(
  prefix: ExperimentalFeaturesPushPrefix,
  newcomer: Newcomer,
): LocalNotificationItem[] {
  const days = findFirstDays(newcomer);
  if (!days) return [];

  const { diary } = newcomer;
  const { start, endOfStart, firstMeal, isOnDay0 } = days;
  const lunch = { hour: 14, minute: 0 };
  const goalWeight = formatGoalWeight(newcomer.targetWeight, newcomer.isMetric);

  const reminder = (
    text: ReminderText,
    date: Dayjs,
    value: string,
    getIsAvailable = () => true,
  ): LocalNotificationItem =>
    gptReminder(text, date, {
      getParams: () => getCommonParams(diary, date, goalWeight),
      getIsAvailable,
      // A meal that was begun may still be open: the app comes up as it was left.
      deeplinkUrl: text.endsWith('_unfinished') ? undefined : 'trivelon://main',
      analyticsProps: { value },
    });
  const onDay = (day: number, time: typeof lunch) => atTime(days.day(day), time).startOf('minute');

  const first = start.add(2.5, 'hours');
  const firstText =
    `${prefix}_push_1_${newcomer.hasPressedLogButton ? 'unfinished' : 'not_logged'}` as const;
  const isFirstWanted = !newcomer.hasMeals && isOnDay0(first);

  const lunchReminder = (day: number) => {
    const date = onDay(day, lunch);
    const state = hasLogOn(diary, days.day(day)) ? 'has_log_today' : 'no_log_today';
    // Nobody hears at lunch that nothing is left for it.
    const isSomethingLeft = () => getCommonParams(diary, date, goalWeight).caloriesLeft > 0;
    return reminder(
      `${prefix}_push_3_${state}`,
      date,
      `${prefix}_push_3_day${day}`,
      isSomethingLeft,
    );
  };
  const habit = hasLogBefore(diary, days.day(2)) ? 'lapsed' : 'never_logged';

  return [
    ...(isFirstWanted
      ? [reminder(firstText, first, firstText, () => dayjs().isBefore(endOfStart))]
      : []),
    reminder(
      `${prefix}_push_2_${hasLogOn(diary, start) ? 'logged_yesterday' : 'not_logged_yesterday'}`,
      onDay(1, firstMeal),
      `${prefix}_push_2`,
    ),
    lunchReminder(1),
    reminder(
      `${prefix}_push_4_${hasLogOn(diary, days.day(1)) ? 'active' : habit}`,
      onDay(2, firstMeal),
      `${prefix}_push_4`,
    ),
    lunchReminder(2),
    reminder(`${prefix}_push_5_active`, onDay(3, firstMeal), `${prefix}_push_5_active`, () =>
      hasLogOn(diary, days.day(2)),
    ),
  ];
}

const selectorOf = (prefix: ExperimentalFeaturesPushPrefix) =>
  createSelector([selectNewcomer], newcomer => planExperimentalFeatures(prefix, newcomer));

const selectors = {
  [ExperimentalFeaturesPushPrefix.easyTracking]: selectorOf(
    ExperimentalFeaturesPushPrefix.easyTracking,
  ),
  [ExperimentalFeaturesPushPrefix.weightLoss]: selectorOf(
    ExperimentalFeaturesPushPrefix.weightLoss,
  ),
  [ExperimentalFeaturesPushPrefix.insights]: selectorOf(ExperimentalFeaturesPushPrefix.insights),
};

/** Leads a newcomer to logging in the first days, in one of the ways that are tried out. */
export const selectExperimentalFeatures = (prefix: ExperimentalFeaturesPushPrefix) =>
  selectors[prefix];
