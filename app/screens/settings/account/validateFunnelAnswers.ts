import { DietType, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingDietaryRestriction,
  OnboardingGender,
  OnboardingUnits,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';

type Test = (value: unknown) => unknown;

const oneOf = (values: Record<string, string>, except?: string): Test => {
  const known = new Set<unknown>(Object.values(values).filter(value => value !== except));
  return value => (known.has(value) ? value : undefined);
};

const someOf = (values: Record<string, string>): Test => {
  const isKnown = oneOf(values);
  return value => {
    const found = Array.isArray(value) ? value.filter(isKnown) : [];
    return found.length > 0 ? found : undefined;
  };
};

const finiteNumber: Test = value => (Number.isFinite(value) ? value : undefined);
const filledText: Test = value => (typeof value === 'string' && value.trim() ? value : undefined);
const yesOrNo: Test = value => (typeof value === 'boolean' ? value : undefined);

const TESTS: Record<string, Test> = {
  achieve: oneOf(UsageTarget),
  birthYear: finiteNumber,
  gender: oneOf(OnboardingGender),
  units: oneOf(OnboardingUnits),
  height: finiteNumber,
  weight: finiteNumber,
  targetWeight: finiteNumber,
  activityLevel: oneOf(OnboardingActivityLevel),
  workouts: oneOf(OnboardingWorkouts),
  speed: finiteNumber,
  dietType: oneOf(DietType, DietType.custom),
  dietaryRestriction: someOf(OnboardingDietaryRestriction),
  firstMealTime: filledText,
  lastMealTime: filledText,
  weekends: oneOf(OnboardingWeekends),
  addBurnedCalories: yesOrNo,
};

export type FunnelAnswers = Partial<Record<keyof typeof TESTS, unknown>>;

/** Keeps the web funnel's answers that the app's own questionnaire understands; it asks the rest again. */
export function getValidatedOnboardingData(funnelData: unknown): FunnelAnswers {
  const answers = Object(funnelData) as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(TESTS)
      .map(([field, test]) => [field, test(answers[field])])
      .filter(([, value]) => value !== undefined),
  ) as FunnelAnswers;
}
