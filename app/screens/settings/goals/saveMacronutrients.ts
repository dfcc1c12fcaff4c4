import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DietType, EatingStyle } from '@/app/state/userProperties/enums';
import { type DietShares } from '@/app/state/userProperties/types';

/** Keeps a vegetarian diet as the eating style, so that meal plans stay vegetarian. */
export function saveMacronutrients(customDietValues: DietShares, calorieNorm: number) {
  const { dietType, eatingStyle } = Selectors.UserProperties.getState(store.getState());
  const eatsEverything = eatingStyle === EatingStyle.everything;
  const staysVegetarian = dietType === DietType.vegetarian && eatsEverything;
  store.dispatch(
    Actions.UserProperties.update({
      customDietValues,
      calorieNorm,
      dietType: DietType.custom,
      eatingStyle: staysVegetarian ? EatingStyle.vegetarian : eatingStyle,
    }),
  );
}
