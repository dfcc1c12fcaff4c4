import { DietType, EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';

/** The diets in the order of the menus, each with the key of its texts. */
export const DIETS = [
  { value: DietType.balanced, key: 'balanced', emoji: '🥙' },
  { value: DietType.lowCarb, key: 'lowCarb', emoji: '🍖' },
  { value: DietType.keto, key: 'keto', emoji: '🥑\uFE0F' },
  { value: DietType.highProtein, key: 'highProtein', emoji: '🥚' },
  { value: DietType.lowFat, key: 'lowFat', emoji: '🦐' },
  { value: DietType.vegetarian, key: 'vegetarian', emoji: '🥦' },
] as const;

export const EATING_STYLES = [
  { value: EatingStyle.everything, emoji: '🍽\uFE0F' },
  { value: EatingStyle.pescatarian, emoji: '🐟' },
  { value: EatingStyle.vegetarian, emoji: '🥦' },
  { value: EatingStyle.vegan, emoji: '🌱' },
];

export const ALLERGIES = [
  FoodAllergy.none,
  FoodAllergy.lactose,
  FoodAllergy.gluten,
  FoodAllergy.nuts,
];
