/*
 * Assigns emoji to the answers of the questionnaires, with the enum values as keys, so that a
 * stored answer can be looked up directly. All tables but the one for bad eating habits are a
 * `Record` over their enum, which makes an answer without an emoji a compile error. The short
 * questionnaire's activity table copies the full one and replaces one entry.
 */
import {
  OnboardingActivityLevel,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import {
  OnboardingBadEatingHabits,
  OnboardingCalorieGuessing,
  OnboardingEatingOutChallenge,
  OnboardingMotivation,
  OnboardingOrderingStyle,
  OnboardingTrackNutrition,
  OnboardingTraining,
} from './answers';

// Escaped, because it contains an invisible character (a zero-width joiner).
const CYCLIST = '\u{1F6B4}\u200D\u2642\uFE0F';

/**
 * Some emoji, like the clover, end with an invisible variation selector that asks for the colored
 * form. Copy them whole when moving them.
 */
export const onboardingMotivationEmoji: Record<OnboardingMotivation, string> = {
  [OnboardingMotivation.lookBetter]: '🤩',
  [OnboardingMotivation.feelMoreConfident]: '😏',
  [OnboardingMotivation.improveOverallHealth]: '☘️',
  [OnboardingMotivation.haveMoreEnergy]: '🔋',
  [OnboardingMotivation.reduceStress]: '☕️',
  [OnboardingMotivation.supportMyImmuneHealth]: '👊',
  [OnboardingMotivation.improveFocusAndClarity]: '🧠',
  [OnboardingMotivation.detoxAndReset]: '🩸',
  [OnboardingMotivation.prepareForSpecialEvent]: '🎩',
};

/**
 * Changes here also reach `shortOnboardingActivityLevelEmoji`, except for `active`, which it
 * overrides.
 */
export const onboardingActivityLevelEmoji: Record<OnboardingActivityLevel, string> = {
  [OnboardingActivityLevel.sedentary]: '🛋️',
  [OnboardingActivityLevel.lowActive]: '👟',
  [OnboardingActivityLevel.active]: '⚽️',
  [OnboardingActivityLevel.veryActive]: CYCLIST,
};

/** The short questionnaire has no answer "Low active", and uses its emoji for "Active". */
export const shortOnboardingActivityLevelEmoji: Record<OnboardingActivityLevel, string> = {
  ...onboardingActivityLevelEmoji,
  [OnboardingActivityLevel.active]: '👟',
};

export const onboardingTrainingEmoji: Record<OnboardingTraining, string> = {
  [OnboardingTraining.relaxedActivity]: '🧘',
  [OnboardingTraining.lifting]: '🏋️',
  [OnboardingTraining.cardio]: '🏃',
  [OnboardingTraining.cardioAndLifting]: '🔥',
};

/**
 * An emoji doesn't identify an answer: the one for `sometimes` also stands for `relaxedActivity`
 * in the table above.
 */
export const onboardingWorkoutsEmoji: Record<OnboardingWorkouts, string> = {
  [OnboardingWorkouts.regularly]: '💪',
  [OnboardingWorkouts.sometimes]: '🧘',
  [OnboardingWorkouts.rarelyOrNever]: '🚶',
};

/**
 * Uses the same four emoji as the activity levels except the sofa, with a rocket for the longest
 * streak. `CYCLIST` is shared, so changing it affects both tables.
 */
export const onboardingTrackNutritionEmoji: Record<OnboardingTrackNutrition, string> = {
  [OnboardingTrackNutrition.days50]: '🚀',
  [OnboardingTrackNutrition.days30]: '👟',
  [OnboardingTrackNutrition.days14]: '⚽️',
  [OnboardingTrackNutrition.days7]: CYCLIST,
};

/**
 * `satisfies` checks the keys but keeps the exact type, so looking up a habit without an emoji,
 * such as `iSnackTooOften`, is a compile error instead of a silent `undefined`.
 */
export const onboardingBadEatingHabitsEmoji = {
  [OnboardingBadEatingHabits.iLoveChocolateAndCandy]: '🍫',
  [OnboardingBadEatingHabits.sodaIsMyBestFriend]: '🥤',
  [OnboardingBadEatingHabits.iConsumeALotOfSaltyFood]: '🧂',
  [OnboardingBadEatingHabits.imAMidnightSnacker]: '🍿',
  [OnboardingBadEatingHabits.junkFoodIsMyGuiltyPleasure]: '🍟',
  [OnboardingBadEatingHabits.iEatWheneverIFeelBad]: '😞',
  [OnboardingBadEatingHabits.iTendToOvereat]: '🫄',
  [OnboardingBadEatingHabits.iWantsSayNoToADrink]: '🍷',
  [OnboardingBadEatingHabits.noneOfTheAbove]: '❌',
} satisfies Partial<Record<OnboardingBadEatingHabits, string>>;

/**
 * The cross marks the refusal, as it does for `noneOfTheAbove` among the eating habits; being
 * unsure has its own emoji.
 */
export const onboardingWeekendsEmoji: Record<OnboardingWeekends, string> = {
  [OnboardingWeekends.saturdaysSundays]: '🥳',
  [OnboardingWeekends.fridaysSaturdaysSundays]: '🤩',
  [OnboardingWeekends.fridaysSaturdays]: '😎',
  [OnboardingWeekends.noIdRatherNot]: '❌',
  [OnboardingWeekends.notSureMaybe]: '🤔',
};

/**
 * The pages with the names of this table and the next two follow each other in `graph`, and only
 * in the experiment `eatOut`.
 */
export const onboardingEatingOutChallengeEmoji: Record<OnboardingEatingOutChallenge, string> = {
  [OnboardingEatingOutChallenge.notKnowingCalories]: '🤔',
  [OnboardingEatingOutChallenge.portionsTooBig]: '🍽️',
  [OnboardingEatingOutChallenge.fewHealthy]: '🥗',
  [OnboardingEatingOutChallenge.nothingFine]: '👌',
};

export const onboardingCalorieGuessingEmoji: Record<OnboardingCalorieGuessing, string> = {
  [OnboardingCalorieGuessing.easy]: '😎',
  [OnboardingCalorieGuessing.moreOrLess]: '🙂',
  [OnboardingCalorieGuessing.hard]: '😣',
  [OnboardingCalorieGuessing.haveNoIdea]: '🤷',
};

export const onboardingOrderingStyleEmoji: Record<OnboardingOrderingStyle, string> = {
  [OnboardingOrderingStyle.healthiestOption]: '🥗',
  [OnboardingOrderingStyle.balance]: '⚖️',
  [OnboardingOrderingStyle.goForTaste]: '😋',
  [OnboardingOrderingStyle.dependsOnMood]: '🎲',
};
