import { type Allergen, ALLERGENS, ALLERGEN_FREE_LABELS } from '@/app/state/meals/allergens';
import { MealDietaryTagStatus, type MealDietaryTag } from '@/app/state/meals/types';
import { DietType, type EatingStyle } from '@/app/state/userProperties/enums';
import { CONTAINS, FOODS, type FoodName } from './foods';
import {
  CatalogSlot,
  CatalogUnit,
  type CatalogDish,
  type CatalogIngredient,
  type CatalogNutrition,
} from './types';

type DishKind = EatingStyle.vegetarian | EatingStyle.vegan | 'Fish' | 'Meat';

/** The name depends on the dish. */
type DishIngredient = Omit<CatalogIngredient, 'name'> & { foods: (keyof typeof CONTAINS)[] };

type Dish = {
  kind: `${DishKind}`;
  /** All dishes are balanced, and whether one is vegetarian depends on its `kind`. */
  diets: (DietType.lowCarb | DietType.keto | DietType.highProtein | DietType.lowFat)[];
  portion: number;
  base: [kcal: number, protein: number, fat: number, carbs: number];
  minutes: number;
  ingredients: DishIngredient[];
  steps: number;
};

const SLOT_OF_PREFIX: Record<string, CatalogSlot> = {
  bf: CatalogSlot.breakfast,
  mn: CatalogSlot.main,
  sn: CatalogSlot.snack,
};

const tenths = (value: number) => Math.round(value * 10 + 1e-9) / 10;

function nutritionOf(food: FoodName, amount: number): CatalogNutrition {
  const [kcal, protein, fat, carbs] = FOODS[food];
  const part = (per100: number) => (per100 * amount) / 100;
  return {
    kcal: Math.round(part(kcal)),
    protein: tenths(part(protein)),
    fat: tenths(part(fat)),
    carbs: tenths(part(carbs)),
  };
}

const measured = (unit: CatalogUnit) => (amount: number, food: FoodName) => ({
  foods: [food],
  amount,
  unit,
  nutrition: nutritionOf(food, amount),
});

export const g = measured(CatalogUnit.g);
export const ml = measured(CatalogUnit.ml);
export const toTaste = (...foods: DishIngredient['foods']) => ({
  foods,
  isToTaste: true as const,
  nutrition: { kcal: 0, protein: 0, fat: 0, carbs: 0 },
});

const findAllergens = (ingredients: DishIngredient[]) =>
  ALLERGENS.filter(allergen =>
    ingredients.some(({ foods }) => foods.some(food => CONTAINS[food][allergen])),
  );

function dietaryTags(kind: Dish['kind'], allergens: Allergen[]): MealDietaryTag[] {
  const { verified, attention } = MealDietaryTagStatus;
  return [
    { title: kind, status: kind === 'Meat' ? attention : verified },
    ...ALLERGENS.map(allergen =>
      allergens.includes(allergen)
        ? { title: allergen, status: attention }
        : { title: ALLERGEN_FREE_LABELS[allergen], status: verified },
    ),
  ];
}

/** "bf_oatmeal_berries" has its translations under `mealPlanCatalog.bfOatmealBerries`. */
const textsOf = (id: string) =>
  `mealPlanCatalog.${id.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase())}`;

export function dish(id: string, data: Dish): CatalogDish {
  const texts = textsOf(id);
  const [kcal, protein, fat, carbs] = data.base;
  const allergens = findAllergens(data.ingredients);
  const suits = (diet: Dish['diets'][number]) => data.diets.includes(diet);
  return {
    id,
    slot: SLOT_OF_PREFIX[id.slice(0, 2)]!,
    name: `${texts}.name`,
    basePortionGrams: data.portion,
    base: { kcal, protein, fat, carbs },
    prepMinutes: data.minutes,
    diets: {
      [DietType.balanced]: true,
      [DietType.lowCarb]: suits(DietType.lowCarb),
      [DietType.keto]: suits(DietType.keto),
      [DietType.highProtein]: suits(DietType.highProtein),
      [DietType.lowFat]: suits(DietType.lowFat),
      [DietType.vegetarian]: data.kind === 'Vegetarian' || data.kind === 'Vegan',
    },
    allergens,
    dietaryTags: dietaryTags(data.kind, allergens),
    ingredients: data.ingredients.map(
      ({ foods: _, ...ingredient }, index) =>
        ({ name: `${texts}.ingredients.${index}`, ...ingredient }) as CatalogIngredient,
    ),
    steps: Array.from({ length: data.steps }, (_, index) => `${texts}.steps.${index}`),
  };
}
