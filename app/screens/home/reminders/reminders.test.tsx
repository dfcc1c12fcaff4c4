import dayjs from 'dayjs';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { FastingStatus } from '@/app/state/fasting/types';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { ExperimentId } from '@/framework/experiments/appExperiments';
import { i18n } from '@/framework/i18n/i18n';
import { Notifications } from '@/framework/notifications/Notifications';
import { setSharedValues } from '@/framework/shared';
import { notificationScheduler } from '@/platform/notifications/notifications';
import {
  logMeal,
  setFast,
  makeReminders,
  updateProfile,
  resetStore,
  startPlan,
  joinExperiment,
} from './testReminders';

// Daylight saving time starts here in the night to Sunday, 29 March 2026.
vi.stubEnv('TZ', 'Europe/Berlin');

/** The only translated reminder. The others appear as their translation keys. */
const texts = {
  gptNotifications: {
    weightLoss_push_3_has_log_today: {
      title: 'weightLoss_push_3 {{caloriesLeft}}/{{caloriesTotal}} {{goalWeight}}',
    },
  },
};

beforeAll(async () => {
  setSharedValues({ APP_NAME: 'trivelon', store });
  i18n.loadLocales({ en: async () => ({ default: texts }) }, () => {});
  await i18n.ready;
});

beforeEach(resetStore);

/** Ignores other series, so that adding one doesn't break these tests. */
const SERIES =
  /^(features_|easyTracking_|weightLoss_|insights_|gpt_|weekly_weight|meal_plan|fasting)/;

/** Returns the scheduled local times with the reminders' IDs or, without one, title keys. */
async function schedule(reminders = makeReminders()) {
  await Notifications.injectNotifications(reminders);
  return (await notificationScheduler.getScheduled()).flatMap(({ notification, trigger }) => {
    const title = notification.title.replace(/^gptNotifications\.(.*)\.title$/, '$1');
    const name = notification.id.startsWith('pb_') ? title : notification.id;
    if (!SERIES.test(name)) return [];
    const isTip = name.startsWith('gpt_');
    return `${dayjs(trigger.timestamp).format('ddd DD HH:mm')} ${isTip ? 'tip' : name}`;
  });
}

test.each([
  {
    name: 'a new user who keeps their weight, across the change to daylight saving time',
    now: '2026-03-26 14:11:00',
    given: () =>
      updateProfile({
        completeOnboardingDate: '2026-03-26 14:10:00',
        firstMealTime: '2026-03-26 09:00:00',
      }),
    expected: [
      'Thu 26 16:10 features_push_1',
      'Thu 26 16:30 features_push_2',
      'Fri 27 09:00 features_push_3',
      'Fri 27 15:00 features_push_4',
      'Sat 28 09:00 features_push_5',
      'Sat 28 16:30 features_push_6',
      'Sun 29 09:00 features_push_7',
      'Sun 29 18:00 features_push_8',
      'Mon 30 09:00 features_push_9',
      'Mon 30 19:00 features_push_10',
      'Tue 31 09:00 tip',
      'Wed 01 09:00 tip',
    ],
  },
  {
    name: 'a new user in the afternoon who loses weight and has no time for the first meal',
    now: '2026-03-27 16:01:00',
    given: () =>
      updateProfile({
        completeOnboardingDate: '2026-03-27 16:00:00',
        usageTarget: UsageTarget.loseWeight,
        mainScreenLogButtonWasPressed: true,
      }),
    expected: [
      'Sat 28 18:30 features_push_1_test_unfinished_log',
      'Sun 29 10:00 features_push_3_test_no_logs',
      'Sun 29 15:00 features_push_4',
      'Mon 30 10:00 features_push_5',
      'Mon 30 16:30 features_push_6',
      'Tue 31 10:00 features_push_7',
      'Tue 31 18:00 features_push_8',
      'Wed 01 10:00 features_push_9',
      'Wed 01 19:00 features_push_10',
      'Thu 02 11:00 tip',
    ],
  },
  {
    name: 'a new user in an experiment who completed the onboarding late at night and logged a meal the next day',
    now: '2026-03-28 08:00:00',
    given: () => {
      joinExperiment(ExperimentId.pushesEasyTracking1371, 'Test1_Easy_Tracking');
      updateProfile({ completeOnboardingDate: '2026-03-26 23:30:00' });
      logMeal('2026-03-27');
    },
    expected: [
      'Sat 28 10:00 easyTracking_push_2_logged_yesterday',
      'Sat 28 14:00 easyTracking_push_3_no_log_today',
      'Sun 29 10:00 easyTracking_push_4_lapsed',
      'Sun 29 14:00 easyTracking_push_3_no_log_today',
      'Tue 31 11:00 tip',
    ],
  },
  {
    name: 'a user who skipped the onboarding, from 73 hours after the first launch',
    now: '2026-03-27 08:00:00',
    given: () =>
      store.dispatch(
        Actions.Feedback.update({ firstLaunchDate: String(new Date('2026-03-27T07:00')) }),
      ),
    expected: ['Mon 30 11:00 tip', 'Tue 31 11:00 tip'],
  },
  {
    name: 'a long-time user who is fasting and in the weekly weight experiment',
    now: '2026-03-23 15:30:00',
    given: () => {
      joinExperiment(ExperimentId.weeklyWeightPushes1310, 'Test1_Weekly_Weight_Pushes');
      updateProfile({
        completeOnboardingDate: '2025-03-23 12:00:00',
        firstMealTime: '2026-03-26 08:30:00',
        isFastingOnboardingCompleted: true,
      });
      setFast('2026-03-24T11:00');
    },
    expected: [
      'Tue 24 11:00 fasting.notifications.fasting.completeTitle',
      'Wed 25 08:30 tip',
      'Thu 26 08:30 tip',
      'Fri 27 08:30 tip',
      'Fri 27 15:30 weekly_weight_push_friday',
      'Sat 28 08:30 tip',
      'Sun 29 08:30 tip',
      'Mon 30 08:30 tip',
      'Mon 30 15:30 weekly_weight_push_monday',
    ],
  },
  {
    name: 'a new user at night who is fasting until the next evening',
    now: '2026-03-26 01:01:00',
    given: () => {
      // Has no effect: without a target weight, its texts would have an empty placeholder.
      joinExperiment(ExperimentId.pushesWeightLoss1372, 'Test1_Pushes_Weight_Loss');
      updateProfile({
        completeOnboardingDate: '2026-03-26 01:00:00',
        isFastingOnboardingCompleted: true,
      });
      setFast('2026-03-27T18:00');
    },
    expected: [
      'Fri 27 18:00 fasting.notifications.fasting.completeTitle',
      'Sat 28 10:00 features_push_5',
    ],
  },
  {
    name: 'a user whose first meal is at the time of the weekly weight reminder',
    now: '2026-03-26 16:00:00',
    given: () => {
      joinExperiment(ExperimentId.weeklyWeightPushes1310, 'Test1_Weekly_Weight_Pushes');
      updateProfile({
        completeOnboardingDate: '2025-03-23 12:00:00',
        firstMealTime: '2026-03-26 15:30:00',
      });
    },
    expected: [
      'Fri 27 15:30 weekly_weight_push_friday',
      'Fri 27 15:35 tip',
      'Sat 28 15:30 tip',
      'Sun 29 15:30 tip',
      'Mon 30 15:30 weekly_weight_push_monday',
      'Mon 30 15:35 tip',
    ],
  },
  {
    name: 'a user with a meal plan who is fasting',
    now: '2026-03-28 10:00:00',
    given: () => {
      updateProfile({
        completeOnboardingDate: '2026-01-01 09:00:00',
        isFastingOnboardingCompleted: true,
      });
      setFast('2026-03-28T18:00');
      startPlan('2026-03-28', '2026-03-29');
    },
    expected: [
      'Sat 28 18:00 fasting.notifications.fasting.completeTitle',
      'Sun 29 09:00 meal_plan_2026-03-29_breakfast',
      'Sun 29 17:30 meal_plan_2026-03-29_dinner',
      'Sun 29 18:30 meal_plan_ending',
      'Mon 30 11:00 tip',
    ],
  },
  {
    name: 'a user with a meal plan',
    now: '2026-03-28 10:00:00',
    given: () => {
      updateProfile({ completeOnboardingDate: '2026-03-27 09:00:00' });
      startPlan('2026-03-27', '2026-03-28', '2026-03-29', '2026-03-30');
    },
    expected: [
      'Sat 28 17:30 meal_plan_2026-03-28_dinner',
      'Sun 29 09:00 meal_plan_2026-03-29_breakfast',
      'Sun 29 17:30 meal_plan_2026-03-29_dinner',
      'Mon 30 09:00 meal_plan_2026-03-30_breakfast',
      'Mon 30 12:00 meal_plan_come_back',
      'Mon 30 17:30 meal_plan_2026-03-30_dinner',
      'Mon 30 18:30 meal_plan_ending',
    ],
  },
])('$name gets reminders at the right times', async ({ now, given, expected }) => {
  vi.setSystemTime(new Date(now));
  given();
  expect((await schedule()).slice(0, expected.length)).toEqual(expected);
});

test('omits the latest tips if there are too many reminders', async () => {
  vi.setSystemTime(new Date('2026-03-26 14:11:00'));
  joinExperiment(ExperimentId.weeklyWeightPushes1310, 'Test1_Weekly_Weight_Pushes');
  updateProfile({ completeOnboardingDate: '2026-03-26 14:10:00' });

  const scheduled = await schedule();
  expect(scheduled.at(-1)).toMatch(/tip$/);
  expect(scheduled.join()).toContain('features_push_10');
  expect(await notificationScheduler.getScheduled()).toHaveLength(50);
});

test("texts mention the remaining calories, unless there are none, and the goal in the user's unit", async () => {
  vi.setSystemTime(new Date('2026-03-27 13:00:00'));
  joinExperiment(ExperimentId.pushesWeightLoss1372, 'Test1_Pushes_Weight_Loss');
  updateProfile({
    completeOnboardingDate: '2026-03-26 09:00:00',
    isMetric: false,
    targetWeight: 70,
  });
  logMeal('2026-03-27');
  expect((await schedule())[0]).toMatch(
    /^Fri 27 14:00 weightLoss_push_3 1\s100\/1\s500\s154.3 lb$/,
  );
  for (let extraMeals = 0; extraMeals < 3; extraMeals++) logMeal('2026-03-27');
  expect((await schedule())[0]).not.toMatch(/^Fri 27 14:00/);
});

test('skips reminders for what was already done that day', async () => {
  vi.setSystemTime(new Date('2026-03-27 07:45:00'));
  joinExperiment(ExperimentId.weeklyWeightPushes1310, 'Test1_Weekly_Weight_Pushes');
  updateProfile({
    completeOnboardingDate: '2026-03-24 12:00:00',
    firstMealTime: '2026-03-24 13:00:00',
    usageTarget: UsageTarget.loseWeight,
  });
  const today = async () => (await schedule()).filter(reminder => reminder.startsWith('Fri 27'));
  const [toEat, ...toWeighIn] = await today();
  expect(toEat).toBe('Fri 27 13:00 features_push_7');
  expect(toWeighIn).toEqual([
    'Fri 27 15:30 weekly_weight_push_friday',
    'Fri 27 18:00 features_push_8',
  ]);

  logMeal('2026-03-27', '07:45');
  expect(await today()).toEqual(toWeighIn);
  store.dispatch(Actions.Weights.upsertOne({ date: '2026-03-27', value: 70 }));
  expect(await today()).toEqual([]);
  expect(await schedule()).toContain('Fri 03 15:30 weekly_weight_push_friday');
});

test.each([
  ['supper after midnight', '09:00', '2026-03-27', '00:20', true],
  ['a meal during a night shift', '09:00', '2026-03-27', '04:30', true],
  ['an early breakfast', '09:00', '2026-03-27', '05:30', false],
  ['a first meal at 23:30 instead of 02:00', '02:00', '2026-03-26', '23:30', false],
])(
  'the breakfast reminder depends on the usual first meal: %s',
  (_, firstMeal, date, time, isExpected) => {
    vi.setSystemTime(new Date(`${date} ${time}:00`));
    updateProfile({
      completeOnboardingDate: '2026-01-01 09:00',
      firstMealTime: `2026-01-01 ${firstMeal}`,
    });
    startPlan('2026-03-27');
    logMeal(date, time);
    const breakfast = makeReminders().find(({ id }) => id === 'meal_plan_2026-03-27_breakfast');
    expect(breakfast?.getIsAvailable()).toBe(isExpected);
  },
);

test('announces the end of a fast even at night, but the next fast in the morning', async () => {
  vi.setSystemTime(new Date('2026-03-26 18:00:00'));
  updateProfile({ isFastingOnboardingCompleted: true });
  setFast('2026-03-27T00:05', FastingStatus.eating);
  expect(await schedule()).toContain('Fri 27 07:00 fasting.notifications.eating.completeTitle');
  setFast('2026-03-27T00:05');
  expect(await schedule()).toContain('Fri 27 00:05 fasting.notifications.fasting.completeTitle');
});

test('announces the next fast, and sends no food reminders until it ends', async () => {
  vi.setSystemTime(new Date('2026-03-26 14:11:00'));
  updateProfile({
    completeOnboardingDate: '2026-03-26 14:10:00',
    firstMealTime: '2026-03-26 08:00:00',
    isFastingOnboardingCompleted: true,
  });
  setFast('2026-03-26T20:00', FastingStatus.eating);
  expect((await schedule()).slice(0, 4)).toEqual([
    'Thu 26 16:10 features_push_1',
    'Thu 26 16:30 features_push_2',
    'Thu 26 20:00 fasting.notifications.eating.completeTitle',
    'Sat 28 08:00 features_push_5',
  ]);
});

test('sends an insight reminder only after enough logged days', async () => {
  vi.setSystemTime(new Date('2026-03-26 20:00:00'));
  joinExperiment(ExperimentId.pushesInsights1373, 'Test1_Pushes_Insights');
  updateProfile({ completeOnboardingDate: '2026-03-24 09:00:00' });
  logMeal('2026-03-26');
  expect((await schedule())[0]).toMatch(/tip$/);
  logMeal('2026-03-24');
  logMeal('2026-03-25');
  expect((await schedule())[0]).toBe('Fri 27 10:00 insights_push_5_active');
});

test('after a flight, reminders keep their local time and a fast keeps its length', async () => {
  vi.setSystemTime(new Date('2026-03-26 14:11:00'));
  updateProfile({
    completeOnboardingDate: '2026-01-01 09:00:00',
    isFastingOnboardingCompleted: true,
  });
  setFast('2026-03-26T20:00');
  startPlan('2026-03-27');
  const reminders = makeReminders();
  vi.stubEnv('TZ', 'America/New_York');
  const scheduled = await schedule(reminders);
  vi.stubEnv('TZ', 'Europe/Berlin');
  expect(scheduled.slice(0, 5)).toEqual([
    'Thu 26 15:00 fasting.notifications.fasting.completeTitle',
    'Fri 27 09:00 meal_plan_2026-03-27_breakfast',
    'Fri 27 17:30 meal_plan_2026-03-27_dinner',
    'Fri 27 18:30 meal_plan_ending',
    'Sat 28 11:00 tip',
  ]);
});
