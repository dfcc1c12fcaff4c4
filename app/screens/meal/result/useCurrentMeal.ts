import { useTranslation } from 'react-i18next';
import { mapMacros } from '@/app/state/formulas/macros';
import { useMealState } from '@/app/state/meals/MealSession';
import { MealDisplayMode, type MealRecord, MealUnits } from '@/app/state/meals/types';
import { useAnnounceOnChange } from '@/app/ui/text/useAnnounceOnChange';

const NO_MACROS = mapMacros(() => 0);

/** Used when there is no meal, for example while the screen closes. */
const EMPTY_MEAL: MealRecord = {
  id: '',
  name: '',
  datetime: '',
  amount: 0,
  amountPerServing: 0,
  units: MealUnits.g,
  displayMode: MealDisplayMode.amount,
  macrosPerUnit: NO_MACROS,
  macrosTotal: NO_MACROS,
  ingredients: [],
};

export const useCurrentMeal = () => useMealState().meal ?? EMPTY_MEAL;

export function useAnnounceCalories() {
  const { t } = useTranslation();
  const { id, macrosTotal } = useCurrentMeal();
  const kcal = Math.round(macrosTotal.kcal);
  useAnnounceOnChange(kcal, t('kcal', { count: kcal }), id);
}
