/*
 * Defines which page follows which in the full questionnaire. A successor is either a fixed name
 * or a function that chooses it by the answers, the platform and the experiments when the next
 * page is asked for, not when the module loads. Small helpers hold the choices that several pages
 * share, so that branches join again at the same place.
 */
import { healthStore } from '@/platform/health/healthStore';
import { isAndroid, isIOS } from '@/platform/os';
import { isWeightGoalHealthy } from '@/app/state/formulas/weightLossSafety';
import {
  getCalculatedMacros,
  getCheatMealAdjustment,
  isWeightGoalReachable,
} from '@/app/state/formulas/nutritionFormulas';
import { type FlowGraph } from '@/app/ui/pageEngine';
import { type OnboardingData } from '../answers/OnboardingData';
import { toCalorieGoalInput } from '../answers/toCalorieGoalInput';
import { OnboardingHealthConditions } from '../constants/answers';
import { type OnboardingPageKey } from '../constants/pageKeys';
import { isInExperiment } from './isInExperiment';

/**
 * The names are the enum's keys, not its values, so a misspelled successor doesn't compile.
 */
export type PageName = keyof typeof OnboardingPageKey;

/** Skips a motivational page if the target weight is unhealthy or out of reach. */
const skipIfUnhealthyGoal =
  (motivationalPage: PageName, getNext: () => PageName) =>
  (answers: OnboardingData): PageName => {
    // Both checks have to pass. Skipping calls `getNext` only now, so that the experiments aren't
    // read while the graph is being built.
    const goalInput = toCalorieGoalInput(answers);
    return isWeightGoalReachable(goalInput) && isWeightGoalHealthy(goalInput)
      ? motivationalPage
      : getNext();
  };

const healthDataIfSupported = () => (healthStore.isSupported() ? 'healthData' : 'speed');
/**
 * Used by both `targetWeight` and `greatGoal`, so the path goes on the same way with or without
 * the motivational page.
 */
const afterTargetWeight = () =>
  isInExperiment.removal() ? healthDataIfSupported() : 'addBurnedCalories';
const afterHealthConditions = () =>
  isInExperiment.removal() ? 'energyDipsFrequency' : 'trackMeals';
const alcoholOrDietType = () => (isInExperiment.alcohol() ? 'alcoholRegularity' : 'dietType');

/**
 * The experiment comes first, so in `removal` Android users skip the health questions as well.
 */
function afterHabit(): PageName {
  if (isInExperiment.removal()) return 'energyDipsFrequency';
  return isAndroid() ? 'healthConditions' : 'trackMeals';
}

/**
 * Outside iOS the follow-up questions about habits are skipped. On iOS, `removal` leaves out just
 * the first of them.
 */
function afterBadEatingHabits(): PageName {
  if (!isIOS()) return alcoholOrDietType();
  return isInExperiment.removal()
    ? 'badEatingHabitsSituationHappensMostOften'
    : 'badEatingHabitsHabitDescribesYouBest';
}

/** Skips the page about weekend calorie goals if the plan doesn't include them. */
export function afterCheatMeal(answers: OnboardingData) {
  // The plan is calculated from the answers so far. A user of 52 kg who wants to weigh 51 kg has
  // no bonus, gets `undefined`, and is done after `cheatMeal`.
  const goalInput = toCalorieGoalInput(answers);
  const { bonus } = getCheatMealAdjustment(goalInput, getCalculatedMacros(goalInput).dci);
  // Until the question is answered, the page counts towards the progress.
  return answers.weekends === undefined || bonus > 0 ? 'weekdays' : undefined;
}

/** The order of the pages in the full questionnaire. It ends after a page without a successor. */
export const graph: FlowGraph<OnboardingData, PageName> = {
  intro: 'gender',
  gender: 'activityLevel',
  activityLevel: 'workouts',
  workouts: 'before',
  before: 'longTerm',
  longTerm: 'motivation',
  motivation: 'barrier',
  barrier: () =>
    isInExperiment.aiSkan() ? 'unhealthyHealthy' : 'barrierDifficultiesStayingConsistent',
  unhealthyHealthy: 'barrierDifficultiesStayingConsistent',
  // In `removal` this skips two pages, `barrierDifficultiesBiggestChallenge` and `weAreHere`.
  barrierDifficultiesStayingConsistent: () =>
    isInExperiment.removal() ? 'goal' : 'barrierDifficultiesBiggestChallenge',
  barrierDifficultiesBiggestChallenge: 'weAreHere',
  weAreHere: 'goal',

  goal: 'birthday',
  birthday: 'units',
  units: 'height',
  height: 'weight',
  weight: 'targetWeight',
  targetWeight: skipIfUnhealthyGoal('greatGoal', afterTargetWeight),
  greatGoal: afterTargetWeight,
  addBurnedCalories: healthDataIfSupported,
  healthData: 'speed',
  speed: skipIfUnhealthyGoal('looseTwice', () => 'trackNutrition'),
  looseTwice: 'trackNutrition',
  trackNutrition: 'habit',

  habit: afterHabit,
  // Without an answer this takes the longer way through `diabetes`, so the progress counts those
  // pages until the user rules them out.
  healthConditions: ({ healthConditions }) =>
    healthConditions?.includes(OnboardingHealthConditions.noneOfTheAbove)
      ? afterHealthConditions()
      : 'diabetes',
  diabetes: 'weightLossMedication',
  weightLossMedication: 'eatingDisorder',
  eatingDisorder: 'empathy',
  empathy: afterHealthConditions,
  trackMeals: () => (isInExperiment.removal() ? 'energyDipsFrequency' : 'fiberIntakeFrequency'),
  fiberIntakeFrequency: 'energyDipsFrequency',
  energyDipsFrequency: 'wakeRested',
  wakeRested: 'dietAffectsSleep',
  dietAffectsSleep: () => (isInExperiment.removal() ? 'ultimateChoice' : 'goalApproach'),
  goalApproach: 'ultimateChoice',
  ultimateChoice: 'badEatingHabits',

  badEatingHabits: afterBadEatingHabits,
  badEatingHabitsHabitDescribesYouBest: 'badEatingHabitsSituationHappensMostOften',
  // The experiment `alcohol` replaces the single question about frequency with three pages, which
  // lead back to `dietType`.
  badEatingHabitsSituationHappensMostOften: () =>
    isInExperiment.alcohol() ? 'alcoholRegularity' : 'badEatingHabitsDrinkAlcoholFrequency',
  badEatingHabitsDrinkAlcoholFrequency: 'dietType',
  alcoholRegularity: 'alcoholAmount',
  alcoholAmount: 'alcoholInsight',
  alcoholInsight: 'dietType',

  // The branch through `foodPreferences` reaches `clock` even in `removal`, while the one through
  // `dietaryRestriction` then goes straight to `countMeals`.
  dietType: () => (isInExperiment.personalization() ? 'foodPreferences' : 'dietaryRestriction'),
  foodPreferences: 'allergies',
  allergies: 'clock',
  dietaryRestriction: () => (isInExperiment.removal() ? 'countMeals' : 'clock'),
  clock: 'countMeals',
  countMeals: () => (isInExperiment.removal() ? 'mealRouting' : 'fasting'),
  fasting: 'mealRouting',
  mealRouting: 'where',
  // The experiment inserts three pages, which end at `notification` like the direct way.
  where: () => (isInExperiment.eatOut() ? 'eatingOutChallenge' : 'notification'),
  eatingOutChallenge: 'calorieGuessing',
  calorieGuessing: 'orderingStyle',
  orderingStyle: 'notification',

  notification: 'magic',
  magic: 'personalPlan',
  personalPlan: 'review',
  review: 'cheatMeal',
  cheatMeal: afterCheatMeal,
};
