import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { PBReducers, pbBlacklistPersistConfig } from '@/framework/redux/PBRedux';
import { physicalActivities } from './body/physicalActivities';
import { steps } from './body/steps';
import { water } from './body/water';
import { weights } from './body/weights';
import { fasting } from './fasting/fasting';
import { fastingHistory } from './fasting/fastingHistory';
import { mealPlan } from './mealPlan/mealPlan';
import { favoriteMeals } from './meals/favoriteMeals';
import { mealsDiary } from './meals/mealsDiary';
import { mealVisits } from './meals/mealVisits';
import { root } from './root';
import { userProperties } from './userProperties/userProperties';

const slices = combineReducers({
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
  mealState: mealVisits,
  favoriteMeals: favoriteMeals.reducer,
  mealPlan: mealPlan.reducer,
});

export type RootState = ReturnType<typeof slices>;

const NOT_SAVED: ReadonlySet<string> = new Set(['mealState', ...pbBlacklistPersistConfig]);

/** What is saved of a state, and taken from what was saved. */
export const savedSlices = (state: Partial<RootState>) =>
  Object.fromEntries(Object.entries(state).filter(([name]) => !NOT_SAVED.has(name)));

/** Stored slices take the place of those that the store has; fields that one lacks stay absent. */
export const slicesRestored = createAction<Record<string, unknown>>('store/slicesRestored');

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (!state || !slicesRestored.match(action)) return slices(state, action);
  const stored = Object.entries(savedSlices(action.payload)).filter(([name]) => name in state);
  return { ...state, ...Object.fromEntries(stored) };
}
