import { FoodAllergy } from '@/app/state/userProperties/enums';

export type Allergen = Exclude<FoodAllergy, FoodAllergy.none>;

/** What the service and the plan's dishes say of food without it; with it, they name it as it is stored. */
export const FREE_OF = {
  [FoodAllergy.lactose]: 'Lactose free',
  [FoodAllergy.gluten]: 'Gluten free',
  [FoodAllergy.nuts]: 'Nut free',
} as const satisfies Record<Allergen, string>;

export const ALLERGENS = Object.keys(FREE_OF) as Allergen[];
