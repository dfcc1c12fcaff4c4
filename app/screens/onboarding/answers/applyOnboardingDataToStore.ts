import dayjs from 'dayjs';
import { type CalorieGoalInput, getCalculatedMacros } from '@/app/state/formulas/nutritionFormulas';
import { type Allergen, ALLERGENS } from '@/app/state/meals/allergens';
import { DATE_STRING_FORMAT, DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import {
  DietType,
  EatingStyle,
  FoodAllergy,
  Gender,
  UsageTarget,
} from '@/app/state/userProperties/enums';
import {
  OnboardingDietaryRestriction,
  OnboardingGender,
  OnboardingUnits,
} from '@/app/state/userProperties/onboardingAnswers';
import { type UserProperties } from '@/app/state/userProperties/types';
import { getDefaultWeight } from './defaults';
import { type OnboardingData } from './OnboardingData';
import { normalizeAnswers } from './normalizeAnswers';
import { toCalorieGoalInput } from './toCalorieGoalInput';

const GENDERS: Record<OnboardingGender, Gender | undefined> = {
  [OnboardingGender.male]: Gender.male,
  [OnboardingGender.female]: Gender.female,
  [OnboardingGender.preferNotToAnswer]: undefined,
};

const RESTRICTION_BY_ALLERGEN: Record<Allergen, OnboardingDietaryRestriction> = {
  [FoodAllergy.lactose]: OnboardingDietaryRestriction.lactoseFree,
  [FoodAllergy.gluten]: OnboardingDietaryRestriction.glutenFree,
  [FoodAllergy.nuts]: OnboardingDietaryRestriction.nutFree,
};

const getAllergies = ({ allergies, dietaryRestriction = [] }: OnboardingData): FoodAllergy[] =>
  allergies ??
  ALLERGENS.filter(allergen => dietaryRestriction.includes(RESTRICTION_BY_ALLERGEN[allergen]));

export function toProfile(rawAnswers: OnboardingData): Partial<UserProperties> {
  const answers = normalizeAnswers(rawAnswers);
  const { birthYear, height, weight, targetWeight, speed, units, gender } = answers;
  const { activityLevel, workouts, weekends, firstMealTime, lastMealTime } = answers;
  // Each day's calorie goal is calculated from the profile: `satisfies` checks that it is complete.
  // Only `eatingDisorder` is read from `onboardingData`.
  return {
    birthYear,
    height,
    weight,
    targetWeight,
    speed,
    activityLevel,
    workouts,
    weekends,
    firstMealTime,
    lastMealTime,
    onboardingData: answers,
    isMetric: units === OnboardingUnits.metric,
    gender: gender && GENDERS[gender],
    calorieNorm: getCalculatedMacros(toCalorieGoalInput(answers)).dci,
    dietType: answers.dietType ?? DietType.balanced,
    eatingStyle: answers.foodPreferences ?? EatingStyle.everything,
    foodAllergies: getAllergies(answers),
    usageTarget: answers.achieve ?? UsageTarget.somethingElse,
    addBurnedCalories: answers.addBurnedCalories ?? false,
    completeOnboardingDate: dayjs().format(DATE_TIME_STRING_FORMAT),
  } satisfies Partial<UserProperties> &
    Record<Exclude<keyof CalorieGoalInput, 'eatingDisorder'>, unknown>;
}

/** Saves the profile, and the weight as today's entry. */
export function applyOnboardingDataToStore(answers: OnboardingData, profile = toProfile(answers)) {
  store.dispatch(Actions.UserProperties.update({ ...profile, isProfileLost: undefined }));
  store.dispatch(
    Actions.Weights.upsertOne({
      date: dayjs().format(DATE_STRING_FORMAT),
      value: answers.weight ?? getDefaultWeight(answers),
    }),
  );
}
