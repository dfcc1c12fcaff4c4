import { expect, it } from 'vitest';
import { MealUnits } from '@/app/state/meals/types';
import { isValidAmountText, parseAmountText, toFieldAmount } from './amountText';

const { g, ml } = MealUnits;

it.each([
  ['150', { units: g, isMetric: true }, 150],
  ['150', { units: ml, isMetric: true }, 150],
  ['5', { units: g, isMetric: false }, 141.8],
  ['5', { units: ml, isMetric: false }, 147.9],
  ['0.5', { units: g, isMetric: true, servingWeight: 300 }, 150],
  ['0.5', { units: g, isMetric: false, servingWeight: 300 }, 150],
])('parses "%s" with %j as %d, and formats it back', (text, format, amount) => {
  expect(parseAmountText(text, format)).toBe(amount);
  expect(toFieldAmount(amount, format)).toBeCloseTo(Number(text), 2);
});

const servings = { units: g, isMetric: true, servingWeight: 100 };
const smallServings = { units: g, isMetric: true, servingWeight: 0.4 };

it.each([
  ['0', { units: g, isMetric: true }, false, false],
  ['0.1', { units: g, isMetric: true }, false, true],
  ['0.1', smallServings, false, false],
  ['9999.9', { units: g, isMetric: true }, true, true],
  ['10000', { units: g, isMetric: true }, true, false],
  ['9999', servings, true, true],
  ['9999.5', servings, true, false],
  ['9999.5', servings, false, true],
  ['10000', servings, false, false],
])('validates "%s" with %j; card layout: %s', (text, format, isCardLayout, isValid) => {
  expect(isValidAmountText(text, format, isCardLayout)).toBe(isValid);
});
