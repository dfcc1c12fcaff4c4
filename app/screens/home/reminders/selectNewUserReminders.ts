import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { atTime, getNewUserSchedule, type NewUserSchedule, isAtNight } from './newUserSchedule';
import { createReminder, type ReminderTextKey } from './createReminder';
import { type Reminder } from './reminder';
import { hasLogOn, selectNewUserData, type NewUserData } from './selectNewUserData';

const MAIN_SCREEN_URL = 'trivelon://main';

/** The onboarding must be completed by then for a reminder two hours later. */
const LATEST_COMPLETION = { hour: 19, minute: 30 };

type LogState = 'has_at_least_one_log' | 'started_not_finished' | 'not_started';

const FIRST_TEXT_KEYS: Record<LogState, ReminderTextKey> = {
  has_at_least_one_log: 'features_push_1_test_has_log',
  started_not_finished: 'features_push_1_test_unfinished_log',
  not_started: 'features_push_1_test_not_started_log',
};

function getLogState({ hasMeals, hasPressedLogButton }: NewUserData): LogState {
  if (hasMeals) return 'has_at_least_one_log';
  return hasPressedLogButton ? 'started_not_finished' : 'not_started';
}

/** Reminders up to the first meal of day 1, for users who want to lose weight. */
function createWeightLossReminders(schedule: NewUserSchedule, userData: NewUserData): Reminder[] {
  const { start, endOfFirstDay, isOnDay0 } = schedule;
  const state = getLogState(userData);
  const hadMealLogYesterday = hasLogOn(userData.diary, start);
  const getIsAvailable = () => dayjs().isBefore(endOfFirstDay);

  const firstDayReminders = [
    createReminder(FIRST_TEXT_KEYS[state], start.add(2.5, 'hours'), {
      purpose: 'logging',
      getIsAvailable,
      // No deep link: an unfinished meal may still be open when the app starts.
      deeplinkUrl: state === 'started_not_finished' ? undefined : MAIN_SCREEN_URL,
      analyticsProps: { value: 'pushesMealLog_d0_push1', state },
    }),
    createReminder('features_push_2', start.add(6, 'hours'), {
      getIsAvailable,
      purpose: 'weightLoss',
      deeplinkUrl: MAIN_SCREEN_URL,
      analyticsProps: { value: 'pushesMealLog_d0_push2' },
    }),
  ];
  return [
    ...firstDayReminders.filter(reminder => isOnDay0(dayjs(reminder.getDate()))),
    createReminder(
      hadMealLogYesterday ? 'features_push_3_test_has_log' : 'features_push_3_test_no_logs',
      atTime(schedule.getDay(1), schedule.firstMeal).startOf('minute'),
      {
        purpose: 'firstMeal',
        deeplinkUrl: MAIN_SCREEN_URL,
        analyticsProps: { value: 'pushesMealLog_d1_morning', hadMealLogYesterday },
      },
    ),
  ];
}

/** Reminders up to the first meal of day 1, for all other users. */
function createDefaultReminders(schedule: NewUserSchedule): Reminder[] {
  const { completedAt } = schedule;
  const firstReminderTime = completedAt.add(2, 'hours');
  const isEarly = !completedAt.startOf('minute').isAfter(atTime(completedAt, LATEST_COMPLETION));
  const options = { purpose: 'firstMeal', deeplinkUrl: MAIN_SCREEN_URL } as const;
  return [
    ...(isEarly && !isAtNight(firstReminderTime)
      ? [createReminder('features_push_1', firstReminderTime, options)]
      : []),
    createReminder('features_push_2', atTime(schedule.start, { hour: 16, minute: 30 }), {
      purpose: 'weightLoss',
      deeplinkUrl: MAIN_SCREEN_URL,
    }),
    createReminder('features_push_3', atTime(schedule.getDay(1), schedule.firstMeal), options),
  ];
}

function createNewUserReminders(userData: NewUserData): Reminder[] {
  const schedule = getNewUserSchedule(userData);
  if (!schedule) return [];

  const isLosingWeight = userData.usageTarget === UsageTarget.loseWeight;
  const laterReminders = [
    ['features_push_4', 1, { hour: 15, minute: 0 }, 'trivelon://fasting', 'firstFast'],
    ['features_push_5', 2, schedule.firstMeal, MAIN_SCREEN_URL, 'firstMeal'],
    ['features_push_6', 2, { hour: 16, minute: 30 }, 'trivelon://stories/sugar', 'logging'],
    ['features_push_7', 3, schedule.firstMeal, MAIN_SCREEN_URL, 'firstMeal'],
    ['features_push_8', 3, { hour: 18, minute: 0 }, 'trivelon://weight', 'weighing'],
    ['features_push_9', 4, schedule.firstMeal, MAIN_SCREEN_URL, 'firstMeal'],
    ['features_push_10', 4, { hour: 19, minute: 0 }, MAIN_SCREEN_URL, 'weightLoss'],
  ] as const;

  return [
    ...(isLosingWeight
      ? createWeightLossReminders(schedule, userData)
      : createDefaultReminders(schedule)),
    ...laterReminders.map(([textKey, day, time, deeplinkUrl, purpose]) => {
      const date = atTime(schedule.getDay(day), time);
      return createReminder(textKey, isLosingWeight ? date.startOf('minute') : date, {
        deeplinkUrl,
        purpose,
      });
    }),
  ];
}

/** Reminders that introduce the app in the first days. */
export const selectNewUserReminders = createSelector([selectNewUserData], createNewUserReminders);
