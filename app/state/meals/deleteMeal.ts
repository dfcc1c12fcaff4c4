import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

/** Also finds the meal if another tab has moved it to a different day. */
export function deleteMeal(mealId: string, day: string) {
  const date = Selectors.MealsDiary.getDayOfMeal(store.getState(), mealId, day);
  if (date) store.dispatch(Actions.MealsDiary.removeMeal({ date, mealId }));
}
