import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { MealUnits, type Macros, type MealIngredient } from '@/app/state/meals/types';
import { DietType, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingEatingDisorder,
  OnboardingGender,
  OnboardingWeekends,
} from '@/app/state/userProperties/onboardingAnswers';
import { getMacrosByIngredients } from './IngredientMacrosUtils';
import {
  fromDisplayAmount,
  isValidAmountValue,
  isValidPortionsValue,
  toDisplayAmount,
  toPortions,
} from './MealAmountUtils';
import { getPerUnits, getTotals } from './MealTotalsUtils';
import { round, roundMacros } from './MathUtils';
import {
  getBMR,
  getCalculatedMacros,
  getMacronutrients,
  getCheatMealAdjustment,
  type CalorieGoalInput,
} from './nutritionFormulas';

const { male, female } = OnboardingGender;
const { yes: eatingDisorder } = OnboardingEatingDisorder;
const noMacros: Macros = {
  kcal: 0,
  protein: 0,
  carbs: 0,
  fats: 0,
  fiber: 0,
  sugar: 0,
  water: 0,
  sodium: 0,
};

test.each([
  [0.149, 1, 0.2],
  [12.3449, 2, 12.35],
  [1.249, 1, 1.3],
  [1.005, 2, 1.01],
  [2.5, 0, 3],
  [-2.5, 0, -2],
])('%d rounds in two steps to %d decimals: %d', (value, decimals, rounded) => {
  expect(round(value, decimals)).toBe(rounded);
});

test.each([
  [9.94, 9.9],
  [9.96, 10],
  [10.4, 10],
  [10.5, 11],
])('%d g is displayed as %d', (value, shown) => expect(roundMacros(value)).toBe(shown));

it('calculates totals, with missing nutrients as 0', () => {
  const perUnit = { kcal: 1.234, protein: 0.0333, carbs: 0, fats: 0, sodium: 0.0012345 } as Macros;
  expect(getTotals({ amount: 150, macrosPerUnit: perUnit })).toEqual({
    ...noMacros,
    kcal: 185,
    protein: 5,
    sodium: 0.1852,
  });
});

it('never divides by an amount of 0', () => {
  expect(getPerUnits({ amount: 0, macrosTotal: { ...noMacros, kcal: 100 } })).toEqual(noMacros);
  expect(getMacrosByIngredients([], [])).toEqual({
    amount: 0,
    macrosTotal: noMacros,
    macrosPerUnit: noMacros,
  });
  expect([toPortions(300, 0), toPortions(300, -5), toPortions(300, 200)]).toEqual([0, 0, 1.5]);
});

it('sums up ingredients without the excluded ones, as the diary does', () => {
  const macrosPerUnit = { ...noMacros, kcal: 9, fats: 0.06 };
  const ingredient = (amount: number): MealIngredient => ({
    name: '',
    amount,
    units: MealUnits.g,
    macrosPerUnit,
    macrosTotal: getTotals({ amount, macrosPerUnit }),
  });
  const meal = getMacrosByIngredients([10, 0.4, 30].map(ingredient), [2]);
  expect(meal).toMatchObject({ amount: 10, macrosTotal: { ...noMacros, kcal: 94, fats: 0.6 } });
  expect(getTotals(meal)).toEqual(meal.macrosTotal);
  expect(getTotals(getMacrosByIngredients([ingredient(0.4)], []))).toMatchObject({ kcal: 4 });
});

test.each([
  // Text; valid as portions, as an amount, as an amount in servings
  ['9999', true, false, false],
  ['9998', true, true, true],
  ['12,5', false, true, true],
  ['0', false, false, false],
  ['', false, false, false],
  ['-1', false, false, false],
  ['Infinity', false, false, false],
  ['1 2', false, false, false],
])('"%s" is valid: %s, %s, %s', (text, ...expected) => {
  expect([
    isValidPortionsValue(text),
    isValidAmountValue(text, false),
    isValidAmountValue(text, true),
  ]).toEqual(expected);
});

it.each([
  [MealUnits.g, 3.527],
  [MealUnits.ml, 3.381],
])('converts 100 %s to %d ounces and back', (units, ounces) => {
  const shown = toDisplayAmount(100, units, false);
  expect(shown).toBeCloseTo(ounces, 3);
  expect(fromDisplayAmount(shown, units, false)).toBeCloseTo(100);
  expect(toDisplayAmount(100, units, true)).toBe(100);
});

describe('the daily goal', () => {
  beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 5, 1) }));
  afterEach(() => vi.useRealTimers());

  const man = { weight: 80, height: 180, birthYear: 1996, gender: male };
  const woman = { weight: 60, height: 165, birthYear: 1986, gender: female };
  const girl = { ...woman, weight: 50, birthYear: 2009 };
  const { loseWeight, maintainCurrentWeight: maintainWeight, gainWeight } = UsageTarget;

  test.each<[CalorieGoalInput, string, string, UsageTarget | undefined, number]>([
    [man, 'Active', 'Sometimes', undefined, 2387],
    [man, 'Low active', 'Regularly', UsageTarget.buildMuscle, 3309],
    [man, 'Sedentary', '6-7 days a week', maintainWeight, 2448],
    [{ ...man, speed: 0.8 }, 'Very active', '4-6 sessions / week', gainWeight, 4262],
    [woman, 'Very active', '7+ sessions / week', loseWeight, 1863],
    [woman, 'Active', '1-3 sessions / week', UsageTarget.eatMindfully, 2096],
    [woman, 'Low active', '3-5 days a week', UsageTarget.somethingElse, 1874],
    [woman, 'Active', '1-2 days a week', maintainWeight, 2096],
    [woman, 'Active', '0 sessions / week', maintainWeight, 1969],
    [woman, 'Active', 'Rarely or never', maintainWeight, 1969],
    [{ ...woman, speed: 0.1 }, 'Sedentary', 'Rarely or never', gainWeight, 1634],
    [woman, 'Sedentary', 'Rarely or never', maintainWeight, 1524],
    // The minimum goal applies to all users.
    [{ ...man, speed: 1.5 }, 'Active', 'Sometimes', loseWeight, 1800],
    [{ ...woman, weight: 50 }, 'Sedentary', 'Rarely or never', maintainWeight, 1500],
    // Users who shouldn't lose weight maintain it. A target weight of 51 kg is still healthy.
    [girl, 'Active', 'Sometimes', loseWeight, 2121],
    [{ ...woman, targetWeight: 50 }, 'Active', 'Sometimes', loseWeight, 2096],
    [{ ...woman, targetWeight: 51 }, 'Active', 'Sometimes', loseWeight, 1546],
    [{ ...man, eatingDisorder }, 'Active', 'Sometimes', loseWeight, 2937],
    [{ ...man, eatingDisorder }, 'Active', 'Sometimes', gainWeight, 3487],
  ])(
    '%o, %s, %s, with the goal to %s, gets %d kcal',
    (body, activityLevel, workouts, usageTarget, dci) => {
      const answers = { ...body, activityLevel, workouts, usageTarget };
      expect(getCalculatedMacros(answers).dci).toBe(dci);
    },
  );

  // Her TDEE is 1,946 kcal, and her weekly deficit 3,122 kcal.
  const dieter = {
    weight: 75,
    height: 165,
    birthYear: 1985,
    gender: female,
    activityLevel: 'Low active',
    speed: 0.8,
    usageTarget: loseWeight,
    weekends: OnboardingWeekends.fridaysSaturdaysSundays,
  };

  test.each([
    // When losing weight, at most half of the weekly deficit is spent. Gaining has no limit.
    [{}, 500, 0],
    [{ weekends: OnboardingWeekends.saturdaysSundays }, 700, 0],
    [{ activityLevel: 'Very active' }, 900, 0],
    [{ height: 150, weight: 50 }, 0, 0],
    [{ usageTarget: gainWeight, speed: 0.5 }, 500, 0],
    [{ usageTarget: gainWeight, speed: 0.6 }, 900, 0],
    [{ usageTarget: gainWeight, speed: 1 }, 900, 0],
    [{ usageTarget: gainWeight, speed: 1.1 }, 1500, 0],
    // When maintaining the weight, the weekly total equals the TDEE.
    [{ usageTarget: maintainWeight, speed: 0.5 }, 500, 375],
    [{ usageTarget: maintainWeight, activityLevel: 'Sedentary' }, 200, 150],
    [{ usageTarget: maintainWeight, eatingDisorder }, 0, 0],
    [{ eatingDisorder }, 0, 0],
  ])(
    'with %o, a cheat meal day adds %d, and each other day is reduced by %d',
    (change, bonus, reduction) => {
      const answers = { ...dieter, ...change };
      expect(getCheatMealAdjustment(answers, getCalculatedMacros(answers).dci)).toEqual({
        bonus,
        reduction,
      });
    },
  );

  it('has defaults for missing answers', () => {
    expect(getBMR({})).toBe(1409);
    const answers = { ...man, activityLevel: 'Active', workouts: 'Sometimes' };
    expect(getCalculatedMacros(answers)).toEqual({ dci: 2387, carbs: 269, protein: 179, fat: 66 });
  });
});

test.each([
  [DietType.lowCarb, undefined, [75, 150, 122]],
  [DietType.keto, undefined, [25, 75, 178]],
  [DietType.highProtein, undefined, [150, 250, 44]],
  [DietType.lowFat, undefined, [280, 120, 44]],
  [DietType.custom, { c: 0.4, p: 0.4, f: 0.2 }, [200, 200, 44]],
  [DietType.custom, { c: 0, p: 0, f: 0 }, [225, 150, 56]],
  ['Paleo' as DietType, undefined, [225, 150, 56]],
])('%s splits 2000 kcal, with shares %o, into %o g', (diet, shares, [carbs, protein, fat]) => {
  expect(getMacronutrients(diet, 2000, shares)).toEqual({ carbs, protein, fat });
});
