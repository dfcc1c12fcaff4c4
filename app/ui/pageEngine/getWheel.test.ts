import { expect, test } from 'vitest';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { HEIGHT_MAX, HEIGHT_MIN, WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers/bodyLimits';
import { getWheel, OnboardingWheelPickerMode } from './getWheel';

const { metric, imperial } = OnboardingUnits;
const { height, weight } = OnboardingWheelPickerMode;
const LIMITS = {
  height: { minValue: HEIGHT_MIN, maxValue: HEIGHT_MAX },
  weight: { minValue: WEIGHT_MIN, maxValue: WEIGHT_MAX },
};

test.each([
  [height, undefined, 170, { min: 120, max: 240, initial: 170 }],
  [height, imperial, 167.64, { min: 4, max: 8, initial: 5.5 }],
  [weight, metric, 200.5, { min: 20, max: 200, initial: 200.5 }],
  [weight, metric, 12, { min: 20, max: 200, initial: 20 }],
  [weight, imperial, 200, { min: 45, max: 440, initial: 440.92 }],
  [weight, imperial, 210, { min: 45, max: 440, initial: 440 }],
] as const)('%s in %s: %d', (mode, units, value, expected) => {
  const { min, max, initial } = getWheel({ mode, units, value, ...LIMITS[mode] });
  expect({ min, max, initial: Number(initial.toFixed(2)) }).toEqual(expected);
});

test('what the wheel settles on is stored in metric units, exactly', () => {
  const { toStored } = getWheel({ mode: height, units: imperial, value: 170, ...LIMITS.height });
  expect(toStored(6)).toBeCloseTo(182.88, 9);
});
