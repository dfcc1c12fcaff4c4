import 'fake-indexeddb/auto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DietType, EatingStyle, UsageTarget } from '@/app/state/userProperties/enums';
import { saveMacronutrients } from './saveMacronutrients';
import { getTargetWeightUpdate } from './getTargetWeightUpdate';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 28, 8) });
  store.dispatch(Actions.Global.clearAllData());
});

afterEach(() => vi.useRealTimers());

test.each([
  [DietType.vegetarian, EatingStyle.everything, EatingStyle.vegetarian],
  [DietType.vegetarian, EatingStyle.vegan, EatingStyle.vegan],
  [DietType.keto, EatingStyle.everything, EatingStyle.everything],
])(
  'a custom split replaces the diet %s and changes the eating style from %s to %s',
  (dietType, eatingStyle, newEatingStyle) => {
    store.dispatch(Actions.UserProperties.update({ dietType, eatingStyle }));
    saveMacronutrients({ c: 0.4, p: 0.3, f: 0.3 }, 1900);
    expect(store.getState().userProperties).toMatchObject({
      dietType: DietType.custom,
      eatingStyle: newEatingStyle,
      calorieNorm: 1900,
    });
  },
);

const { loseWeight, gainWeight, maintainCurrentWeight, somethingElse } = UsageTarget;

test.each([
  [loseWeight, 80, 95, 85, 95],
  [loseWeight, 80, 95, 75, 80],
  [loseWeight, 80, 75, 78, 80],
  [gainWeight, 60, 50, 55, 50],
  [gainWeight, 60, 70, 65, 60],
  [somethingElse, 80, 95, 85, 95],
  [maintainCurrentWeight, 80, 95, 85, 80],
])(
  'goal %s, start %i, current weight %i, new target %i: counts from %i until the old target is restored',
  (usageTarget, weight, value, target, start) => {
    const setTarget = (kilograms: number) => {
      store.dispatch(
        Actions.UserProperties.update(getTargetWeightUpdate(store.getState(), kilograms)),
      );
      return Selectors.UserProperties.getState(store.getState()).weight;
    };
    store.dispatch(Actions.Weights.upsertOne({ date: '2026-03-28', value }));
    const previousTarget = 50;
    store.dispatch(
      Actions.UserProperties.update({ usageTarget, weight, targetWeight: previousTarget }),
    );
    expect([setTarget(target), setTarget(previousTarget)]).toEqual([start, weight]);
  },
);
