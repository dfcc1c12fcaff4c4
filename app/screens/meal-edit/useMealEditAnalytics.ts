import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { useMealSession } from '@/app/state/meals/MealSession';
import { MealEditScreenMode, type MealEditParams } from '@/app/ui/navigation/routeParams';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Tracks changes in the sheet during a user's first three meals. */
export function useMealEditAnalytics({ mode, ingredientIndex }: MealEditParams) {
  const { getMealState } = useMealSession();
  const [initialMeal] = useState(() => getMealState().meal);

  const trackOpened = useEffectEvent(() =>
    track('Edit Opened', {
      edit_mode: mode,
      ...(mode === MealEditScreenMode.ingredient && { ingredient_index: ingredientIndex }),
    }),
  );

  const trackClosed = useEffectEvent(() => {
    const { meal } = getMealState();
    const ingredients = meal?.ingredients ?? [];
    if (mode === MealEditScreenMode.ingredient && ingredientIndex !== undefined) {
      const before = initialMeal?.ingredients?.[ingredientIndex];
      const after = ingredients[ingredientIndex];
      if (!isSame(before, after)) {
        const details = { ingredient_index: ingredientIndex, before, after };
        track('Result Action', { action: 'ingredient_updated', ...details });
      }
    }
    if (
      mode === MealEditScreenMode.add &&
      ingredients.length > (initialMeal?.ingredients?.length ?? 0)
    ) {
      track('Result Action', { action: 'ingredient_added', ingredient: ingredients.at(-1) });
    }
    const changed = !isSame(initialMeal, meal);
    track('Edit Closed', { edit_mode: mode, before: initialMeal, after: meal, changed });
  });

  useEffect(() => {
    trackOpened();
    return () => trackClosed();
  }, []);
}
