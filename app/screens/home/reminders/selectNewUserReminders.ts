import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { atTime, getNewUserSchedule, type NewUserSchedule, isAtNight } from './newUserSchedule';
import { createReminder, type ReminderText } from './createReminder';
import { type Reminder } from './reminder';
import { hasLogOn, selectNewUserData, type NewUserData } from './selectNewUserData';

const MAIN = 'trivelon://main';

/** The questionnaire must be completed by then for a reminder two hours later. */
const LATEST_COMPLETION = { hour: 19, minute: 30 };

type LogState = 'has_at_least_one_log' | 'started_not_finished' | 'not_started';

const FIRST_TEXTS: Record<LogState, ReminderText> = {
  has_at_least_one_log: 'features_push_1_test_has_log',
  started_not_finished: 'features_push_1_test_unfinished_log',
  not_started: 'features_push_1_test_not_started_log',
};

function getLogState({ hasMeals, hasPressedLogButton }: NewUserData): LogState {
  if (hasMeals) return 'has_at_least_one_log';
  return hasPressedLogButton ? 'started_not_finished' : 'not_started';
}

/** Until the first meal of day 1. Leads users who want to lose weight to their first log. */
function createWeightLossReminders(days: NewUserSchedule, userData: NewUserData): Reminder[] {
  const { start, endOfFirstDay, isOnDay0 } = days;
  const state = getLogState(userData);
  const hadMealLogYesterday = hasLogOn(userData.diary, start);
  const getIsAvailable = () => dayjs().isBefore(endOfFirstDay);

  const onDay0 = [
    createReminder(FIRST_TEXTS[state], start.add(2.5, 'hours'), {
      purpose: 'logging',
      getIsAvailable,
      // No deep link: an unfinished meal may still be open when the app starts.
      deeplinkUrl: state === 'started_not_finished' ? undefined : MAIN,
      analyticsProps: { value: 'pushesMealLog_d0_push1', state },
    }),
    createReminder('features_push_2', start.add(6, 'hours'), {
      getIsAvailable,
      purpose: 'losing',
      deeplinkUrl: MAIN,
      analyticsProps: { value: 'pushesMealLog_d0_push2' },
    }),
  ];
  return [
    ...onDay0.filter(reminder => isOnDay0(dayjs(reminder.getDate()))),
    createReminder(
      hadMealLogYesterday ? 'features_push_3_test_has_log' : 'features_push_3_test_no_logs',
      atTime(days.day(1), days.firstMeal).startOf('minute'),
      {
        purpose: 'firstMeal',
        deeplinkUrl: MAIN,
        analyticsProps: { value: 'pushesMealLog_d1_morning', hadMealLogYesterday },
      },
    ),
  ];
}

/** The same period for all other users. */
function createDefaultReminders(days: NewUserSchedule): Reminder[] {
  const { completed } = days;
  const first = completed.add(2, 'hours');
  const isEarly = !completed.startOf('minute').isAfter(atTime(completed, LATEST_COMPLETION));
  const options = { purpose: 'firstMeal', deeplinkUrl: MAIN } as const;
  return [
    ...(isEarly && !isAtNight(first) ? [createReminder('features_push_1', first, options)] : []),
    createReminder('features_push_2', atTime(days.start, { hour: 16, minute: 30 }), {
      purpose: 'losing',
      deeplinkUrl: MAIN,
    }),
    createReminder('features_push_3', atTime(days.day(1), days.firstMeal), options),
  ];
}

function createNewUserReminders(userData: NewUserData): Reminder[] {
  const days = getNewUserSchedule(userData);
  if (!days) return [];

  const isLosingWeight = userData.usageTarget === UsageTarget.loseWeight;
  const laterReminders = [
    ['features_push_4', 1, { hour: 15, minute: 0 }, 'trivelon://fasting', 'fasting'],
    ['features_push_5', 2, days.firstMeal, MAIN, 'firstMeal'],
    ['features_push_6', 2, { hour: 16, minute: 30 }, 'trivelon://stories/sugar', 'logging'],
    ['features_push_7', 3, days.firstMeal, MAIN, 'firstMeal'],
    ['features_push_8', 3, { hour: 18, minute: 0 }, 'trivelon://weight', 'weighing'],
    ['features_push_9', 4, days.firstMeal, MAIN, 'firstMeal'],
    ['features_push_10', 4, { hour: 19, minute: 0 }, MAIN, 'losing'],
  ] as const;

  return [
    ...(isLosingWeight ? createWeightLossReminders(days, userData) : createDefaultReminders(days)),
    ...laterReminders.map(([text, day, time, deeplinkUrl, purpose]) => {
      const date = atTime(days.day(day), time);
      return createReminder(text, isLosingWeight ? date.startOf('minute') : date, {
        deeplinkUrl,
        purpose,
      });
    }),
  ];
}

/** Reminders that introduce the app in the first days. */
export const selectNewUserReminders = createSelector([selectNewUserData], createNewUserReminders);
