/*
 * Defines the events for the camera, recognition results, the daily log, meals and meal plans.
 * Most are thin wrappers that pass the caller's data on to Analytics. The exception is
 * Meal.FirstThreeMeals, which reads the shared store at each call and stays silent once users have
 * enough successful scans, so the store has to be set before it's used.
 */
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
import {
  createActionEvent,
  createEvent,
  createEventWithProperties,
  createScreenEvent,
} from './createEvents';

/**
 * The name is also used by the method in FirstThreeMeals. A method's name isn't a variable inside
 * its body, so the call there reaches this function and doesn't recurse.
 */
const { track } = Analytics;

/**
 * Each step completes the name "[First 3 Meals] ...". The union keeps callers from creating new
 * event names through a typo.
 */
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

/**
 * The meal is typed as a bare object, so these events accept different kinds of meals and don't
 * check their fields.
 */
interface WithMeal {
  meal: object;
}

export const Camera = {
  shown: createScreenEvent('Camera'),
  action: createActionEvent<AnalyticsCameraAction>('Camera'),
  closeTutorial: createEvent('[Camera] Close Tutorial'),
};

/** Failed recognitions. */
export const Magic = { shown: createScreenEvent('Magic') };

/**
 * The area is used literally, so the names read "[ResultAndFix] Show - ResultAndFix" and
 * "[ResultAndFix] Action - Fixed Result".
 */
export const ResultAndFix = {
  shown: createScreenEvent('ResultAndFix'),
  action: createActionEvent<AnalyticsResultAndFixAction>('ResultAndFix'),
};

export const DailyLog = {
  /** Currently not sent. */
  shownDay: (todayDiff: number) => track('[Meal Tape] Show Day', { todayDiff }),
  // The prefix is "[Meal Tape]", not the constant's name, so that is what to search for in
  // reports.
  action: (action: AnalyticsDailyLogAction) => track(`[Meal Tape] ${action}`),
};

export const Meal = {
  FirstThreeMeals: {
    track(name: FirstMealsStep, properties: object = {}) {
      // Both defaults matter for new users: without userProperties or without a count, this gives
      // 0 and the events are sent.
      const { successfulScans = 0 } = store.getState().userProperties ?? {};
      // Counts of 0, 1 and 2 pass, 3 doesn't. The limit is on successful scans, not on events: one
      // meal can send several steps, and a step sent after the third success has been stored is
      // already dropped.
      if (successfulScans < 3) track(`[First 3 Meals] ${name}`, { ...properties });
    },
  },
  healthinessTap: createEvent('[Meal] Tap On Healthiness'),
  add: createEventWithProperties<WithMeal & { responseHistory?: readonly unknown[] }>(
    '[Meal] Add Meal',
  ),
  addFromHistory: createEventWithProperties<
    WithMeal & { trigger: 'daily log' | 'favorites' | 'product edit' }
  >('[Meal] Add Meal From History'),
  addToFavorites: createEventWithProperties<WithMeal>('[Meal] Add Favorite Meal'),
  removeFromFavorites: createEventWithProperties<WithMeal>('[Meal] Remove Favorite Meal'),
  addManually: createEventWithProperties<WithMeal>('[Meal] Add Meal Manually'),
  selectSpeechLanguage: (locale: string) => track('[Meal] Select Speech Language', { locale }),
  speechLanguageModal: createEvent('[Meal] Speech Language Modal'),
  startInput: (mode: AnalyticsMealInputEntryAction) => track('[Meal] Start Input', { mode }),
  // startAnalyze and finishAnalyze aren't linked by an id and nothing is timed here: the caller
  // measures the duration and passes the same mode to both.
  startAnalyze: (mode: AnalyticsMealInputEntryAction) => track('[Meal] Start Analyze', { mode }),
  finishAnalyze: (mode: AnalyticsMealInputEntryAction, timeMs: number) =>
    track('[Meal] Finish Analyze', { mode, timeMs }),
  addedPhotoForAnalyze: createEvent('[Meal] Added Photo For Analyze'),
  Result: {
    shown: createEvent('[Meal] Result - Show'),
    // The action is a property, so "Fix", "Log" and "Close" are values of one event and not three
    // names.
    action: (action: AnalyticsResultAction) => track('[Meal] Result - Action', { action }),
  },
};

export const MealPlan = {
  screenShown: (trigger: AnalyticsMealPlanTrigger) =>
    track('[Meal Plan] Screen - Show', { trigger }),
  generate: createEventWithProperties<{
    /**
     * The plan is described by the ids of its dishes. The diet and the allergies are optional,
     * whereas the calorie norm has to be given.
     */
    startDate: string;
    dishIds: readonly string[];
    dietType?: string;
    foodAllergies?: readonly string[];
    calorieNorm: number;
  }>('[Meal Plan] Generate Plan'),
  regenerate: createEventWithProperties<{ dishIds: readonly string[]; attemptsLeft: number }>(
    '[Meal Plan] Regenerate Plan',
  ),
  swapMeal: createEventWithProperties<{
    /**
     * The slot and the date locate the meal within the plan; the two ids tell which dish was
     * replaced by which.
     */
    date: string;
    slot: string;
    fromDishId: string;
    toDishId: string;
  }>('[Meal Plan] Swap Meal'),
  accept: createEventWithProperties<{ startDate: string; dishIds: readonly string[] }>(
    '[Meal Plan] Start Plan',
  ),
  logMeal: createEventWithProperties<{
    source: AnalyticsMealPlanSource;
    slot: string;
    dishId: string;
    kcal: number;
  }>('[Meal Plan] Log Meal'),
  bannerAction: createEventWithProperties<{
    /**
     * Showing and tapping the banner share one event. Sending the state with both allows taps to
     * be compared with views for the same kind of banner.
     */
    state: AnalyticsMealPlanBannerState;
    action: 'show' | 'tap';
  }>('[Meal Plan] Banner - Action'),
};
