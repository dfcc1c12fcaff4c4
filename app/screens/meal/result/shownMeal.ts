import { mapMacros } from '@/app/state/formulas/macros';
import { MealDisplayMode, type MealRecord, MealUnits } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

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

export const useShownMeal = () => useAppSelector(Selectors.MealState.getState).meal ?? EMPTY_MEAL;
