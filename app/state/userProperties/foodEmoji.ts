import { DietType, EatingStyle } from './enums';

export const onboardingDietTypeEmoji: Record<Exclude<DietType, DietType.custom>, string> = {
  [DietType.balanced]: '🥙',
  [DietType.lowCarb]: '🍖',
  [DietType.keto]: '🥑️',
  [DietType.highProtein]: '🥚',
  [DietType.lowFat]: '🦐',
  [DietType.vegetarian]: '🥦',
};

export const onboardingFoodPreferencesEmoji: Record<EatingStyle, string> = {
  [EatingStyle.everything]: '🍽️',
  [EatingStyle.pescatarian]: '🐟',
  [EatingStyle.vegetarian]: '🥦',
  [EatingStyle.vegan]: '🌱',
};
