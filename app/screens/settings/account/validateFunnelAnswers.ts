import dayjs from 'dayjs';
import { DietType, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingDietaryRestriction,
  OnboardingGender,
  OnboardingUnits,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import {
  AGE_MAX,
  AGE_MIN,
  HEIGHT_MAX,
  HEIGHT_MIN,
  WEIGHT_MAX,
  WEIGHT_MIN,
} from '@/app/ui/pickers/bodyLimits';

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

/** What a wheel of the questionnaire couldn't show is no answer: an age for a birth year, for one. */
const between =
  (min: number, max: number): Test =>
  value =>
    typeof value === 'number' && value >= min && value <= max ? value : undefined;

const birthYear: Test = value => {
  const year = new Date().getFullYear();
  return between(year - AGE_MAX, year - AGE_MIN)(value);
};

const readableTime: Test = value =>
  typeof value === 'string' && dayjs(value).isValid() ? value : undefined;
const yesOrNo: Test = value => (typeof value === 'boolean' ? value : undefined);

const TESTS = {
  achieve: oneOf(UsageTarget),
  birthYear,
  gender: oneOf(OnboardingGender),
  units: oneOf(OnboardingUnits),
  height: between(HEIGHT_MIN, HEIGHT_MAX),
  weight: between(WEIGHT_MIN, WEIGHT_MAX),
  targetWeight: between(WEIGHT_MIN, WEIGHT_MAX),
  activityLevel: oneOf(OnboardingActivityLevel),
  workouts: oneOf(OnboardingWorkouts),
  speed: finiteNumber,
  dietType: oneOf(DietType, DietType.custom),
  dietaryRestriction: someOf(OnboardingDietaryRestriction),
  firstMealTime: readableTime,
  lastMealTime: readableTime,
  weekends: oneOf(OnboardingWeekends),
  addBurnedCalories: yesOrNo,
} satisfies Record<string, Test>;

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
