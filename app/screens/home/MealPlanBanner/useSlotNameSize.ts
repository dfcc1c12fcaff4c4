import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { useMealsRowSpacing } from './MealPlanBanner.styles';

const MAX_FONT_SIZE = 15;

/** Average width of a letter, relative to the font size. */
const LETTER_WIDTH = 0.55;

/** Returns the font size at which the longest name fits, so that all names have the same size. */
export function useSlotNameSize(slots: readonly MealSlot[]): number {
  const { t } = useTranslation();
  const { margin, padding, gap } = useMealsRowSpacing();
  const rowWidth = useWindowDimensions().width - 2 * (margin + padding);
  const itemWidth = (rowWidth + gap) / slots.length - gap;
  const maxLength = Math.max(...slots.map(slot => t(`mealPlan.slots.${slot}`).length));
  return Math.min(MAX_FONT_SIZE, itemWidth / maxLength / LETTER_WIDTH);
}
