import { useEffect } from 'react';
import { useMealState } from '@/app/state/meals/MealSession';
import { useOnScreenRemoved } from '@/app/ui/navigation/useOnScreenRemoved';
import { discardMealDraft, saveMealDraft, getMealDraftId } from './mealDrafts';
import { type MealRoute } from './mealNavigation';

/** Saves the open meal as a draft, so that it survives reloads and restarts. */
export function useSaveMealDraft(route: MealRoute, isUnsaved: boolean) {
  const { params } = route;
  const draftId = getMealDraftId(route);
  const mealState = useMealState();

  useEffect(() => {
    // The draft is still being restored, or the photo isn't saved yet.
    if (!mealState.mealScreenState) return;
    if (!isUnsaved) return void discardMealDraft(draftId);
    saveMealDraft(draftId, { params: { ...params, resumed: undefined }, resumed: mealState });
  }, [isUnsaved, draftId, params, mealState]);

  useOnScreenRemoved(() => void discardMealDraft(draftId));
}
