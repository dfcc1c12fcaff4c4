import { expect, test } from 'vitest';
import { UsageTarget } from '@/app/state/userProperties/enums';
import { OnboardingUnits } from '@/app/state/userProperties/onboardingAnswers';
import { type OnboardingData } from './OnboardingData';
import { adjustTargetWeight } from './normalizeAnswers';

const { loseWeight, maintainCurrentWeight: stay, gainWeight } = UsageTarget;
const POUND = 0.45359237;

test.each<[string, OnboardingData, OnboardingData, number]>([
  ['a chosen aim, once the weight is to stay', { targetWeight: 65 }, { achieve: stay }, 75],
  ['a chosen aim with another weight', { targetWeight: 65 }, { weight: 80 }, 65],
  ['a chosen aim with other answers', { achieve: stay, targetWeight: 73 }, { speed: 1 }, 73],
  ['a weight to keep', { achieve: stay, targetWeight: 73 }, { weight: 80 }, 80],
  ['an untouched aim with a corrected weight', { targetWeight: 74 }, { weight: 95 }, 94],
  ['an untouched aim with the goal', { targetWeight: 74 }, { achieve: gainWeight }, 76],
  [
    'an untouched aim with the units',
    { targetWeight: 74 },
    { units: OnboardingUnits.imperial },
    164 * POUND,
  ],
])('%s: of %o, %o makes %d', (_, before, change, aim) => {
  const given = { achieve: loseWeight, weight: 75, ...before };
  expect(adjustTargetWeight({ ...given, ...change }, given).targetWeight).toBeCloseTo(aim, 6);
});

test('what was told on the web comes back with its goal', () => {
  const answers = [undefined, stay, loseWeight, gainWeight, loseWeight].reduce<OnboardingData>(
    (before, achieve) => adjustTargetWeight({ ...before, achieve }, before, 65),
    { weight: 75, targetWeight: 65 },
  );
  expect(answers.targetWeight).toBe(65);
});
