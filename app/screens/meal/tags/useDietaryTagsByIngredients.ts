import { useEffect, useEffectEvent } from 'react';
import { reportError } from '@/platform/errors/errors';
import { serializeIngredientNames } from '@/app/state/formulas/IngredientMacrosUtils';
import { useMealSession } from '@/app/state/meals/MealSession';
import { type MealDietaryTag } from '@/app/state/meals/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { requestRecognition } from '@/app/screens/recognition';
import { getValidDietaryTags, UNDETECTED_DIETARY_TAG } from './dietaryTags';

const REQUEST_TIMEOUT_MS = 8000;

async function requestDietaryTags(
  ingredients: string[],
  signal: AbortSignal,
): Promise<MealDietaryTag[]> {
  if (ingredients.length === 0) return [UNDETECTED_DIETARY_TAG];
  const response = await requestRecognition({
    endpoint: 'classify-dietary-tags',
    promptParams: { ingredients },
    errorPrefix: 'Dietary tags ',
    signal,
  });
  const tags = getValidDietaryTags((Object(response) as { dietaryTags?: unknown }).dietaryTags);
  if (!tags) throw new Error('Invalid dietary tags response');
  return tags;
}

interface DietaryTagsOptions {
  /** Without deleted ingredients. */
  ingredientNames: string[];
  shouldUpdate: boolean;
}

/** Requests new dietary tags when the ingredients of the meal have changed. */
export function useDietaryTagsByIngredients({ ingredientNames, shouldUpdate }: DietaryTagsOptions) {
  // An effect event, since a new `changeMeal` mustn't repeat the request.
  const changeMeal = useEffectEvent(useMealSession().changeMeal);
  // `requestRecognition` sends both, so a pending request restarts if they change.
  const { languageCode, uuid } = useAppSelector(Selectors.UserProperties.getState);
  const serializedIngredientNames = serializeIngredientNames(ingredientNames);

  useEffect(() => {
    if (!shouldUpdate) return;
    const controller = new AbortController();
    let isFinished = false;

    function cleanUp() {
      isFinished = true;
      clearTimeout(timer);
      controller.abort();
    }
    function finish(dietaryTags: MealDietaryTag[]) {
      if (isFinished) return;
      cleanUp();
      changeMeal(Actions.MealState.setMealDietaryTags({ serializedIngredientNames, dietaryTags }));
    }
    function handleError(error: unknown) {
      if (isFinished) return;
      reportError(error);
      finish([UNDETECTED_DIETARY_TAG]);
    }

    // Limits the wait, since the meal can't be logged while the tags are loading.
    const timer = setTimeout(
      () => handleError(new Error('Dietary tags took too long')),
      REQUEST_TIMEOUT_MS,
    );
    const names = JSON.parse(serializedIngredientNames) as string[];
    requestDietaryTags(names, controller.signal).then(finish, handleError);
    return cleanUp;
  }, [shouldUpdate, serializedIngredientNames, languageCode, uuid]);
}
