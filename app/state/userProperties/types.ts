import { type LanguageCode, type SpeechLanguageCode } from '@/app/locales/languages';
import {
  type Character,
  type DietType,
  type EatingStyle,
  type FoodAllergy,
  type Gender,
  type StreakChallenge,
  type ThemeName,
  type UsageTarget,
} from './enums';
import { type StoredOnboardingData } from './onboardingAnswers';

/** Shares of the day's energy, as fractions of 1. */
export interface DietShares {
  /** Carbohydrates. */
  c: number;
  /** Protein. */
  p: number;
  /** Fat. */
  f: number;
}

/** How the app itself last changed the daily goal to protect the user from losing too much weight. */
export interface GoalChange {
  from: number;
  /** The same as `from` if the goal was high enough already. */
  to: number;
  /** Kilograms that a raised goal maintains. */
  weight?: number;
  /** The day of the weight that was too low; absent if the target was. */
  day?: string;
  isUnread?: boolean;
}

/** The person's profile, goals and settings, and which hints they have seen. */
export interface UserProperties {
  /** The install's id: drawn once, kept when all data is cleared. */
  uuid: string;
  /** Set when all data is deleted, each time to another value: it tells other tabs and old drafts. */
  dataId?: string;
  theme: ThemeName;
  isMetric: boolean;
  /** The daily goal in kilocalories. */
  calorieNorm: number;
  /** Meals saved from a recognition. */
  successfulScans: number;
  dietType: DietType;
  eatingStyle: EatingStyle;
  foodAllergies: FoodAllergy[];
  usageTarget: UsageTarget;
  character: Character;
  /** Whether burned calories raise the day's goal. */
  addBurnedCalories: boolean;
  /** What the diet "Custom" is made of. */
  customDietValues: DietShares;
  languageCode: LanguageCode;
  speechToTextLanguageCode: SpeechLanguageCode;
  healthEnabled: boolean;
  /** Groups of stories that were watched, in that order. */
  viewedStoriesIdentifiers: string[];
  completedStreaksChallenges: StreakChallenge[];
  shownStreaksTooltips: StreakChallenge[];

  goodPhotoModalWasShown: boolean;
  goodWeightPhotoModalWasShown: boolean;
  hasFastingAlreadyBeenStartedManually: boolean;
  isFastingOnboardingCompleted: boolean;
  newCharactersWasAnnounced: boolean;
  wellnessScreenWasShowed: boolean;
  wellnessSyncScreenWasShown: boolean;
  isVideoFullscreenTipShowed: boolean;
  speechToTextLanguageModalShown: boolean;
  mainScreenWasVisited: boolean;
  mainScreenLogButtonWasPressed: boolean;
  bigLogButtonModalWasShown: boolean;
  devShowAdvancedNutrients: boolean;
  devModeUnlocked: boolean;

  /** The stored profile was lost: the questions that make up the goal are asked again. */
  isProfileLost?: boolean;

  // Absent until the questionnaire, or what the comment names, writes them.
  onboardingData?: StoredOnboardingData;
  gender?: Gender;
  birthYear?: number;
  /** Centimetres. */
  height?: number;
  /** Kilograms, when the questionnaire was answered. */
  weight?: number;
  /** Kilograms. */
  targetWeight?: number;
  /** The goal before, if changing it moved the start: whoever comes back to it has the old start. */
  formerAim?: { targetWeight: number; weight: number; replacedBy: number };
  goalChange?: GoalChange;
  activityLevel?: string;
  workouts?: string;
  /** Kilograms a week. */
  speed?: number;
  /** The days on which the person eats more. */
  weekends?: string;
  /** A date-time of which only the time of day counts. */
  firstMealTime?: string;
  /** A date-time of which only the time of day counts. */
  lastMealTime?: string;
  completeOnboardingDate?: string;
  /** The date-time of the last health sync. */
  healthLastSyncDate?: string;
  /** The same as a moment for all time zones, as ISO 8601 in UTC. */
  healthSyncedUntil?: string;
  /** The day on which the goal's banner was last closed. */
  lastGoalTooltipClosedDate?: string;
  /** Given to those who come from the web funnel. */
  web2waveUserId?: string;
  /** Digests of the install links' tokens that were exchanged here: systems hand links over again. */
  usedInstallTokens?: string[];
}
