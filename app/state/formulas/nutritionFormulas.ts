import { DietType } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingExerciseFrequency,
  OnboardingGender,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { type DietShares } from '@/app/state/userProperties/types';
import { type Aim, isAimHealthy, needsCare } from './care';
import { Course, getCourse } from './courses';

const KCAL_PER_GRAM = { carbs: 4, protein: 4, fat: 9 };

/** What a kilogram more or less a week takes from or adds to each day. */
export const DAILY_KCAL_PER_WEEKLY_KG = 1100;

export const DEFAULT_SPEED = 0.5;

/** Which way each course moves the weight. */
const DIRECTIONS = { [Course.lose]: -1, [Course.keep]: 0, [Course.gain]: 1 };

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

export interface GoalAnswers extends Body, Aim {
  dietType?: DietType;
  activityLevel?: string;
  workouts?: string;
  /** Kilograms a week. */
  speed?: number;
  /** The days on which the person eats more. */
  weekends?: string;
}

/** What the person needs a day to keep their weight. */
export const getEnergyNeed = ({ activityLevel, workouts, ...body }: GoalAnswers): number =>
  getBMR(body) * (getActivityLevelModifier(activityLevel) + getWorkoutModifier(workouts));

/** The least daily goal, whatever the person wants. */
export const getMinDCIFor = (isMale: boolean): number => (isMale ? MIN_DCI_MALE : MIN_DCI);

/** Which way the plan is to move the weight: whoever shouldn't lose any keeps theirs. */
const getSafeCourse = (answers: GoalAnswers): Course =>
  isAimHealthy(answers) ? getCourse(answers.usageTarget) : Course.keep;

/** Kilocalories a day that change the weight that way, not yet rounded. */
function getExactGoal(answers: GoalAnswers): number {
  const { speed = DEFAULT_SPEED, gender } = answers;
  const change = DIRECTIONS[getSafeCourse(answers)] * speed * DAILY_KCAL_PER_WEEKLY_KG;
  return Math.max(getMinDCIFor(gender === OnboardingGender.male), getEnergyNeed(answers) + change);
}

/** The daily energy goal and its grams, from what the person answered. */
export function getCalculatedMacros(answers: GoalAnswers): Macronutrients & { dci: number } {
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

interface Weekend {
  /** What each day of eating more adds to the goal. */
  bonus: number;
  /** What each other day gives for that. */
  given: number;
}

/**
 * How the days of eating more change a week under a goal. Whoever loses keeps at least half of what the
 * week saves. Whoever keeps their weight eats as much in the week as they need, and takes from the other
 * days what isn't saved, unless eating less would do them harm.
 */
export function getWeekend(answers: GoalAnswers, goal: number): Weekend {
  const days = getCheatMealDays(answers.weekends).length;
  if (!days) return { bonus: 0, given: 0 };
  const wanted = getCheatMealBonus(answers.speed ?? DEFAULT_SPEED);
  const course = getSafeCourse(answers);
  if (course === Course.gain) return { bonus: wanted, given: 0 };

  const others = 7 - days;
  const saved = Math.max(0, 7 * (Math.round(getEnergyNeed(answers)) - goal));
  const mayGive = course === Course.keep && isAimHealthy(answers) && !needsCare(answers);
  const minGoal = getMinDCIFor(answers.gender === OnboardingGender.male);
  const givable = mayGive ? others * Math.max(0, goal - minGoal) : 0;
  const spendable = course === Course.lose ? saved / 2 : saved + givable;
  const bonus = Math.min(wanted, 100 * Math.floor(spendable / days / 100));
  return { bonus, given: Math.round(Math.max(0, days * bonus - saved) / others) };
}

/** What the days of eating more add to the other days' goal, spread over the week. */
export function getWeekendExtra(answers: GoalAnswers, goal: number): number {
  const { bonus, given } = getWeekend(answers, goal);
  return (getCheatMealDays(answers.weekends).length * (bonus + given)) / 7;
}

/**
 * Kilograms a week towards what the person wants, as the goals of all seven days bring them: now, or once
 * they have come to another weight.
 */
export function getPlannedPace(answers: GoalAnswers, weight = answers.weight): number {
  const goal = getExactGoal(answers);
  const extra = getWeekendExtra(answers, Math.round(goal));
  const change = (goal + extra - getEnergyNeed({ ...answers, weight })) / DAILY_KCAL_PER_WEEKLY_KG;
  // Without the remains of counting in fractions.
  return DIRECTIONS[getSafeCourse(answers)] * Number(change.toFixed(9));
}

/** What the plan does to the weight: nothing where it can't or shouldn't do what the person wants. */
export const getPlannedCourse = (answers: GoalAnswers): Course =>
  getPlannedPace(answers) > 0 ? getCourse(answers.usageTarget) : Course.keep;

/** Whether the plan does to the weight what the person wants, up to the target. */
export const isAimInReach = (answers: GoalAnswers): boolean =>
  getCourse(answers.usageTarget) === Course.keep ||
  (getPlannedPace(answers) > 0 && getPlannedPace(answers, answers.targetWeight) > 0);
