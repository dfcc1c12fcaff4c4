import { useEffect } from 'react';
import { useMealState } from '@/app/state/meals/MealSession';
import { useOnScreenRemoved } from '@/app/ui/navigation/useOnScreenRemoved';
import { forgetMeal, keepMeal, nameOf } from './keptMeals';
import { type MealRoute } from './visit';

/** Lets the meal outlive a reload, and a phone that closes the app behind others. */
export function useKeptMeal(route: MealRoute, isUnsaved: boolean) {
  const { params } = route;
  const name = nameOf(route);
  const mealState = useMealState();

  useEffect(() => {
    // Until then it lies where the last start has left it, or there is only a photo that isn't stored yet.
    if (!mealState.mealScreenState) return;
    if (!isUnsaved) return void forgetMeal(name);
    keepMeal(name, { params: { ...params, resumed: undefined }, resumed: mealState });
  }, [isUnsaved, name, params, mealState]);

  useOnScreenRemoved(() => void forgetMeal(name));
}
