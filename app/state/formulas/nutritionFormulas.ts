import { DietType, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingExerciseFrequency,
  OnboardingGender,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { type DietShares } from '@/app/state/userProperties/types';
import { Course, getCourse } from './courses';

const KCAL_PER_GRAM = { carbs: 4, protein: 4, fat: 9 };

/** What a kilogram more or less a week takes from or adds to each day. */
export const DAILY_KCAL_PER_WEEKLY_KG = 1100;

export const DEFAULT_SPEED = 0.5;

const MIN_DCI_MALE = 1800;
const MIN_DCI = 1500;

const ACTIVITY_MULTIPLIERS: Record<OnboardingActivityLevel, number> = {
  [OnboardingActivityLevel.sedentary]: 1.2,
  [OnboardingActivityLevel.lowActive]: 1.375,
  [OnboardingActivityLevel.active]: 1.55,
  [OnboardingActivityLevel.veryActive]: 1.725,
};

const WORKOUT_ADDITIONS: Record<OnboardingWorkouts | OnboardingExerciseFrequency, number> = {
  [OnboardingWorkouts.regularly]: 0.175,
  [OnboardingWorkouts.sometimes]: 0.1,
  [OnboardingWorkouts.rarelyOrNever]: 0,
  [OnboardingExerciseFrequency.sevenPlus]: 0.175,
  [OnboardingExerciseFrequency.fourToSix]: 0.175,
  [OnboardingExerciseFrequency.oneToThree]: 0.1,
  [OnboardingExerciseFrequency.zero]: 0,
};

/** What former questionnaires stored still counts; their other answers added nothing. */
const FORMER_WORKOUT_ADDITIONS: Record<string, number> = {
  '6-7 days a week': 0.175,
  '3-5 days a week': 0.1,
  '1-2 days a week': 0.1,
};

const ALL_WORKOUT_ADDITIONS: Record<string, number> = {
  ...FORMER_WORKOUT_ADDITIONS,
  ...WORKOUT_ADDITIONS,
};

const BALANCED: DietShares = { c: 0.45, p: 0.3, f: 0.25 };

const DIET_SHARES: Record<Exclude<DietType, DietType.custom>, DietShares> = {
  [DietType.balanced]: BALANCED,
  [DietType.lowCarb]: { c: 0.15, p: 0.3, f: 0.55 },
  [DietType.keto]: { c: 0.05, p: 0.15, f: 0.8 },
  [DietType.highProtein]: { c: 0.3, p: 0.5, f: 0.2 },
  [DietType.lowFat]: { c: 0.56, p: 0.24, f: 0.2 },
  [DietType.vegetarian]: BALANCED,
};

/** The days on which the person eats more, Monday being 1 and Sunday 7. */
export const weekendsToMoment: Record<OnboardingWeekends, number[]> = {
  [OnboardingWeekends.saturdaysSundays]: [6, 7],
  [OnboardingWeekends.fridaysSaturdaysSundays]: [5, 6, 7],
  [OnboardingWeekends.fridaysSaturdays]: [5, 6],
  [OnboardingWeekends.noIdRatherNot]: [],
  [OnboardingWeekends.notSureMaybe]: [],
};

export interface Body {
  /** Kilograms. */
  weight?: number;
  /** Centimetres. */
  height?: number;
  birthYear?: number;
  gender?: OnboardingGender;
}

/** The energy that the body needs at rest. */
export function getBMR({ weight = 60, height = 180, birthYear = 1995, gender }: Body): number {
  const age = new Date().getFullYear() - birthYear;
  return 10 * weight + 6.25 * height - 5 * age + (gender === OnboardingGender.male ? 5 : -161);
}

export const getActivityLevelModifier = (answer?: string): number =>
  ACTIVITY_MULTIPLIERS[answer as OnboardingActivityLevel] ??
  ACTIVITY_MULTIPLIERS[OnboardingActivityLevel.active];

export const getWorkoutModifier = (answer = ''): number => ALL_WORKOUT_ADDITIONS[answer] ?? 0;

export interface Macronutrients {
  carbs: number;
  protein: number;
  fat: number;
}

/** How the diet divides up the day's energy. */
export const getDietShares = (dietType: DietType, customShares: DietShares = BALANCED) =>
  dietType === DietType.custom ? customShares : (DIET_SHARES[dietType] ?? BALANCED);

/** Whole grams of each that make up the energy in the diet's shares. */
export function getMacronutrients(
  dietType: DietType,
  kcal: number,
  customShares?: DietShares,
): Macronutrients {
  const shares = getDietShares(dietType, customShares);
  return {
    carbs: Math.round((kcal * shares.c) / KCAL_PER_GRAM.carbs),
    protein: Math.round((kcal * shares.p) / KCAL_PER_GRAM.protein),
    fat: Math.round((kcal * shares.f) / KCAL_PER_GRAM.fat),
  };
}

function adjustToGoal(need: number, speed: number, target: UsageTarget, isMale: boolean): number {
  switch (getCourse(target)) {
    case Course.gain:
      return Math.round(need + speed * DAILY_KCAL_PER_WEEKLY_KG);
    case Course.keep:
      return Math.round(need);
    case Course.lose:
      return Math.max(
        isMale ? MIN_DCI_MALE : MIN_DCI,
        Math.round(need - speed * DAILY_KCAL_PER_WEEKLY_KG),
      );
  }
}

export interface GoalAnswers extends Body {
  dietType?: DietType;
  activityLevel?: string;
  workouts?: string;
  /** Kilograms a week. */
  speed?: number;
  usageTarget?: UsageTarget;
}

/** What the person needs a day to keep their weight. */
export const getEnergyNeed = ({ activityLevel, workouts, ...body }: GoalAnswers): number =>
  getBMR(body) * (getActivityLevelModifier(activityLevel) + getWorkoutModifier(workouts));

/** The daily energy goal and its grams, from what the person answered. */
export function getCalculatedMacros(answers: GoalAnswers): Macronutrients & { dci: number } {
  const {
    dietType = DietType.balanced,
    speed = DEFAULT_SPEED,
    usageTarget = UsageTarget.loseWeight,
    gender,
  } = answers;
  const isMale = gender === OnboardingGender.male;
  const dci = adjustToGoal(getEnergyNeed(answers), speed, usageTarget, isMale);
  return { ...getMacronutrients(dietType, dci), dci };
}

/** The least goal that the person may set. */
export const getMinDCIFor = (isMale: boolean): number => (isMale ? MIN_DCI_MALE : MIN_DCI);

/** What a day of eating more adds: the faster the pace, the more was saved up. */
export function getCheatMealBonus(speed: number): number {
  if (speed <= 0.5) return 500;
  return speed <= 1 ? 900 : 1500;
}
