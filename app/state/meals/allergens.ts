import { FoodAllergy } from '@/app/state/userProperties/enums';

export type Allergen = Exclude<FoodAllergy, FoodAllergy.none>;

/** What the service and the plan's dishes say of food without it; with it, they name it as it is stored. */
export const ALLERGEN_FREE_LABELS = {
  [FoodAllergy.lactose]: 'Lactose free',
  [FoodAllergy.gluten]: 'Gluten free',
  [FoodAllergy.nuts]: 'Nut free',
} as const satisfies Record<Allergen, string>;

export const ALLERGENS = Object.keys(ALLERGEN_FREE_LABELS) as Allergen[];
