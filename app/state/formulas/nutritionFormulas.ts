import { DietType } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingExerciseFrequency,
  OnboardingGender,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { type DietShares } from '@/app/state/userProperties/types';
import { type WeightGoal, isWeightGoalHealthy, isWeightLossUnsafe } from './weightLossSafety';
import { WeightDirection, getWeightDirection } from './weightDirection';

const KCAL_PER_GRAM = { carbs: 4, protein: 4, fat: 9 };

/** Change of the daily calories that changes the weight by one kilogram per week. */
export const DAILY_KCAL_PER_WEEKLY_KG = 1100;

export const DEFAULT_SPEED = 0.5;

const WEIGHT_CHANGE_SIGNS = {
  [WeightDirection.lose]: -1,
  [WeightDirection.keep]: 0,
  [WeightDirection.gain]: 1,
};

/** Minimum daily calorie intake (DCI). */
const MIN_DCI_MALE = 1800;
const MIN_DCI = 1500;

const ACTIVITY_MULTIPLIERS: Record<OnboardingActivityLevel, number> = {
  [OnboardingActivityLevel.sedentary]: 1.2,
  [OnboardingActivityLevel.lowActive]: 1.375,
  [OnboardingActivityLevel.active]: 1.55,
  [OnboardingActivityLevel.veryActive]: 1.725,
};

const WORKOUT_ADDITIONS: Record<OnboardingWorkouts | OnboardingExerciseFrequency, number> &
  Record<string, number> = {
  [OnboardingWorkouts.regularly]: 0.175,
  [OnboardingWorkouts.sometimes]: 0.1,
  [OnboardingWorkouts.rarelyOrNever]: 0,
  [OnboardingExerciseFrequency.sevenPlus]: 0.175,
  [OnboardingExerciseFrequency.fourToSix]: 0.175,
  [OnboardingExerciseFrequency.oneToThree]: 0.1,
  [OnboardingExerciseFrequency.zero]: 0,
  // Answers from former questionnaires. Those that aren't listed add nothing.
  '6-7 days a week': 0.175,
  '3-5 days a week': 0.1,
  '1-2 days a week': 0.1,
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

/** Days of the week, from Monday (1) to Sunday (7). */
const CHEAT_MEAL_DAYS: Record<OnboardingWeekends, number[]> = {
  [OnboardingWeekends.saturdaysSundays]: [6, 7],
  [OnboardingWeekends.fridaysSaturdaysSundays]: [5, 6, 7],
  [OnboardingWeekends.fridaysSaturdays]: [5, 6],
  [OnboardingWeekends.noIdRatherNot]: [],
  [OnboardingWeekends.notSureMaybe]: [],
};

export interface BodyMetrics {
  /** Kilograms. */
  weight?: number;
  /** Centimetres. */
  height?: number;
  birthYear?: number;
  gender?: OnboardingGender;
}

/** Basal metabolic rate in kilocalories per day, by the Mifflin-St Jeor equation. */
export function getBMR({
  weight = 60,
  height = 180,
  birthYear = 1995,
  gender,
}: BodyMetrics): number {
  const age = new Date().getFullYear() - birthYear;
  return 10 * weight + 6.25 * height - 5 * age + (gender === OnboardingGender.male ? 5 : -161);
}

export const getActivityLevelModifier = (answer?: string): number =>
  ACTIVITY_MULTIPLIERS[answer as OnboardingActivityLevel] ??
  ACTIVITY_MULTIPLIERS[OnboardingActivityLevel.active];

export const getWorkoutModifier = (answer = ''): number => WORKOUT_ADDITIONS[answer] ?? 0;

export interface Macronutrients {
  carbs: number;
  protein: number;
  fat: number;
}

/** Falls back to balanced shares until the user has set custom ones. */
export function getDietShares(dietType: DietType, customShares: DietShares = BALANCED): DietShares {
  if (dietType !== DietType.custom) return DIET_SHARES[dietType] ?? BALANCED;
  const { c, p, f } = customShares;
  return c + p + f > 0 ? customShares : BALANCED;
}

/** In grams. */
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

export interface CalorieGoalInput extends BodyMetrics, WeightGoal {
  dietType?: DietType;
  activityLevel?: string;
  workouts?: string;
  /** Kilograms per week. */
  speed?: number;
  /** Cheat meal days. */
  weekends?: string;
}

/** Total daily energy expenditure in kilocalories. */
export const getTDEE = ({ activityLevel, workouts, ...body }: CalorieGoalInput): number =>
  getBMR(body) * (getActivityLevelModifier(activityLevel) + getWorkoutModifier(workouts));

export const getMinDCIFor = (isMale: boolean): number => (isMale ? MIN_DCI_MALE : MIN_DCI);

/** Users who shouldn't lose weight maintain it. */
const getSafeWeightDirection = (answers: CalorieGoalInput): WeightDirection =>
  isWeightGoalHealthy(answers) ? getWeightDirection(answers.usageTarget) : WeightDirection.keep;

/** The daily calorie goal before rounding. */
function getExactGoal(answers: CalorieGoalInput): number {
  const { speed = DEFAULT_SPEED, gender } = answers;
  const change =
    WEIGHT_CHANGE_SIGNS[getSafeWeightDirection(answers)] * speed * DAILY_KCAL_PER_WEEKLY_KG;
  return Math.max(getMinDCIFor(gender === OnboardingGender.male), getTDEE(answers) + change);
}

/** The daily calorie goal, and its macronutrients in grams. */
export function getCalculatedMacros(answers: CalorieGoalInput): Macronutrients & { dci: number } {
  const dci = Math.round(getExactGoal(answers));
  return { ...getMacronutrients(answers.dietType ?? DietType.balanced, dci), dci };
}

/** Kilocalories that a cheat meal day adds, for a speed in kilograms per week. */
export function getCheatMealBonus(speed: number): number {
  if (speed <= 0.5) return 500;
  return speed <= 1 ? 900 : 1500;
}

export const getCheatMealDays = (weekends = ''): number[] =>
  CHEAT_MEAL_DAYS[weekends as OnboardingWeekends] ?? [];

interface CheatMealAdjustment {
  /** Added to the goal of each cheat meal day. */
  bonus: number;
  /** Subtracted from the goal of each other day. */
  reduction: number;
}

/**
 * Splits the weekly calorie budget between cheat meal days and the others. For users who lose
 * weight, cheat meals use at most half of the weekly deficit. For those who maintain their weight,
 * they also lower the goal of the other days, unless eating less would be unsafe.
 */
export function getCheatMealAdjustment(
  answers: CalorieGoalInput,
  goal: number,
): CheatMealAdjustment {
  const days = getCheatMealDays(answers.weekends).length;
  if (!days) return { bonus: 0, reduction: 0 };
  const targetBonus = getCheatMealBonus(answers.speed ?? DEFAULT_SPEED);
  const direction = getSafeWeightDirection(answers);
  if (direction === WeightDirection.gain) return { bonus: targetBonus, reduction: 0 };

  const otherDays = 7 - days;
  const weeklyDeficit = Math.max(0, 7 * (Math.round(getTDEE(answers)) - goal));
  const canReduceOtherDays =
    direction === WeightDirection.keep &&
    isWeightGoalHealthy(answers) &&
    !isWeightLossUnsafe(answers);
  const minGoal = getMinDCIFor(answers.gender === OnboardingGender.male);
  const maxReduction = canReduceOtherDays ? otherDays * Math.max(0, goal - minGoal) : 0;
  const budget =
    direction === WeightDirection.lose ? weeklyDeficit / 2 : weeklyDeficit + maxReduction;
  const bonus = Math.min(targetBonus, 100 * Math.floor(budget / days / 100));
  return { bonus, reduction: Math.round(Math.max(0, days * bonus - weeklyDeficit) / otherDays) };
}

/** How much cheat meal days raise the average daily goal above that of the other days. */
export function getAverageCheatMealSurplus(answers: CalorieGoalInput, goal: number): number {
  const { bonus, reduction } = getCheatMealAdjustment(answers, goal);
  return (getCheatMealDays(answers.weekends).length * (bonus + reduction)) / 7;
}

/** Kilograms per week towards the user's goal, at the current or another weight. */
export function getProjectedWeeklyChange(
  answers: CalorieGoalInput,
  weight = answers.weight,
): number {
  const goal = getExactGoal(answers);
  const surplus = getAverageCheatMealSurplus(answers, Math.round(goal));
  const change = (goal + surplus - getTDEE({ ...answers, weight })) / DAILY_KCAL_PER_WEEKLY_KG;
  // Removes floating-point errors.
  return WEIGHT_CHANGE_SIGNS[getSafeWeightDirection(answers)] * Number(change.toFixed(9));
}

/** Returns `keep` if the plan can't or shouldn't change the weight as intended. */
export const getPlannedWeightDirection = (answers: CalorieGoalInput): WeightDirection =>
  getProjectedWeeklyChange(answers) > 0
    ? getWeightDirection(answers.usageTarget)
    : WeightDirection.keep;

/** Whether the plan changes the weight as intended until the target is reached. */
export const isWeightGoalReachable = (answers: CalorieGoalInput): boolean =>
  getWeightDirection(answers.usageTarget) === WeightDirection.keep ||
  (getProjectedWeeklyChange(answers) > 0 &&
    getProjectedWeeklyChange(answers, answers.targetWeight) > 0);
