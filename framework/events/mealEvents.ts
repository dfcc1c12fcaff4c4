import { Analytics } from '@/framework/analytics/Analytics';
import { store } from '@/framework/shared';
import {
  type AnalyticsCameraAction,
  type AnalyticsDailyLogAction,
  type AnalyticsMealInputEntryAction,
  type AnalyticsMealPlanBannerState,
  type AnalyticsMealPlanSource,
  type AnalyticsMealPlanTrigger,
  type AnalyticsResultAction,
  type AnalyticsResultAndFixAction,
} from './actions';
import { actionIn, event, shownIn } from './values';

const { track } = Analytics;

/** What a newcomer does with their first three meals. */
type FirstMealsStep =
  | 'Analyze Request'
  | 'Analyze Response'
  | 'Analyze Failed'
  | 'Analyze Aborted'
  | 'Result Shown'
  | 'Result Action'
  | 'Result Edited'
  | 'Result Abandoned'
  | 'Edit Opened'
  | 'Edit Closed'
  | 'Fix Opened'
  | 'Fix Abandoned'
  | 'Fix Submitted'
  | 'Logging Started'
  | 'Meal Logged';

/** A meal goes out as it is recorded. */
interface WithMeal {
  meal: object;
}

export const Camera = {
  shown: shownIn('Camera'),
  action: actionIn<AnalyticsCameraAction>('Camera'),
  closeTutorial: event('[Camera] Close Tutorial'),
};

export const Magic = { shown: shownIn('Magic') };

export const ResultAndFix = {
  shown: shownIn('ResultAndFix'),
  action: actionIn<AnalyticsResultAndFixAction>('ResultAndFix'),
};

export const DailyLog = {
  shownDay: (todayDiff: number) => track('[Meal Tape] Show Day', { todayDiff }),
  action: (action: AnalyticsDailyLogAction) => track(`[Meal Tape] ${action}`),
};

export const Meal = {
  FirstThreeMeals: {
    track(name: FirstMealsStep, properties: object = {}) {
      const { successfulScans = 0 } = store.getState().userProperties ?? {};
      if (successfulScans < 3) track(`[First 3 Meals] ${name}`, { ...properties });
    },
  },
  healthinessTap: event('[Meal] Tap On Healthiness'),
  add: ({ meal, responseHistory }: WithMeal & { responseHistory?: readonly unknown[] }) =>
    track('[Meal] Add Meal', { meal, responseHistory }),
  addFromHistory: ({
    trigger,
    meal,
  }: WithMeal & { trigger: 'daily log' | 'favorites' | 'product edit' }) =>
    track('[Meal] Add Meal From History', { trigger, meal }),
  addToFavorites: ({ meal }: WithMeal) => track('[Meal] Add Favorite Meal', { meal }),
  removeFromFavorites: ({ meal }: WithMeal) => track('[Meal] Remove Favorite Meal', { meal }),
  addManually: ({ meal }: WithMeal) => track('[Meal] Add Meal Manually', { meal }),
  selectSpeechLanguage: (locale: string) => track('[Meal] Select Speech Language', { locale }),
  speechLanguageModal: event('[Meal] Speech Language Modal'),
  startInput: (mode: AnalyticsMealInputEntryAction) => track('[Meal] Start Input', { mode }),
  startAnalyze: (mode: AnalyticsMealInputEntryAction) => track('[Meal] Start Analyze', { mode }),
  finishAnalyze: (mode: AnalyticsMealInputEntryAction, timeMs: number) =>
    track('[Meal] Finish Analyze', { mode, timeMs }),
  addedPhotoForAnalyze: event('[Meal] Added Photo For Analyze'),
  Result: {
    shown: event('[Meal] Result - Show'),
    action: (action: AnalyticsResultAction) => track('[Meal] Result - Action', { action }),
  },
};

interface GeneratedPlan {
  startDate: string;
  dishIds: readonly string[];
  dietType?: string;
  foodAllergies?: readonly string[];
  calorieNorm: number;
}

interface SwappedMeal {
  date: string;
  slot: string;
  fromDishId: string;
  toDishId: string;
}

interface LoggedPlanMeal {
  source: AnalyticsMealPlanSource;
  slot: string;
  dishId: string;
  kcal: number;
}

export const MealPlan = {
  screenShown: (trigger: AnalyticsMealPlanTrigger) =>
    track('[Meal Plan] Screen - Show', { trigger }),
  generate: ({ startDate, dishIds, dietType, foodAllergies, calorieNorm }: GeneratedPlan) =>
    track('[Meal Plan] Generate Plan', {
      startDate,
      dishIds,
      dietType,
      foodAllergies,
      calorieNorm,
    }),
  regenerate: ({ dishIds, attemptsLeft }: { dishIds: readonly string[]; attemptsLeft: number }) =>
    track('[Meal Plan] Regenerate Plan', { dishIds, attemptsLeft }),
  swapMeal: ({ date, slot, fromDishId, toDishId }: SwappedMeal) =>
    track('[Meal Plan] Swap Meal', { date, slot, fromDishId, toDishId }),
  accept: ({ startDate, dishIds }: { startDate: string; dishIds: readonly string[] }) =>
    track('[Meal Plan] Start Plan', { startDate, dishIds }),
  logMeal: ({ source, slot, dishId, kcal }: LoggedPlanMeal) =>
    track('[Meal Plan] Log Meal', { source, slot, dishId, kcal }),
  bannerAction: ({
    state,
    action,
  }: {
    state: AnalyticsMealPlanBannerState;
    action: 'show' | 'tap';
  }) => track('[Meal Plan] Banner - Action', { state, action }),
};
