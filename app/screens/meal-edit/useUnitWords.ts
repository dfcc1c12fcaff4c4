import { useTranslation } from 'react-i18next';
import { MealUnits } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

const WORDS = {
  metric: {
    [MealUnits.g]: { label: 'mealEdit.metricGram', title: 'mealEdit.grams' },
    [MealUnits.ml]: { label: 'mealEdit.metricMl', title: 'mealEdit.milliliters' },
  },
  imperial: {
    [MealUnits.g]: { label: 'mealEdit.imperialGram', title: 'mealEdit.ounces' },
    [MealUnits.ml]: { label: 'mealEdit.imperialMl', title: 'mealEdit.fluidOunces' },
  },
} as const;

/** What the person calls a stored unit: short beside a number, in full on a chip. */
export function useUnitWords() {
  const { t } = useTranslation();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const words = isMetric ? WORDS.metric : WORDS.imperial;

  return (units: MealUnits) => {
    // Old meals may hold a unit that nobody knows any more, which counts as millilitres.
    const { label, title } = words[units] ?? words.ml;
    return { label: t(label), title: t(title) };
  };
}
