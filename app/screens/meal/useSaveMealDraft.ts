import { useEffect } from 'react';
import { useMealState } from '@/app/state/meals/MealSession';
import { useOnScreenRemoved } from '@/app/ui/navigation/useOnScreenRemoved';
import { discardMealDraft, saveMealDraft, getMealDraftId } from './mealDrafts';
import { type MealRoute } from './mealNavigation';

/** Lets the meal outlive a reload, and a phone that closes the app behind others. */
export function useSaveMealDraft(route: MealRoute, isUnsaved: boolean) {
  const { params } = route;
  const name = getMealDraftId(route);
  const mealState = useMealState();

  useEffect(() => {
    // Until then it lies where the last start has left it, or there is only a photo that isn't stored yet.
    if (!mealState.mealScreenState) return;
    if (!isUnsaved) return void discardMealDraft(name);
    saveMealDraft(name, { params: { ...params, resumed: undefined }, resumed: mealState });
  }, [isUnsaved, name, params, mealState]);

  useOnScreenRemoved(() => void discardMealDraft(name));
}
