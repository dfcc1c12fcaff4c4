import { DietType, EatingStyle } from './enums';

export const onboardingDietTypeEmoji: Record<string, string> = {
  [DietType.balanced]: '🥙',
  [DietType.lowCarb]: '🍖',
  [DietType.keto]: '🥑️',
  [DietType.highProtein]: '🥚',
  [DietType.lowFat]: '🦐',
  [DietType.vegetarian]: '🥦',
};

export const onboardingFoodPreferencesEmoji: Record<string, string> = {
  [EatingStyle.everything]: '🍽️',
  [EatingStyle.pescatarian]: '🐟',
  [EatingStyle.vegetarian]: '🥦',
  [EatingStyle.vegan]: '🌱',
};
