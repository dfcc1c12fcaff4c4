import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DietType, EatingStyle } from '@/app/state/userProperties/enums';
import { type DietShares, type UserProperties } from '@/app/state/userProperties/types';

const { UserProperties: Profile, MealsDiary } = Actions;

/** A new calorie goal counts from today on; the days before keep theirs. */
export function saveGoals(goals: Partial<UserProperties>) {
  const { calorieNorm } = Selectors.UserProperties.getState(store.getState());
  store.dispatch(Profile.update(goals));
  const isNewGoal = goals.calorieNorm !== undefined && goals.calorieNorm !== calorieNorm;
  if (!isNewGoal) return;

  const date = toDayKey();
  const kcalNorm = Selectors.Global.selectDCIForDate(store.getState(), date);
  store.dispatch(MealsDiary.updateKcalNorm({ date, kcalNorm }));
}

/** Stores a diet of the person's own. The old one's name goes, but not what kept meat off the plan. */
export function saveMacronutrients(customDietValues: DietShares, calorieNorm: number) {
  const { dietType, eatingStyle } = Selectors.UserProperties.getState(store.getState());
  const eatsAll = eatingStyle === EatingStyle.everything;
  const staysVegetarian = dietType === DietType.vegetarian && eatsAll;
  saveGoals({
    customDietValues,
    calorieNorm,
    dietType: DietType.custom,
    eatingStyle: staysVegetarian ? EatingStyle.vegetarian : eatingStyle,
  });
}
