import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { abTestingAdapter } from '@/framework/redux/abTesting';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { PBReducers, pbBlacklistPersistConfig } from '@/framework/redux/PBRedux';
import { type Dated } from './byDate';
import { activitiesAdapter, physicalActivities } from './body/physicalActivities';
import { steps, stepsAdapter } from './body/steps';
import { water, waterAdapter } from './body/water';
import { recalculateWaterDay } from './body/waterDay';
import { weightsAdapter, weights } from './body/weights';
import { fasting } from './fasting/fasting';
import { fastingHistory, fastingHistoryAdapter } from './fasting/fastingHistory';
import { mealPlan } from './mealPlan/mealPlan';
import { favoriteMeals } from './meals/favoriteMeals';
import { mealsDiaryAdapter, mealsDiary, recalculateDiaryDay } from './meals/mealsDiary';
import { mealSessions } from './meals/mealSessions';
import { Root, root } from './root';
import { isEntitySlice, isPlainObject, sortIds } from './persistence/patches';
import { userProperties } from './userProperties/userProperties';

const combinedReducer = combineReducers({
  userProperties: userProperties.reducer,
  root: root.reducer,
  ...PBReducers,
  weights: weights.reducer,
  fasting: fasting.reducer,
  fastingHistory: fastingHistory.reducer,
  physicalActivities: physicalActivities.reducer,
  steps: steps.reducer,
  water: water.reducer,
  mealsDiary: mealsDiary.reducer,
  mealState: mealSessions,
  favoriteMeals: favoriteMeals.reducer,
  mealPlan: mealPlan.reducer,
});

export type RootState = ReturnType<typeof combinedReducer>;

type EntitySliceName = {
  [Name in keyof RootState]: RootState[Name] extends { ids: string[]; entities: object }
    ? Name
    : never;
}[keyof RootState];

/** Restored records are sorted with the comparers of their entity adapters. */
export const sortComparers = {
  abTesting: abTestingAdapter.sortComparer,
  weights: weightsAdapter.sortComparer,
  fastingHistory: fastingHistoryAdapter.sortComparer,
  physicalActivities: activitiesAdapter.sortComparer,
  steps: stepsAdapter.sortComparer,
  water: waterAdapter.sortComparer,
  mealsDiary: mealsDiaryAdapter.sortComparer,
} satisfies Record<EntitySliceName, unknown>;

/** Recalculates derived fields, such as a day's total, after merging changes of two tabs. */
export const recalculators = {
  abTesting: false,
  weights: false,
  fastingHistory: false,
  physicalActivities: false,
  steps: false,
  water: recalculateWaterDay,
  mealsDiary: recalculateDiaryDay,
} as const satisfies Record<EntitySliceName, unknown>;

const initialState = combinedReducer(undefined, { type: 'first' });

/** Replaces missing and null fields of a stored value with their defaults. */
function applyDefaults(defaults: unknown, stored: unknown): unknown {
  if (!isPlainObject(defaults)) return stored ?? defaults;
  if (!isPlainObject(stored)) return defaults;
  const missing = Object.keys(defaults)
    .map(key => [key, applyDefaults(defaults[key], stored[key])] as const)
    .filter(([key, value]) => value !== stored[key]);
  return missing.length === 0 ? stored : { ...stored, ...Object.fromEntries(missing) };
}

/** Their records have a date, which is also their ID or the start of it. */
const DATED_SLICES = [
  'weights',
  'steps',
  'physicalActivities',
  'water',
  'mealsDiary',
] as const satisfies EntitySliceName[];

const LEADING_DATE = /^\d{4}-\d\d-\d\d( \d\d:\d\d:\d\d)?/;

/** Old and damaged records may lack their date, without which no screen could show the others. */
function restoreDates(name: string, slice: unknown): unknown {
  if (!DATED_SLICES.some(dated => dated === name) || !isEntitySlice(slice)) return slice;
  const entities = slice.entities as Record<string, Partial<Dated> | undefined>;
  const undatedIds = slice.ids.filter(id => !entities[id]?.date);
  if (undatedIds.length === 0) return slice;
  const restored = undatedIds.map(id => {
    const [date = ''] = LEADING_DATE.exec(id) ?? [];
    return [id, { ...entities[id], date }];
  });
  const state = {
    [name]: { ...slice, entities: { ...entities, ...Object.fromEntries(restored) } },
  };
  sortIds(state, sortComparers);
  return state[name];
}

const NOT_SAVED = ['mealState', ...pbBlacklistPersistConfig] as const satisfies (keyof RootState)[];

export type SavedState = Omit<RootState, (typeof NOT_SAVED)[number]>;

const isSaved = (name: string) => !NOT_SAVED.some(other => other === name);

export const getSavedSlices = (state: Partial<RootState>): Partial<SavedState> =>
  Object.fromEntries(Object.entries(state).filter(([name]) => isSaved(name)));

/** Replaces the slices of the store with those in the payload. */
export const slicesRestored = createAction<Record<string, unknown>>('store/slicesRestored');

/**
 * Users who completed onboarding have a calorie goal. If it is lost, they answer the questionnaire
 * again, instead of continuing with the default goal.
 */
function reopenOnboardingIfProfileLost(
  stored: Record<string, unknown>,
  state: RootState,
): RootState {
  const { root: storedRoot, userProperties } = stored as Partial<RootState>;
  const hasDiary = state.mealsDiary.ids.length + state.water.ids.length > 0;
  const wasInApp = storedRoot ? storedRoot === Root.app : hasDiary;
  if (!wasInApp) return state;
  if (Number.isFinite(userProperties?.calorieNorm)) return { ...state, root: Root.app };
  return {
    ...state,
    root: Root.onboarding,
    userProperties: { ...state.userProperties, isProfileLost: true },
  };
}

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && clearAllData.match(action)) {
    // Resets all other slices, including those that are added later.
    const { abTesting, userProperties } = state;
    return combinedReducer({ abTesting, userProperties }, action);
  }
  if (!state || !slicesRestored.match(action)) return combinedReducer(state, action);
  const stored = Object.entries(getSavedSlices(action.payload))
    .filter(([name]) => name in state)
    .map(([name, slice]) => [
      name,
      restoreDates(name, applyDefaults(initialState[name as keyof RootState], slice)),
    ]);
  return reopenOnboardingIfProfileLost(action.payload, { ...state, ...Object.fromEntries(stored) });
}
