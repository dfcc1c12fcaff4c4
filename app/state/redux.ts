/*
 * Gathers the actions and selectors of all these slices under one name per slice, so that callers
 * write `Actions.Water.addWater` or `Selectors.Water.selectById` without importing the slice. Both
 * objects start from the framework's own entries and add those of the app.
 */
import { PBRedux } from '@/framework/redux/PBRedux';
import { physicalActivities, physicalActivitiesSelectors } from './body/physicalActivities';
import { steps, stepsSelectors } from './body/steps';
import { water, waterSelectors } from './body/water';
import { weights, weightsSelectors } from './body/weights';
import { fasting, fastingSelectors } from './fasting/fasting';
import { fastingHistory, fastingHistorySelectors } from './fasting/fastingHistory';
import { globalSelectors } from './globalSelectors';
import { mealPlan } from './mealPlan/mealPlan';
import { mealPlanSelectors } from './mealPlan/mealPlanSelectors';
import { favoriteMeals, favoriteMealsSelectors } from './meals/favoriteMeals';
import { mealsDiary } from './meals/mealsDiary';
import { mealsDiarySelectors } from './meals/mealsDiarySelectors';
import { mealState } from './meals/mealState';
import { mealStateSelectors } from './meals/mealSessions';
import { root, rootSelectors } from './root';
import { userProperties, userPropertiesSelectors } from './userProperties/userProperties';

/**
 * The spread comes first, so an entry below would replace a framework entry of the same name.
 * Groups that aren't listed here, such as `Global` and `ABTesting`, come from the spread.
 */
export const Actions = {
  ...PBRedux.Actions,
  UserProperties: userProperties.actions,
  Root: root.actions,
  Weights: weights.actions,
  PhysicalActivities: physicalActivities.actions,
  Steps: steps.actions,
  Water: water.actions,
  Fasting: fasting.actions,
  FastingHistory: fastingHistory.actions,
  MealsDiary: mealsDiary.actions,
  MealState: mealState.actions,
  FavoriteMeals: favoriteMeals.actions,
  MealPlan: mealPlan.actions,
};

/**
 * Unlike in `Actions`, `Global` is set here, so these selectors take precedence over any the
 * framework has under that name.
 */
export const Selectors = {
  ...PBRedux.Selectors,
  UserProperties: userPropertiesSelectors,
  Root: rootSelectors,
  Global: globalSelectors,
  Weights: weightsSelectors,
  PhysicalActivities: physicalActivitiesSelectors,
  Steps: stepsSelectors,
  Water: waterSelectors,
  Fasting: fastingSelectors,
  FastingHistory: fastingHistorySelectors,
  MealsDiary: mealsDiarySelectors,
  MealState: mealStateSelectors,
  FavoriteMeals: favoriteMealsSelectors,
  MealPlan: mealPlanSelectors,
};

export const Redux = { Actions, Selectors };
