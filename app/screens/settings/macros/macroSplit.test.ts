import { describe, expect, it, test } from 'vitest';
import { getMacronutrients } from '@/app/state/formulas/nutritionFormulas';
import { DietType } from '@/app/state/userProperties/enums';
import {
  getMaxGrams,
  getPercentRange,
  getShares,
  getTotalKcal,
  getTotalPercent,
  createSplit,
  switchToGrams,
  setGrams,
  setPercent,
} from './macroSplit';
import { MACRO_KEYS } from './macroUnits';

const BALANCED = { c: 0.45, p: 0.3, f: 0.25 };
const createTestSplit = (kcal = 1500, shares = BALANCED) =>
  createSplit(kcal, getMacronutrients(DietType.custom, kcal, shares));

test('the ranges leave each macronutrient its minimum', () => {
  expect(createTestSplit().percents).toEqual({ carbs: 45, protein: 30, fat: 25 });
  expect(MACRO_KEYS.map(key => getPercentRange(1500, key))).toEqual([
    [0, 80],
    [8, 88],
    [12, 92],
  ]);
  // `round` rounds 6.486 % to 6.5 % first, and then to 7 %.
  expect(getPercentRange(1850, 'protein')[0]).toBe(7);
  expect(getMaxGrams(1500)).toEqual({ carbs: 300, protein: 330, fat: 153 });
  expect(setPercent(createTestSplit(), 'protein', 8).grams.protein).toBe(30);
});

test('an unchanged split is saved as it was', () => {
  const unevenShares = { c: 0.335, p: 0.335, f: 0.33 };
  for (const shares of [BALANCED, unevenShares]) {
    const viewed = switchToGrams(createTestSplit(2104, shares), 1500);
    expect(getShares(viewed, shares)).toBe(shares);
    expect([viewed.goal, getTotalKcal(viewed), getTotalPercent(viewed)]).toEqual([2104, 2104, 100]);
  }
});

test('valid percentages add up to 100, also after changing a value back and forth', () => {
  // Includes 28, 21 and 52 %, which add up to 101 if rounded individually.
  for (let carbs = 101; carbs < 160; carbs++) {
    const split = setGrams(createTestSplit(2000), 'carbs', carbs, 1500);
    const { fat } = split.percents;
    const back = setPercent(setPercent(split, 'fat', fat + 5), 'fat', fat);
    expect([getTotalPercent(split), getTotalPercent(back)]).toEqual([100, 100]);
  }
});

describe('percentages', () => {
  it('keep the goal and have to add up to 100', () => {
    const tooMuch = setPercent(createTestSplit(), 'carbs', 50);
    expect([tooMuch.goal, getTotalPercent(tooMuch)]).toEqual([1500, 105]);
    const valid = setPercent(tooMuch, 'protein', 25);
    expect(getTotalPercent(valid)).toBe(100);
    expect(getShares(valid, BALANCED)).toEqual({ c: 0.5, p: 0.25, f: 0.25 });
    expect(switchToGrams(valid, 1500)).toBe(valid);
  });

  it('set a new goal when switching to grams if they don’t add up to 100', () => {
    const split = switchToGrams(setPercent(createTestSplit(), 'carbs', 50), 1500);
    expect(split).toMatchObject({ goal: 1582, grams: { carbs: 188, protein: 113, fat: 42 } });
  });

  test.each([1100, 1500, 2300, 4000])('stay as selected at %i kcal', kcal => {
    for (const key of MACRO_KEYS) {
      const [from, to] = getPercentRange(kcal, key);
      for (let percent = from; percent <= to; percent++) {
        expect(setPercent(createTestSplit(kcal), key, percent).percents[key]).toBe(percent);
      }
    }
  });
});

describe('grams', () => {
  it('change the goal, and are restored from the stored shares', () => {
    let split = createTestSplit(2104);
    for (const protein of [147, 148, 149, 30]) {
      split = setGrams(split, 'protein', protein, 1500);
      expect(getTotalKcal(split)).toBe(split.goal);
      const shares = getShares(split, BALANCED);
      expect(getMacronutrients(DietType.custom, split.goal, shares)).toEqual(split.grams);
    }
  });

  it('don’t lower the goal below the healthy minimum', () => {
    const split = setGrams(createTestSplit(2000), 'carbs', 100, 1800);
    expect(split.goal).toBe(2000);
    expect(getTotalKcal(split)).toBeLessThan(1800);
    expect(setGrams(split, 'carbs', 200, 1800).goal).toBe(1904);
  });
});

it('raises protein to its minimum if a lower goal reduced it', () => {
  const split = createTestSplit(1500, { c: 0.7, p: 0.05, f: 0.25 });
  expect(split.grams.protein).toBe(30);
  expect(getTotalPercent(split)).toBe(103);
});
