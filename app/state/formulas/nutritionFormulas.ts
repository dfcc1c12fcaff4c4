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

/** What a kilogram more or less a week takes from or adds to each day. */
export const DAILY_KCAL_PER_WEEKLY_KG = 1100;

export const DEFAULT_SPEED = 0.5;

/** Which way each course moves the weight. */
const DIRECTIONS = {
  [WeightDirection.lose]: -1,
  [WeightDirection.keep]: 0,
  [WeightDirection.gain]: 1,
};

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
  // What former questionnaires stored still counts; their other answers added nothing.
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

/** The days on which the person eats more, Monday being 1 and Sunday 7. */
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

/** The energy that the body needs at rest. */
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

/** How the diet divides up the day's energy. Shares of the person's own are all 0 until they set them. */
export function getDietShares(dietType: DietType, customShares: DietShares = BALANCED): DietShares {
  if (dietType !== DietType.custom) return DIET_SHARES[dietType] ?? BALANCED;
  const { c, p, f } = customShares;
  return c + p + f > 0 ? customShares : BALANCED;
}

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

export interface CalorieGoalInput extends BodyMetrics, WeightGoal {
  dietType?: DietType;
  activityLevel?: string;
  workouts?: string;
  /** Kilograms a week. */
  speed?: number;
  /** The days on which the person eats more. */
  weekends?: string;
}

/** What the person needs a day to keep their weight. */
export const getTDEE = ({ activityLevel, workouts, ...body }: CalorieGoalInput): number =>
  getBMR(body) * (getActivityLevelModifier(activityLevel) + getWorkoutModifier(workouts));

/** The least daily goal, whatever the person wants. */
export const getMinDCIFor = (isMale: boolean): number => (isMale ? MIN_DCI_MALE : MIN_DCI);

/** Which way the plan is to move the weight: whoever shouldn't lose any keeps theirs. */
const getSafeWeightDirection = (answers: CalorieGoalInput): WeightDirection =>
  isWeightGoalHealthy(answers) ? getWeightDirection(answers.usageTarget) : WeightDirection.keep;

/** Kilocalories a day that change the weight that way, not yet rounded. */
function getExactGoal(answers: CalorieGoalInput): number {
  const { speed = DEFAULT_SPEED, gender } = answers;
  const change = DIRECTIONS[getSafeWeightDirection(answers)] * speed * DAILY_KCAL_PER_WEEKLY_KG;
  return Math.max(getMinDCIFor(gender === OnboardingGender.male), getTDEE(answers) + change);
}

/** The daily energy goal and its grams, from what the person answered. */
export function getCalculatedMacros(answers: CalorieGoalInput): Macronutrients & { dci: number } {
  const dci = Math.round(getExactGoal(answers));
  return { ...getMacronutrients(answers.dietType ?? DietType.balanced, dci), dci };
}

/** What a day of eating more adds: the faster the pace, the more was saved up. */
export function getCheatMealBonus(speed: number): number {
  if (speed <= 0.5) return 500;
  return speed <= 1 ? 900 : 1500;
}

export const getCheatMealDays = (weekends = ''): number[] =>
  CHEAT_MEAL_DAYS[weekends as OnboardingWeekends] ?? [];

interface CheatMealAdjustment {
  /** What each day of eating more adds to the goal. */
  bonus: number;
  /** What each other day gives for that. */
  reduction: number;
}

/**
 * How the days of eating more change a week under a goal. Whoever loses keeps at least half of what the
 * week saves. Whoever keeps their weight eats as much in the week as they need, and takes from the other
 * days what isn't saved, unless eating less would do them harm.
 */
export function getCheatMealAdjustment(
  answers: CalorieGoalInput,
  goal: number,
): CheatMealAdjustment {
  const days = getCheatMealDays(answers.weekends).length;
  if (!days) return { bonus: 0, reduction: 0 };
  const wanted = getCheatMealBonus(answers.speed ?? DEFAULT_SPEED);
  const course = getSafeWeightDirection(answers);
  if (course === WeightDirection.gain) return { bonus: wanted, reduction: 0 };

  const others = 7 - days;
  const saved = Math.max(0, 7 * (Math.round(getTDEE(answers)) - goal));
  const mayGive =
    course === WeightDirection.keep && isWeightGoalHealthy(answers) && !isWeightLossUnsafe(answers);
  const minGoal = getMinDCIFor(answers.gender === OnboardingGender.male);
  const givable = mayGive ? others * Math.max(0, goal - minGoal) : 0;
  const spendable = course === WeightDirection.lose ? saved / 2 : saved + givable;
  const bonus = Math.min(wanted, 100 * Math.floor(spendable / days / 100));
  return { bonus, reduction: Math.round(Math.max(0, days * bonus - saved) / others) };
}

/** What the days of eating more add to the other days' goal, spread over the week. */
export function getAverageCheatMealSurplus(answers: CalorieGoalInput, goal: number): number {
  const { bonus, reduction } = getCheatMealAdjustment(answers, goal);
  return (getCheatMealDays(answers.weekends).length * (bonus + reduction)) / 7;
}

/**
 * Kilograms a week towards what the person wants, as the goals of all seven days bring them: now, or once
 * they have come to another weight.
 */
export function getProjectedWeeklyChange(
  answers: CalorieGoalInput,
  weight = answers.weight,
): number {
  const goal = getExactGoal(answers);
  const extra = getAverageCheatMealSurplus(answers, Math.round(goal));
  const change = (goal + extra - getTDEE({ ...answers, weight })) / DAILY_KCAL_PER_WEEKLY_KG;
  // Without the remains of counting in fractions.
  return DIRECTIONS[getSafeWeightDirection(answers)] * Number(change.toFixed(9));
}

/** What the plan does to the weight: nothing where it can't or shouldn't do what the person wants. */
export const getPlannedWeightDirection = (answers: CalorieGoalInput): WeightDirection =>
  getProjectedWeeklyChange(answers) > 0
    ? getWeightDirection(answers.usageTarget)
    : WeightDirection.keep;

/** Whether the plan does to the weight what the person wants, up to the target. */
export const isWeightGoalReachable = (answers: CalorieGoalInput): boolean =>
  getWeightDirection(answers.usageTarget) === WeightDirection.keep ||
  (getProjectedWeeklyChange(answers) > 0 &&
    getProjectedWeeklyChange(answers, answers.targetWeight) > 0);
