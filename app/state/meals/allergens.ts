import { FoodAllergy } from '@/app/state/userProperties/enums';

export type Allergen = Exclude<FoodAllergy, FoodAllergy.none>;

/** Dietary tags of food without the allergen. Food with it has the enum's value as its tag. */
export const ALLERGEN_FREE_LABELS = {
  [FoodAllergy.lactose]: 'Lactose free',
  [FoodAllergy.gluten]: 'Gluten free',
  [FoodAllergy.nuts]: 'Nut free',
} as const satisfies Record<Allergen, string>;

export const ALLERGENS = Object.keys(ALLERGEN_FREE_LABELS) as Allergen[];
