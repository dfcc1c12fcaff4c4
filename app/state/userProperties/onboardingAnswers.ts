import { type UsageTarget } from './enums';

// Answers that the store and the formulas use.

/** Has different values than the profile's `Gender`. */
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

/** Replaces the workouts in the short questionnaire. */
export enum OnboardingExerciseFrequency {
  zero = '0 sessions / week',
  oneToThree = '1-3 sessions / week',
  fourToSix = '4-6 sessions / week',
  sevenPlus = '7+ sessions / week',
}

/** Cheat meal days. */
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

/** The stored answers. Only those that are used outside of the questionnaires are typed. */
export type StoredOnboardingData = {
  achieve?: UsageTarget;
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
