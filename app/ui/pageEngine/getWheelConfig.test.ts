import { expect, test } from 'vitest';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { HEIGHT_MAX, HEIGHT_MIN, WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';
import { getWheelConfig, OnboardingWheelPickerMode } from './getWheelConfig';

const { metric, imperial } = OnboardingUnits;
const { height, weight } = OnboardingWheelPickerMode;
const LIMITS = {
  height: { minValue: HEIGHT_MIN, maxValue: HEIGHT_MAX },
  weight: { minValue: WEIGHT_MIN, maxValue: WEIGHT_MAX },
};

test.each([
  [height, undefined, 170, { min: 120, max: 240, initial: 170 }],
  [height, imperial, 167.64, { min: 4, max: 8, initial: 5.5 }],
  [weight, metric, 300.5, { min: 20, max: 300, initial: 300.5 }],
  [weight, metric, 12, { min: 20, max: 300, initial: 20 }],
  [weight, imperial, 300, { min: 45, max: 661, initial: 661.39 }],
  [weight, imperial, 310, { min: 45, max: 661, initial: 661 }],
] as const)(
  'returns the range and initial value of a %s wheel (units: %s) for %d',
  (mode, units, value, expected) => {
    const { min, max, initial } = getWheelConfig({ mode, units, value, ...LIMITS[mode] });
    expect({ min, max, initial: Number(initial.toFixed(2)) }).toEqual(expected);
  },
);

test.each([
  ['below 75', metric, { below: 75 }, 75, [20, 74, 74]],
  ['below 75.4', metric, { below: 75.4 }, 80, [20, 74, 74]],
  ['below 75, with a valid value', metric, { below: 75 }, 70.5, [20, 74, 70.5]],
  ['above 75.4', metric, { above: 75.4 }, 70, [76, 300, 76]],
  ['above 165 lb', imperial, { above: 74.84274105 }, 74.84274105, [166, 661, 166]],
  ['below the minimum', metric, { below: 20.3 }, 20.3, [19, 19, 19]],
  ['above the maximum', metric, { above: 300.5 }, 300.5, [301, 301, 301]],
])('applies exclusive limits: %s in %s', (_, units, limits, value, expected) => {
  const wheel = getWheelConfig({ mode: weight, units, value, ...LIMITS.weight, ...limits });
  expect([wheel.min, wheel.max, wheel.initial]).toEqual(expected);
  expect(wheel.answer).toBe(wheel.toStored(wheel.initial));
});

test('converts the selected value to metric units without rounding', () => {
  const { toStored } = getWheelConfig({
    mode: height,
    units: imperial,
    value: 170,
    ...LIMITS.height,
  });
  expect(toStored(6)).toBeCloseTo(182.88, 9);
});
