import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

/** Deletes a meal from the diary, also when another tab has moved it from that day. */
export function deleteMeal(mealId: string, day: string) {
  const date = Selectors.MealsDiary.getDayOfMeal(store.getState(), mealId, day);
  if (date) store.dispatch(Actions.MealsDiary.removeMeal({ date, mealId }));
}
