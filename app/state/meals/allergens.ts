import { FoodAllergy } from '@/app/state/userProperties/enums';

/** What the service and the plan's dishes say of food without it; with it, they name it as it is stored. */
export const FREE_OF: Record<Exclude<FoodAllergy, FoodAllergy.none>, string> = {
  [FoodAllergy.lactose]: 'Lactose free',
  [FoodAllergy.gluten]: 'Gluten free',
  [FoodAllergy.nuts]: 'Nut free',
};
