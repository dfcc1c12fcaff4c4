import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { useMealsRow } from './MealPlanBanner.styles';

const LARGEST = 15;

/** Of an average letter, as a share of the font's size. */
const LETTER_WIDTH = 0.55;

/** The size at which the longest name fits: names that shrink one by one look uneven side by side. */
export function useSlotNameSize(slots: readonly MealSlot[]): number {
  const { t } = useTranslation();
  const { margin, padding, gap } = useMealsRow();
  const rowWidth = useWindowDimensions().width - 2 * (margin + padding);
  const width = (rowWidth + gap) / slots.length - gap;
  const longest = Math.max(...slots.map(slot => t(`mealPlan.slots.${slot}`).length));
  return Math.min(LARGEST, width / longest / LETTER_WIDTH);
}
