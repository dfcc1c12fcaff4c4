import { useEffect } from 'react';
import { useMealState } from '@/app/state/meals/MealVisit';
import { forgetMeal, keepMeal } from './keptMeals';
import { type MealRoute } from './visit';

/** Lets the meal outlive a reload, and a phone that closes the app behind others. */
export function useKeptMeal({ key, params }: MealRoute, isUnsaved: boolean) {
  const mealState = useMealState();
  // Before that there is only a photo that isn't stored yet.
  const isKept = isUnsaved && !!mealState.mealScreenState;

  useEffect(() => {
    if (isKept) keepMeal(key, { params, resumed: mealState });
    else void forgetMeal(key);
  }, [isKept, key, params, mealState]);

  useEffect(() => () => void forgetMeal(key), [key]);
}
