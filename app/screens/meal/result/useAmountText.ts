import { useTranslation } from 'react-i18next';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { round } from '@/app/state/formulas/MathUtils';
import { toDisplayAmount } from '@/app/state/formulas/MealAmountUtils';
import { MealUnits } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useBidiIsolate } from '@/app/ui/text/useBidiIsolate';

const LABELS = {
  metric: { [MealUnits.g]: 'meal.metricGram', [MealUnits.ml]: 'meal.metricMl' },
  imperial: { [MealUnits.g]: 'meal.imperialGram', [MealUnits.ml]: 'meal.imperialMl' },
} as const;

const roundToOneDecimal = (value: number) => round(value, 1);

/** Formats stored grams or milliliters in the user's unit. */
export function useAmountText() {
  const { t } = useTranslation();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const isolate = useBidiIsolate();
  const labels = isMetric ? LABELS.metric : LABELS.imperial;

  return (amount: number, units: MealUnits, roundAmount = roundToOneDecimal) =>
    // Meals from old versions can have an unknown unit. It counts as milliliters.
    isolate(
      `${numberToStringWithSpaces(roundAmount(toDisplayAmount(amount, units, isMetric)))} ${t(labels[units] ?? labels.ml)}`,
    );
}
