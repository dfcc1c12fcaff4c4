import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DietType, EatingStyle, UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingWeekends } from '@/app/state/userProperties/onboardingAnswers';
import { saveGoals, saveMacronutrients } from './saveGoals';
import { selectNewStart } from './selectNewStart';

beforeEach(() => {
  // A Saturday.
  vi.useFakeTimers({ now: new Date(2026, 2, 28, 8) });
  store.dispatch(Actions.Global.clearAllData());
});

afterEach(() => vi.useRealTimers());

test('a new calorie goal counts today with what the day adds to it, and leaves the past alone', () => {
  const goals = () =>
    Selectors.MealsDiary.selectAll(store.getState()).map(day => [day.date, day.kcalNorm]);
  const weekends = OnboardingWeekends.saturdaysSundays;
  store.dispatch(Actions.UserProperties.update({ calorieNorm: 1800, weekends, speed: 0.5 }));
  store.dispatch(Actions.MealsDiary.updateKcalNorm({ date: '2026-03-27', kcalNorm: 1800 }));
  saveGoals({ calorieNorm: 1800 });
  expect(goals()).toEqual([['2026-03-27', 1800]]);
  saveGoals({ calorieNorm: 2000 });
  expect(goals().sort()).toEqual([
    ['2026-03-27', 1800],
    ['2026-03-28', 2500],
  ]);
});

test.each([
  [DietType.vegetarian, EatingStyle.everything, EatingStyle.vegetarian],
  [DietType.vegetarian, EatingStyle.vegan, EatingStyle.vegan],
  [DietType.keto, EatingStyle.everything, EatingStyle.everything],
])(
  'a split of one’s own over the diet %s, eating %s, leaves one eating %s',
  (dietType, eatingStyle, after) => {
    store.dispatch(Actions.UserProperties.update({ dietType, eatingStyle }));
    saveMacronutrients({ c: 0.4, p: 0.3, f: 0.3 }, 1900);
    expect(store.getState().userProperties).toMatchObject({
      dietType: DietType.custom,
      eatingStyle: after,
      calorieNorm: 1900,
    });
  },
);

const { loseWeight, gainWeight, maintainCurrentWeight, somethingElse } = UsageTarget;

test.each([
  [loseWeight, 80, 95, 85, 95],
  [loseWeight, 80, 95, 75, undefined],
  [loseWeight, 80, 75, 78, undefined],
  [gainWeight, 60, 50, 55, 50],
  [gainWeight, 60, 70, 65, undefined],
  [somethingElse, 80, 95, 85, 95],
  [maintainCurrentWeight, 80, 95, 85, undefined],
])(
  'who wants to %s, began at %i, is at %i and now aims for %i',
  (usageTarget, weight, value, target, start) => {
    store.dispatch(Actions.UserProperties.update({ usageTarget, weight }));
    store.dispatch(Actions.Weights.upsertOne({ date: '2026-03-28', value }));
    expect(selectNewStart(store.getState(), target)).toBe(start);
  },
);
