/*
 * Checks the answers from the website field by field and keeps those that the app can use. Each
 * field has a validator that returns the value unchanged or undefined, and undefined fields are
 * left out of the result. Values are never converted, so a number sent as text is dropped.
 */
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

type Validator = (value: unknown) => unknown;

/**
 * The except value is treated as unknown, even though it belongs to the enum.
 */
const oneOf = (values: Record<string, string>, except?: string): Validator => {
  const known = new Set<unknown>(Object.values(values).filter(value => value !== except));
  return value => (known.has(value) ? value : undefined);
};

/**
 * Keeps the known items of a list and drops the others. If nothing remains, the answer counts as
 * missing rather than as an empty list.
 */
const someOf = (values: Record<string, string>): Validator => {
  const isKnown = oneOf(values);
  return value => {
    const found = Array.isArray(value) ? value.filter(isKnown) : [];
    return found.length > 0 ? found : undefined;
  };
};

const finiteNumber: Validator = value => (Number.isFinite(value) ? value : undefined);

/** Rejects values that the pickers can't show, such as an age instead of a birth year. */
const between =
  (min: number, max: number): Validator =>
  value =>
    typeof value === 'number' && value >= min && value <= max ? value : undefined;

/**
 * Reads the year on each call, so the range stays right in an app left open over New Year. With an
 * AGE_MIN of 18, the latest year accepted in 2030 would be 2012.
 */
const birthYear: Validator = value => {
  const year = new Date().getFullYear();
  return between(year - AGE_MAX, year - AGE_MIN)(value);
};

const readableTime: Validator = value =>
  typeof value === 'string' && dayjs(value).isValid() ? value : undefined;
/**
 * False is a valid answer, which is why the final filter compares with undefined instead of
 * testing for truthy values.
 */
const yesOrNo: Validator = value => (typeof value === 'boolean' ? value : undefined);

/**
 * The keys decide which fields are read, so an answer without an entry here never reaches the app.
 * Using satisfies keeps the exact keys for FunnelAnswers, where a type annotation would widen them
 * to string.
 */
const VALIDATORS = {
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
  // A custom diet needs shares of carbs, protein and fat, which the answers don't contain.
  dietType: oneOf(DietType, DietType.custom),
  dietaryRestriction: someOf(OnboardingDietaryRestriction),
  firstMealTime: readableTime,
  lastMealTime: readableTime,
  weekends: oneOf(OnboardingWeekends),
  addBurnedCalories: yesOrNo,
} satisfies Record<string, Validator>;

export type FunnelAnswers = Partial<Record<keyof typeof VALIDATORS, unknown>>;

/** Drops invalid answers from the website, so that the app asks the user again. */
export function getValidatedOnboardingData(funnelData: unknown): FunnelAnswers {
  // Object turns null and undefined into an empty object, so missing data gives an empty result
  // instead of an exception.
  const answers = Object(funnelData) as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(VALIDATORS)
      .map(([field, validate]) => [field, validate(answers[field])])
      .filter(([, value]) => value !== undefined),
  ) as FunnelAnswers;
}
