import { MealScreenState } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';

/** Has the same photo, barcode or description recognised again, with the person's comment. */
export const correctMeal = (scanComment: string) =>
  store.dispatch(
    Actions.MealState.update({ mealScreenState: MealScreenState.analyzing, scanComment }),
  );
