import { DietType, EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';

/** The diets in the order of the menus, each with the key of its texts. */
export const DIETS = [
  { value: DietType.balanced, key: 'balanced' },
  { value: DietType.lowCarb, key: 'lowCarb' },
  { value: DietType.keto, key: 'keto' },
  { value: DietType.highProtein, key: 'highProtein' },
  { value: DietType.lowFat, key: 'lowFat' },
  { value: DietType.vegetarian, key: 'vegetarian' },
] as const;

export const EATING_STYLES = [
  EatingStyle.everything,
  EatingStyle.pescatarian,
  EatingStyle.vegetarian,
  EatingStyle.vegan,
];

export const ALLERGIES = [
  FoodAllergy.none,
  FoodAllergy.lactose,
  FoodAllergy.gluten,
  FoodAllergy.nuts,
];
