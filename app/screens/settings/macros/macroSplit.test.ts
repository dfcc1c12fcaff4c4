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
const open = (kcal = 1500, shares = BALANCED) =>
  createSplit(kcal, getMacronutrients(DietType.custom, kcal, shares));

test('the wheels leave each macronutrient its least', () => {
  expect(open().percents).toEqual({ carbs: 45, protein: 30, fat: 25 });
  expect(MACRO_KEYS.map(key => getPercentRange(1500, key))).toEqual([
    [0, 80],
    [8, 88],
    [12, 92],
  ]);
  // 6.486 % is rounded in two steps.
  expect(getPercentRange(1850, 'protein')[0]).toBe(7);
  expect(getMaxGrams(1500)).toEqual({ carbs: 300, protein: 330, fat: 153 });
  expect(setPercent(open(), 'protein', 8).grams.protein).toBe(30);
});

test('looking at a split changes nothing, however often it is saved', () => {
  const odd = { c: 0.335, p: 0.335, f: 0.33 };
  for (const shares of [BALANCED, odd]) {
    const seen = switchToGrams(open(2104, shares), 1500);
    expect(getShares(seen, shares)).toBe(shares);
    expect([seen.goal, getTotalKcal(seen), getTotalPercent(seen)]).toEqual([2104, 2104, 100]);
  }
});

test('the shares of a whole add up to 100, also once a wheel was turned away and back', () => {
  // Among them 28, 21 and 52 %, each rounded by itself.
  for (let carbs = 101; carbs < 160; carbs++) {
    const split = setGrams(open(2000), 'carbs', carbs, 1500);
    const { fat } = split.percents;
    const back = setPercent(setPercent(split, 'fat', fat + 5), 'fat', fat);
    expect([getTotalPercent(split), getTotalPercent(back)]).toEqual([100, 100]);
  }
});

describe('percentages', () => {
  it('keep the goal, and must make a whole', () => {
    const tooMuch = setPercent(open(), 'carbs', 50);
    expect([tooMuch.goal, getTotalPercent(tooMuch)]).toEqual([1500, 105]);
    const whole = setPercent(tooMuch, 'protein', 25);
    expect(getTotalPercent(whole)).toBe(100);
    expect(getShares(whole, BALANCED)).toEqual({ c: 0.5, p: 0.25, f: 0.25 });
    expect(switchToGrams(whole, 1500)).toBe(whole);
  });

  it('become a new goal as grams when they make none', () => {
    const split = switchToGrams(setPercent(open(), 'carbs', 50), 1500);
    expect(split).toMatchObject({ goal: 1582, grams: { carbs: 188, protein: 113, fat: 42 } });
  });

  test.each([1100, 1500, 2300, 4000])('stay as they were turned at %i kcal', kcal => {
    for (const key of MACRO_KEYS) {
      const [from, to] = getPercentRange(kcal, key);
      for (let percent = from; percent <= to; percent++) {
        expect(setPercent(open(kcal), key, percent).percents[key]).toBe(percent);
      }
    }
  });
});

describe('grams', () => {
  it('lead the goal, and are the same when the stored shares are read again', () => {
    let split = open(2104);
    for (const protein of [147, 148, 149, 30]) {
      split = setGrams(split, 'protein', protein, 1500);
      expect(getTotalKcal(split)).toBe(split.goal);
      const shares = getShares(split, BALANCED);
      expect(getMacronutrients(DietType.custom, split.goal, shares)).toEqual(split.grams);
    }
  });

  it('don’t lead it below the least that is healthy', () => {
    const split = setGrams(open(2000), 'carbs', 100, 1800);
    expect(split.goal).toBe(2000);
    expect(getTotalKcal(split)).toBeLessThan(1800);
    expect(setGrams(split, 'carbs', 200, 1800).goal).toBe(1904);
  });
});

it('raises protein that a lower goal has made too little', () => {
  const split = open(1500, { c: 0.7, p: 0.05, f: 0.25 });
  expect(split.grams.protein).toBe(30);
  expect(getTotalPercent(split)).toBe(103);
});
