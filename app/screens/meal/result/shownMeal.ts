import { mapMacros } from '@/app/state/formulas/macros';
import { useMealState } from '@/app/state/meals/MealVisit';
import { MealDisplayMode, type MealRecord, MealUnits } from '@/app/state/meals/types';

const NOTHING = mapMacros(() => 0);

/** Stands in while there is no meal, as in the moment before the screen has gone. */
const EMPTY_MEAL: MealRecord = {
  id: '',
  name: '',
  datetime: '',
  amount: 0,
  amountPerServing: 0,
  units: MealUnits.g,
  displayMode: MealDisplayMode.amount,
  macrosPerUnit: NOTHING,
  macrosTotal: NOTHING,
  ingredients: [],
};

export const useShownMeal = () => useMealState().meal ?? EMPTY_MEAL;
