import { type UsageTarget } from './enums';

// The answers of the questionnaires that the store and the formulas know by value.

/** Not to be taken for the profile's `Gender`, which writes its values otherwise. */
export enum OnboardingGender {
  male = 'Male',
  female = 'Female',
  preferNotToAnswer = 'Prefer not to answer',
}

export enum OnboardingActivityLevel {
  sedentary = 'Sedentary',
  lowActive = 'Low active',
  active = 'Active',
  veryActive = 'Very active',
}

export enum OnboardingWorkouts {
  regularly = 'Regularly',
  sometimes = 'Sometimes',
  rarelyOrNever = 'Rarely or never',
}

/** What the short questionnaire asks for in place of the workouts. */
export enum OnboardingExerciseFrequency {
  zero = '0 sessions / week',
  oneToThree = '1-3 sessions / week',
  fourToSix = '4-6 sessions / week',
  sevenPlus = '7+ sessions / week',
}

/** The days on which the person eats more. */
export enum OnboardingWeekends {
  saturdaysSundays = 'Yes, on Saturdays and Sundays',
  fridaysSaturdaysSundays = 'Yes, on Fridays, Saturdays and Sundays',
  fridaysSaturdays = 'Yes, on Fridays and Saturdays',
  noIdRatherNot = 'No, Id rather not',
  notSureMaybe = 'Not sure, maybe',
}

export enum OnboardingEatingDisorder {
  yes = 'Yes',
  no = 'No',
}

/** A finished questionnaire as the profile keeps it; the questionnaires know all its keys. */
export type StoredOnboardingData = {
  achieve?: UsageTarget;
  /** Kilograms. */
  weight?: number;
  eatingDisorder?: OnboardingEatingDisorder;
};

export enum OnboardingUnits {
  metric = 'Metric (m, kg)',
  imperial = 'Imperial (ft, lb)',
}

export enum OnboardingDietaryRestriction {
  lactoseFree = 'Lactose Free',
  sugarFree = 'Sugar Free',
  glutenFree = 'Gluten Free',
  nutFree = 'Nut Free',
  none = 'None',
}
