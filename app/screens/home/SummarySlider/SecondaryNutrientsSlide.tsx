/*
 * Sums the fiber, sugar and sodium of the selected day's meals and shows each against a fixed
 * goal. Unlike the goals for protein, carbs and fat, these don't depend on the user's diet.
 */
import { useTranslation } from 'react-i18next';
import { sumMacros } from '@/app/state/formulas/macros';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTheme } from '@/app/ui/theme';
import { MacroItem } from './MacroItem';

// Grams per day.
const FIBER_GOAL = 29;
const SUGAR_GOAL = 57;
/**
 * 2.2 g are 2200 mg. MacroItem labels its numbers as grams, so a goal in milligrams would be
 * displayed wrongly.
 */
const SODIUM_GOAL = 2.2;

/** Compares fiber, sugar and sodium with general recommendations. */
export function SecondaryNutrientsSlide({ selectedDate }: { selectedDate: string }) {
  const { t } = useTranslation();
  const colors = useTheme();
  // Selects the stored meals and leaves the sum to the render, so the selector doesn't build a new
  // object on each store change. A day without an entry is summed as an empty list.
  const meals = useAppSelector(
    state => Selectors.MealsDiary.selectById(state, selectedDate)?.meals,
  );
  const { fiber, sugar, sodium } = sumMacros((meals ?? []).map(meal => meal.macrosTotal));

  return (
    <>
      <MacroItem title={t('fiber')} value={fiber} goal={FIBER_GOAL} fillColor={colors.fiber} />
      <MacroItem title={t('sugar')} value={sugar} goal={SUGAR_GOAL} fillColor={colors.sugar} />
      <MacroItem title={t('sodium')} value={sodium} goal={SODIUM_GOAL} fillColor={colors.sodium} />
    </>
  );
}
