import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { type EditableMeal } from './types';

/** Adds the meal to the diary, on the day of its `datetime`. Returns its ID. */
export function logMeal(meal: EditableMeal): string {
  const { payload } = store.dispatch(
    Actions.MealsDiary.addMeal({
      date: toDayKey(meal.datetime),
      editableMeal: meal,
      kcalNorm: Selectors.Global.selectDCIForDate(store.getState(), meal.datetime),
    }),
  );
  return payload.mealId;
}
