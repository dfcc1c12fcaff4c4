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

/** Fractions of the daily calories, for carbohydrates, protein and fat. */
export interface DietShares {
  c: number;
  p: number;
  f: number;
}

/** Profile, goals, settings, and which hints the user has seen. */
export interface UserProperties {
  /** The install ID, which is kept when all data is cleared. */
  uuid: string;
  /** Changes when all data is deleted, which invalidates other tabs and old drafts. */
  dataId?: string;
  theme: ThemeName;
  isMetric: boolean;
  /** Daily goal in kilocalories. */
  calorieNorm: number;
  /** Meals that were saved from a recognition. */
  successfulScans: number;
  dietType: DietType;
  eatingStyle: EatingStyle;
  foodAllergies: FoodAllergy[];
  usageTarget: UsageTarget;
  character: Character;
  /** Whether burned calories increase the daily goal. */
  addBurnedCalories: boolean;
  customDietValues: DietShares;
  languageCode: LanguageCode;
  speechToTextLanguageCode: SpeechLanguageCode;
  /** Whether steps and workouts are imported from the phone's health store. */
  healthEnabled: boolean;
  /** In the order in which they were watched. */
  viewedStoriesIdentifiers: string[];
  completedStreaksChallenges: StreakChallenge[];
  shownStreaksTooltips: StreakChallenge[];

  goodPhotoModalWasShown: boolean;
  goodWeightPhotoModalWasShown: boolean;
  hasFastingAlreadyBeenStartedManually: boolean;
  isFastingOnboardingCompleted: boolean;
  /** Currently unused. */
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

  /** The stored profile was lost, so the user answers the questions for the goal again. */
  isProfileLost?: boolean;

  // Undefined until they are set, most of them at the end of the onboarding.
  onboardingData?: StoredOnboardingData;
  gender?: Gender;
  birthYear?: number;
  /** Centimetres. */
  height?: number;
  /** Kilograms. Progress is measured from this weight. */
  weight?: number;
  targetWeight?: number;
  /** The previous target and start weight, restored if the user returns to that target. */
  formerAim?: {
    targetWeight: number;
    weight: number;
    /** The start weight that replaced `weight`. */
    replacedBy: number;
  };
  /** The user's last answer when the app offered a higher calorie goal that maintains the weight. */
  saferGoalAnswer?: {
    date: string;
    /** The weight on that day, in kilograms. */
    weight: number;
    /** Undefined if the user kept the lower goal. */
    acceptedGoal?: number;
  };
  activityLevel?: string;
  workouts?: string;
  /** Kilograms per week. */
  speed?: number;
  /** Cheat meal days. */
  weekends?: string;
  /** Only the time of day is used. */
  firstMealTime?: string;
  /** Saved by the onboarding, but currently not read. */
  lastMealTime?: string;
  completeOnboardingDate?: string;
  /** Local date-time for older app versions. Only read if `healthSyncedUntil` is missing. */
  healthLastSyncDate?: string;
  /** In UTC, which stays correct in other time zones. */
  healthSyncedUntil?: string;
  /** When the user closed the banner about an increased goal, which then never returns. */
  lastGoalTooltipClosedDate?: string;
  /** ID of users who answered the questionnaire on the web. */
  web2waveUserId?: string;
  /** Hashes of exchanged install link tokens, since systems can deliver a link again. */
  usedInstallTokens?: string[];
}
