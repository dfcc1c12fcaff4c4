import dayjs from 'dayjs';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import * as english from '@/app/locales/en';
import { buildTranslations } from '@/app/locales/buildTranslations';
import { toDayKey } from '@/app/state/dates';
import { FastingStatus } from '@/app/state/fasting/types';
import { Actions } from '@/app/state/redux';
import { slicesRestored } from '@/app/state/rootReducer';
import { store } from '@/app/state/store';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingEatingDisorder } from '@/app/state/userProperties/onboardingAnswers';
import { type UserProperties } from '@/app/state/userProperties/types';
import { ExperimentId } from '@/framework/experiments/appExperiments';
import { i18n } from '@/framework/i18n/i18n';
import { setSharedValues } from '@/framework/shared';
import {
  logMeal,
  setFast,
  makeReminders,
  updateProfile,
  resetStore,
  startPlan,
  joinExperiment,
} from './testReminders';

const TODAY = '2026-03-26';
const texts = buildTranslations(english);

const dayAfter = (days: number) => toDayKey(dayjs(TODAY).add(days, 'days'));
const noChange = () => {};

/** Determines which series of reminders a user gets. A new experiment needs a line here. */
const SERIES = [
  () => updateProfile({ usageTarget: UsageTarget.loseWeight }),
  noChange,
  () => joinExperiment(ExperimentId.pushesEasyTracking1371, 'Test1_Easy_Tracking'),
  () => joinExperiment(ExperimentId.pushesWeightLoss1372, 'Test1_Pushes_Weight_Loss'),
  () => joinExperiment(ExperimentId.pushesInsights1373, 'Test1_Pushes_Insights'),
];

const followMealPlan = () => startPlan(...[0, 1, 2, 3].map(dayAfter));

/** Determines which texts of a series a user gets. */
const HABITS = [
  noChange,
  () => updateProfile({ mainScreenLogButtonWasPressed: true }),
  () => logMeal(TODAY),
  () => [0, 1].forEach(day => logMeal(dayAfter(day))),
  () => [0, 1, 2].forEach(day => logMeal(dayAfter(day))),
  followMealPlan,
];

/** Returns the English texts of all reminders that users in a situation can get. */
function findReminders(situation: () => void, habits = HABITS): string[] {
  const found = new Set<string>();
  for (const series of SERIES) {
    for (const habit of habits) {
      resetStore();
      joinExperiment(ExperimentId.weeklyWeightPushes1310, 'Test1_Weekly_Weight_Pushes');
      updateProfile({
        completeOnboardingDate: `${TODAY} 08:00:00`,
        firstMealTime: `${TODAY} 09:00:00`,
        height: 170,
        weight: 80,
        targetWeight: 70,
      });
      for (const apply of [series, habit, situation]) apply();
      for (const reminder of makeReminders()) {
        if (reminder.getIsAvailable()) {
          found.add(`${reminder.getTitle()} | ${reminder.getDescription()}`);
        }
      }
    }
  }
  return [...found];
}

const findMatching = (topic: RegExp, reminders: string[]) =>
  reminders.filter(reminder => topic.test(reminder));

beforeAll(async () => {
  setSharedValues({ APP_NAME: 'trivelon', store });
  i18n.loadLocales({ en: async () => ({ default: texts }) }, () => {});
  await i18n.ready;
});

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date(`${TODAY}T08:01:00`));
});

test('these rules cover every reminder', () => {
  const translate = vi.spyOn(i18n, 't');
  findReminders(noChange);
  const used = new Set(translate.mock.calls.map(([key]) => String(key)));
  const titles = Object.entries(texts.gptNotifications).flatMap(([name, text]) =>
    'title' in text ? name : Object.keys(text).map(part => `${name}.${part}`),
  );
  const uncovered = titles.filter(name => !used.has(`gptNotifications.${name}.title`));
  expect(uncovered, 'Schedule them, or add to SERIES or HABITS who gets them').toEqual([]);
});

test('no reminder suggests eating or logging food during a fast', () => {
  const reminders = findReminders(() => {
    updateProfile({ isFastingOnboardingCompleted: true });
    setFast(dayAfter(300));
  });
  const { features_push_8: scale, weekly_weight_push: weekly } = texts.gptNotifications;
  const allowed = [
    texts.fasting.notifications.fasting.completeDescription,
    ...[scale, weekly.monday, weekly.friday].map(({ description }) => description),
    texts.mealPlan.push.comeBack,
    texts.mealPlan.push.planEnding,
  ];
  const unexpected = reminders.filter(reminder => !allowed.some(text => reminder.endsWith(text)));
  expect(unexpected, 'Give them another `purpose`, or allow them here').toEqual([]);
  expect(reminders).toHaveLength(allowed.length);
});

test('no reminder suggests what was already done that day', () => {
  resetStore();
  for (let day = 0; day < 50; day++) {
    const date = dayAfter(day);
    for (const time of ['07:30', '12:00', '17:00']) logMeal(date, time);
    store.dispatch(Actions.Weights.upsertOne({ date, value: 80 }));
  }
  // `findReminders` resets the store for each user, so these records are restored each time.
  const { mealsDiary, weights } = store.getState();
  const reminders = findReminders(
    () => store.dispatch(slicesRestored({ ...store.getState(), mealsDiary, weights })),
    [noChange, followMealPlan],
  );
  // The text “One big dinner won’t undo your week” doesn't suggest a dinner.
  const tasks = /breakfast|first meal of|lunch|(?<!big )dinner|weigh in|scale|weight today/i;
  expect(findMatching(tasks, reminders), 'Give them another `purpose`').toEqual([]);
});

test.each<[string, Partial<UserProperties>]>([
  ['a child', { birthYear: 2009 }],
  [
    'a user with an eating disorder',
    { onboardingData: { eatingDisorder: OnboardingEatingDisorder.yes } },
  ],
  ['a user whose target is underweight', { weight: 60, targetWeight: 50 }],
  [
    'an underweight user who wants to gain',
    { usageTarget: UsageTarget.gainWeight, weight: 50, targetWeight: 60 },
  ],
])('%s gets no reminder about fasting, weighing or losing weight', (_, userProperties) => {
  const reminders = [false, true].flatMap(isFastingOnboardingCompleted =>
    findReminders(() => {
      updateProfile({ ...userProperties, isFastingOnboardingCompleted });
      setFast(`${TODAY}T20:00`, FastingStatus.eating);
    }, [noChange]),
  );
  const weightWords = /\b(goals?|weigh|scales?|los(e|ing)|fast(ing)?|bored|kg|lb)\b|weight/i;
  expect(reminders).not.toEqual([]);
  expect(findMatching(weightWords, reminders), 'Give them another `purpose`').toEqual([]);

  // If they start a fast anyway, its end is still announced.
  setFast(`${TODAY}T20:00`);
  const [fastEnd] = makeReminders().filter(reminder => reminder.getIsAvailable());
  expect(fastEnd?.getDescription()).toBe('Access to food is unlocked');
});
