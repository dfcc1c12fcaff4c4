import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DietType, EatingStyle } from '@/app/state/userProperties/enums';
import { type DietShares } from '@/app/state/userProperties/types';

/** Stores a diet of the person's own. The old one's name goes, but not what kept meat off the plan. */
export function saveMacronutrients(customDietValues: DietShares, calorieNorm: number) {
  const { dietType, eatingStyle } = Selectors.UserProperties.getState(store.getState());
  const eatsAll = eatingStyle === EatingStyle.everything;
  const staysVegetarian = dietType === DietType.vegetarian && eatsAll;
  store.dispatch(
    Actions.UserProperties.update({
      customDietValues,
      calorieNorm,
      dietType: DietType.custom,
      eatingStyle: staysVegetarian ? EatingStyle.vegetarian : eatingStyle,
    }),
  );
}
