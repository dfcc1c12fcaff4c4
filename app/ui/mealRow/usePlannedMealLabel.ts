import { useTranslation } from 'react-i18next';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';

/** Accessibility label of a planned meal, such as "Lunch: Chickpea curry, 520 kcal, Eaten". */
export function usePlannedMealLabel() {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const getFoodLabel = useFoodLabel();

  return ({ slot, nameKey, kcal }: ResolvedPlanMeal, isEaten: boolean) =>
    getFoodLabel(
      [t(`mealPlan.slots.${slot}`), t(nameKey)].join(colon),
      kcal,
      isEaten && t('accessibility.eatenLabel'),
    );
}
