import {
  type DietType,
  type EatingStyle,
  type FoodAllergy,
  type UsageTarget,
} from '@/app/state/userProperties/enums';
import {
  type OnboardingActivityLevel,
  type OnboardingDietaryRestriction,
  type OnboardingExerciseFrequency,
  type OnboardingEatingDisorder,
  type OnboardingGender,
  type OnboardingUnits,
  type OnboardingWeekends,
  type OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import type * as Answers from '../constants/answers';

/** Answers of the questionnaire. The field names are stored. */
export interface OnboardingData {
  gender?: OnboardingGender;
  activityLevel?: OnboardingActivityLevel;
  workouts?: OnboardingWorkouts;
  /** Replaces `workouts` in the short questionnaire. */
  exercise?: OnboardingExerciseFrequency;
  training?: Answers.OnboardingTraining;
  stepGoal?: number;
  /** Whether the user has tracked calories before. */
  before?: Answers.OnboardingBefore;
  motivation?: Answers.OnboardingMotivation[];
  /** What the user finds hardest about eating healthily. */
  barrierDifficultiesFoodCravings?: Answers.OnboardingBarrier;
  barrierDifficultiesStayingConsistent?: Answers.OnboardingBarrier;
  barrierDifficultiesBiggestChallenge?: Answers.OnboardingBarrier;
  /** The goal, such as losing weight. */
  achieve?: UsageTarget;
  birthYear?: number;
  units?: OnboardingUnits;
  /** In centimetres, regardless of `units`. */
  height?: number;
  /** In kilograms, regardless of `units`. */
  weight?: number;
  targetWeight?: number;
  addBurnedCalories?: boolean;
  /** In kilograms per week. */
  speed?: number;
  /** For how many days in a row the user plans to track meals. */
  trackNutrition?: Answers.OnboardingTrackNutrition;
  healthConditions?: Answers.OnboardingHealthConditions[];
  diabetes?: Answers.OnboardingDiabetes;
  weightLossMedication?: Answers.OnboardingWeightLossMedication;
  eatingDisorder?: OnboardingEatingDisorder;
  trackMeals?: Answers.OnboardingTrackMeals;
  fiberIntakeFrequency?: Answers.OnboardingFiberIntakeFrequency;
  energyDipsFrequency?: Answers.OnboardingEnergyDipsFrequency;
  wakeRested?: Answers.OnboardingWakeRested;
  dietAffectsSleep?: Answers.OnboardingDietAffectsSleep;
  goalApproach?: Answers.OnboardingGoalApproach;
  /** On iOS, the four questions below replace this one. */
  badEatingHabits?: Answers.OnboardingBadEatingHabits[];
  badEatingHabitsSweetFoodsHardToLimit?: Answers.OnboardingBadEatingHabits;
  badEatingHabitsHabitDescribesYouBest?: Answers.OnboardingBadEatingHabits;
  badEatingHabitsSituationHappensMostOften?: Answers.OnboardingBadEatingHabits;
  badEatingHabitsAlcoholFrequency?: Answers.OnboardingBadEatingHabits;
  /** In an experiment, this and `alcoholAmount` replace `badEatingHabitsAlcoholFrequency`. */
  alcoholRegularity?: Answers.OnboardingAlcoholRegularity;
  alcoholAmount?: Answers.OnboardingAlcoholAmount;
  dietType?: DietType;
  /** In an experiment, this and `allergies` replace `dietaryRestriction`. */
  foodPreferences?: EatingStyle;
  allergies?: FoodAllergy[];
  dietaryRestriction?: OnboardingDietaryRestriction[];
  /** Meals per day. */
  eatADay?: number;
  triedFasting?: Answers.OnboardingTriedFasting;
  /** A date-time of which only the time is used. */
  firstMealTime?: string;
  lastMealTime?: string;
  eatOut?: Answers.OnboardingEatOut;
  eatingOutChallenge?: Answers.OnboardingEatingOutChallenge;
  calorieGuessing?: Answers.OnboardingCalorieGuessing;
  orderingStyle?: Answers.OnboardingOrderingStyle;
  /** Cheat meal days, which have a higher calorie goal. */
  weekends?: OnboardingWeekends;
}
