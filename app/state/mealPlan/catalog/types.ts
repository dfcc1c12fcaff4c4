import { type Allergen } from '@/app/state/meals/allergens';
import { type MealDietaryTag } from '@/app/state/meals/types';
import { type DietType } from '@/app/state/userProperties/enums';

/** Main dishes are used for lunch and dinner. */
export enum CatalogSlot {
  breakfast = 'breakfast',
  main = 'main',
  snack = 'snack',
}

export enum CatalogUnit {
  g = 'g',
  ml = 'ml',
}

export type CatalogNutrition = { kcal: number; protein: number; fat: number; carbs: number };

export type CatalogIngredient = { name: string; nutrition: CatalogNutrition } & (
  | { amount: number; unit: CatalogUnit; isToTaste?: undefined }
  | { amount?: undefined; unit?: undefined; isToTaste: true }
);

export type CatalogDish = {
  id: string;
  slot: CatalogSlot;
  /** Translation key, as are the ingredients' names and the steps. */
  name: string;
  /** Weight when served. The ingredients can weigh more, since water evaporates. */
  basePortionGrams: number;
  /** Nutrients of the base portion. */
  base: CatalogNutrition;
  prepMinutes: number;
  diets: Record<Exclude<DietType, DietType.custom>, boolean>;
  allergens: Allergen[];
  dietaryTags: MealDietaryTag[];
  ingredients: CatalogIngredient[];
  steps: string[];
};
