/*
 * Turns a compact description of a dish into a full catalog entry. Ingredients are written with
 * `g`, `ml` or `toTaste`, which attach the foods and their nutrients. `dish` then derives the
 * allergens from those foods, the dietary tags from the allergens and the kind, and the
 * translation keys from the id. The base nutrients are taken as given instead of being summed up.
 */
import { type Allergen, ALLERGENS, ALLERGEN_FREE_LABELS } from '@/app/state/meals/allergens';
import { MealDietaryTagStatus, type MealDietaryTag } from '@/app/state/meals/types';
import { DietType, type EatingStyle } from '@/app/state/userProperties/enums';
import { FOOD_ALLERGENS, FOODS, type FoodName } from './foods';
import {
  CatalogSlot,
  CatalogUnit,
  type CatalogDish,
  type CatalogIngredient,
  type CatalogNutrition,
} from './types';

type DishKind = EatingStyle.vegetarian | EatingStyle.vegan | 'Fish' | 'Meat';

/** `dish` adds the name, which is a translation key. */
type DishIngredient = Omit<CatalogIngredient, 'name'> & { foods: (keyof typeof FOOD_ALLERGENS)[] };

type DishData = {
  kind: `${DishKind}`;
  /** All dishes are balanced, and whether one is vegetarian depends on its `kind`. */
  diets: (DietType.lowCarb | DietType.keto | DietType.highProtein | DietType.lowFat)[];
  /** Grams. */
  portion: number;
  /**
   * Must match the sum of the ingredients, with protein, fat and carbs rounded to whole grams.
   */
  base: [kcal: number, protein: number, fat: number, carbs: number];
  minutes: number;
  ingredients: DishIngredient[];
  /** Number of recipe steps. */
  steps: number;
};

/**
 * An id has to start with one of these prefixes, since `dish` looks up its first two letters
 * without a check.
 */
const SLOT_OF_PREFIX: Record<string, CatalogSlot> = {
  bf: CatalogSlot.breakfast,
  mn: CatalogSlot.main,
  sn: CatalogSlot.snack,
};

/** The tiny addend compensates for floating-point errors, so that halves are always rounded up. */
const roundToTenths = (value: number) => Math.round(value * 10 + 1e-9) / 10;

/**
 * The values in `FOODS` are per 100 g or ml: 10.5 g of protein per 100 g makes 15.75 g in 150 g,
 * which is stored as 15.8. Rounding happens per ingredient, so a dish's total is a sum of rounded
 * values.
 */
function getNutrition(food: FoodName, amount: number): CatalogNutrition {
  const [kcal, protein, fat, carbs] = FOODS[food];
  const scale = (per100: number) => (per100 * amount) / 100;
  return {
    kcal: Math.round(scale(kcal)),
    protein: roundToTenths(scale(protein)),
    fat: roundToTenths(scale(fat)),
    carbs: roundToTenths(scale(carbs)),
  };
}

const createIngredientFactory = (unit: CatalogUnit) => (amount: number, food: FoodName) => ({
  foods: [food],
  amount,
  unit,
  nutrition: getNutrition(food, amount),
});

export const g = createIngredientFactory(CatalogUnit.g);
export const ml = createIngredientFactory(CatalogUnit.ml);
/** A single ingredient, which can name several foods: "salt, pepper". */
export const toTaste = (...foods: DishIngredient['foods']) => ({
  foods,
  isToTaste: true as const,
  nutrition: { kcal: 0, protein: 0, fat: 0, carbs: 0 },
});

/**
 * Filtering `ALLERGENS` instead of collecting from the foods gives a fixed order without
 * duplicates, however many ingredients share an allergen.
 */
const findAllergens = (ingredients: DishIngredient[]) =>
  ALLERGENS.filter(allergen =>
    ingredients.some(({ foods }) => foods.some(food => FOOD_ALLERGENS[food][allergen])),
  );

/**
 * The kind comes first, followed by one tag per allergen in the order of `ALLERGENS`, either as a
 * warning or as its "free" label. Among the kinds, just meat gets the attention status.
 */
function createDietaryTags(kind: DishData['kind'], allergens: Allergen[]): MealDietaryTag[] {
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
const getTranslationPrefix = (id: string) =>
  `mealPlanCatalog.${id.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase())}`;

/**
 * Ingredients and steps are numbered from 0 in their keys, so `steps: 3` refers to `steps.0` up to
 * `steps.2`. Reordering ingredients therefore means reordering their translations. `foods` is
 * dropped from the result, as it only serves to find the allergens.
 */
export function dish(id: string, data: DishData): CatalogDish {
  const translationPrefix = getTranslationPrefix(id);
  const [kcal, protein, fat, carbs] = data.base;
  const allergens = findAllergens(data.ingredients);
  const isSuitable = (diet: DishData['diets'][number]) => data.diets.includes(diet);
  return {
    id,
    slot: SLOT_OF_PREFIX[id.slice(0, 2)]!,
    name: `${translationPrefix}.name`,
    basePortionGrams: data.portion,
    base: { kcal, protein, fat, carbs },
    prepMinutes: data.minutes,
    diets: {
      [DietType.balanced]: true,
      [DietType.lowCarb]: isSuitable(DietType.lowCarb),
      [DietType.keto]: isSuitable(DietType.keto),
      [DietType.highProtein]: isSuitable(DietType.highProtein),
      [DietType.lowFat]: isSuitable(DietType.lowFat),
      [DietType.vegetarian]: data.kind === 'Vegetarian' || data.kind === 'Vegan',
    },
    allergens,
    dietaryTags: createDietaryTags(data.kind, allergens),
    ingredients: data.ingredients.map(
      ({ foods: _, ...ingredient }, index) =>
        ({ name: `${translationPrefix}.ingredients.${index}`, ...ingredient }) as CatalogIngredient,
    ),
    steps: Array.from({ length: data.steps }, (_, index) => `${translationPrefix}.steps.${index}`),
  };
}
