import { expect, test } from 'vitest';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { type OnboardingData } from './OnboardingData';
import { adjustTargetWeight } from './normalizeAnswers';

const { loseWeight, maintainCurrentWeight: maintainWeight, gainWeight } = UsageTarget;
const POUND = 0.45359237;

test.each<[string, OnboardingData, OnboardingData, number]>([
  [
    'selected target, goal changed to maintaining',
    { targetWeight: 65 },
    { achieve: maintainWeight },
    75,
  ],
  ['selected target, weight changed', { targetWeight: 65 }, { weight: 80 }, 65],
  [
    'selected target, another answer changed',
    { achieve: maintainWeight, targetWeight: 73 },
    { speed: 1 },
    73,
  ],
  ['maintained weight changed', { achieve: maintainWeight, targetWeight: 73 }, { weight: 80 }, 80],
  ['default target, weight changed', { targetWeight: 74 }, { weight: 95 }, 94],
  ['default target, goal changed', { targetWeight: 74 }, { achieve: gainWeight }, 76],
  [
    'default target, units changed',
    { targetWeight: 74 },
    { units: OnboardingUnits.imperial },
    164 * POUND,
  ],
])('%s: %o changed by %o has the target weight %d', (_, before, change, target) => {
  const given = { achieve: loseWeight, weight: 75, ...before };
  expect(adjustTargetWeight({ ...given, ...change }, given).targetWeight).toBeCloseTo(target, 6);
});

test('restores the target weight from the website when its goal is selected again', () => {
  const answers = [
    undefined,
    maintainWeight,
    loseWeight,
    gainWeight,
    loseWeight,
  ].reduce<OnboardingData>(
    (before, achieve) => adjustTargetWeight({ ...before, achieve }, before, 65),
    { weight: 75, targetWeight: 65 },
  );
  expect(answers.targetWeight).toBe(65);
});
