import dayjs from 'dayjs';
import { type ImageSourcePropType } from 'react-native';
import { type TextKey } from '@/app/locales/buildTranslations';
import { round, roundMacros } from '@/app/state/formulas/MathUtils';
import { toMealUnits } from '@/app/state/formulas/MealAmountUtils';
import { getDietShares, getCheatMealAdjustment } from '@/app/state/formulas/nutritionFormulas';
import {
  DATE_STRING_FORMAT,
  DATE_TIME_STRING_FORMAT,
  MealDisplayMode,
  MealUnits,
  type EditableMeal,
  type Macros,
  type MealDietaryTag,
} from '@/app/state/meals/types';
import { DietType, EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';
import { toCalorieGoalInput } from '@/app/state/userProperties/toCalorieGoalInput';
import { type UserProperties } from '@/app/state/userProperties/types';
import { MealPlanCatalog } from './catalog/MealPlanCatalog';
import {
  CatalogSlot,
  type CatalogDish,
  type CatalogNutrition,
  type CatalogUnit,
} from './catalog/types';
import { getDishImage, getDishImagePath } from './dishImages';
import { PLAN_DAYS_COUNT, PLAN_ENDING_HOUR, PLAN_ENDING_MINUTE } from './MealPlanConstants';
import { MealSlot, type MealPlanDay, type MealPlanEntry } from './types';

export type PlanPreferences = {
  calorieNorm: number;
  dietType: DietType;
  eatingStyle: EatingStyle;
  foodAllergies: FoodAllergy[];
};

export type ResolvedPlanIngredient = CatalogNutrition & {
  nameKey: TextKey;
  amount?: number;
  unit?: CatalogUnit;
  isToTaste: boolean;
};

export type ResolvedPlanMeal = CatalogNutrition & {
  slot: MealSlot;
  dishId: string;
  nameKey: TextKey;
  portionGrams: number;
  prepMinutes: number;
  image?: ImageSourcePropType;
  dietaryTags: MealDietaryTag[];
  ingredients: ResolvedPlanIngredient[];
  stepKeys: TextKey[];
};

export type ResolvedPlanDay = { date: string; kcal: number; meals: ResolvedPlanMeal[] };

const MIN_MULTIPLIER = 0.6;
const MAX_MULTIPLIER = 1.6;

/** How far a dish may miss the slot's calories, or those of the nearest dish if none fits. */
const MAX_MISSED_SHARE = 0.3;

/** Dishes that a varied week needs. If fewer match, diet and calories are relaxed. */
const NEEDED_DISHES: Record<CatalogSlot, number> = {
  [CatalogSlot.breakfast]: 2,
  [CatalogSlot.main]: 4,
  [CatalogSlot.snack]: 2,
};

/** A plan that starts later was generated while the device's clock was wrong. */
const MAX_DAYS_AHEAD = 2;

const PLAN_SLOTS = Object.values(MealSlot);

const SLOT_CALORIE_SHARES: Record<MealSlot, number> = {
  [MealSlot.breakfast]: 0.25,
  [MealSlot.lunch]: 0.3,
  [MealSlot.dinner]: 0.3,
  [MealSlot.snack]: 0.15,
};

const CATALOG_SLOTS: Record<MealSlot, CatalogSlot> = {
  [MealSlot.breakfast]: CatalogSlot.breakfast,
  [MealSlot.lunch]: CatalogSlot.main,
  [MealSlot.dinner]: CatalogSlot.main,
  [MealSlot.snack]: CatalogSlot.snack,
};

/** Dietary tags that are allowed; undefined for all. */
const EATING_STYLE_TAGS: Record<EatingStyle, string[] | undefined> = {
  [EatingStyle.everything]: undefined,
  [EatingStyle.pescatarian]: [EatingStyle.vegan, EatingStyle.vegetarian, 'Fish'],
  [EatingStyle.vegetarian]: [EatingStyle.vegan, EatingStyle.vegetarian],
  [EatingStyle.vegan]: [EatingStyle.vegan],
};

const dishesById = new Map(MealPlanCatalog.map(dish => [dish.id, dish]));

const pickRandom = <T>(list: T[]) => list[Math.floor(Math.random() * list.length)];

/** Eating style, allergies and a vegetarian diet are never relaxed. */
function isAllowed(
  dish: CatalogDish,
  { dietType, eatingStyle, foodAllergies }: PlanPreferences,
): boolean {
  const tags = EATING_STYLE_TAGS[eatingStyle];
  return (
    (!tags || dish.dietaryTags.some(tag => tags.includes(tag.title))) &&
    (dietType !== DietType.vegetarian || dish.diets[dietType]) &&
    !dish.allergens.some(allergen => foodAllergies.includes(allergen))
  );
}

/** Difference between the dish's shares of macronutrients and those of the diet. */
function getDietDistance(dietType: DietType, { base: { protein, fat, carbs } }: CatalogDish) {
  const shares = getDietShares(dietType);
  // Kilocalories of each macronutrient.
  const [p, f, c] = [protein * 4, fat * 9, carbs * 4];
  const getDifference = (energy: number, share: number) => Math.abs(energy / (p + f + c) - share);
  return getDifference(p, shares.p) + getDifference(f, shares.f) + getDifference(c, shares.c);
}

/** If too few dishes match the diet, the closest others are added. */
function getDishPool(slot: MealSlot, preferences: PlanPreferences) {
  const { dietType } = preferences;
  const catalogSlot = CATALOG_SLOTS[slot];
  const allowed = MealPlanCatalog.filter(
    dish => dish.slot === catalogSlot && isAllowed(dish, preferences),
  );
  const diet = dietType === DietType.custom ? DietType.balanced : dietType;
  const suitable = allowed.filter(dish => dish.diets[diet]);
  const others = allowed
    .filter(dish => !dish.diets[diet])
    .sort((a, b) => getDietDistance(diet, a) - getDietDistance(diet, b));
  return [
    ...suitable,
    ...others.slice(0, Math.max(NEEDED_DISHES[catalogSlot] - suitable.length, 0)),
  ];
}

/** The factor that scales the dish to the slot's share of the daily calories. */
const getCalorieRatio = (dish: CatalogDish, slot: MealSlot, calorieNorm: number) =>
  (calorieNorm * SLOT_CALORIE_SHARES[slot]) / dish.base.kcal;

const clampMultiplier = (ratio: number) =>
  Math.min(Math.max(ratio, MIN_MULTIPLIER), MAX_MULTIPLIER);

/**
 * Returns the dishes that reach the slot's calories. If they are too few for a varied week, adds
 * the closest others.
 */
function getCandidates(slot: MealSlot, preferences: PlanPreferences) {
  const pool = getDishPool(slot, preferences);
  const getMissedShare = (dish: CatalogDish) => {
    const ratio = getCalorieRatio(dish, slot, preferences.calorieNorm);
    return Math.abs(1 - clampMultiplier(ratio) / ratio);
  };
  const fitting = pool.filter(dish => getMissedShare(dish) === 0);
  if (fitting.length >= PLAN_DAYS_COUNT) return fitting;
  const byDistance = [...pool].sort((a, b) => getMissedShare(a) - getMissedShare(b));
  const [nearest] = byDistance;
  if (!nearest) return [];

  const getReachedCalories = (dish: CatalogDish) =>
    dish.base.kcal * clampMultiplier(getCalorieRatio(dish, slot, preferences.calorieNorm));
  const isClose = (dish: CatalogDish, position: number) =>
    position < NEEDED_DISHES[dish.slot] ||
    (fitting.length
      ? getMissedShare(dish) <= MAX_MISSED_SHARE
      : getReachedCalories(dish) >= (1 - MAX_MISSED_SHARE) * getReachedCalories(nearest));
  return byDistance.filter(isClose).slice(0, PLAN_DAYS_COUNT);
}

function createEntry(slot: MealSlot, dish: CatalogDish, calorieNorm: number): MealPlanEntry {
  const multiplier = round(clampMultiplier(getCalorieRatio(dish, slot, calorieNorm)), 2);
  return { slot, dishId: dish.id, multiplier };
}

interface NewPlan extends PlanPreferences {
  startDate: string;
  /** Days whose dishes the first day should avoid, the most important last. */
  previousDays?: readonly (MealPlanDay | undefined)[];
}

function generate({ startDate, previousDays = [], ...preferences }: NewPlan): MealPlanDay[] {
  const candidates = new Map(PLAN_SLOTS.map(slot => [slot, getCandidates(slot, preferences)]));
  /** Index of the day on which the dish was last planned. Negative for `previousDays`. */
  const lastDayOf = new Map<CatalogDish, number>();
  const lastDishOf = new Map<MealSlot, CatalogDish>();
  previousDays.forEach((planned, index) => {
    for (const { slot, dishId } of planned?.entries ?? []) {
      const dish = dishesById.get(dishId);
      if (!dish) continue;
      lastDayOf.set(dish, index - previousDays.length);
      lastDishOf.set(slot, dish);
    }
  });

  return Array.from({ length: PLAN_DAYS_COUNT }, (_, day) => {
    const usedToday = new Set<CatalogDish>();
    const entries: MealPlanEntry[] = [];
    for (const [slot, dishes] of candidates) {
      const unused = dishes.filter(dish => !usedToday.has(dish));
      const notRepeated = unused.filter(dish => dish !== lastDishOf.get(slot));
      const choices = [notRepeated, unused, dishes].find(list => list.length) ?? [];
      const getLastDay = (dish: CatalogDish) => lastDayOf.get(dish) ?? -Infinity;
      const longestAgo = Math.min(...choices.map(getLastDay));
      const chosen = pickRandom(choices.filter(dish => getLastDay(dish) === longestAgo));
      if (!chosen) continue;

      usedToday.add(chosen);
      lastDayOf.set(chosen, day);
      lastDishOf.set(slot, chosen);
      entries.push(createEntry(slot, chosen, preferences.calorieNorm));
    }
    return { date: dayjs(startDate).add(day, 'day').format(DATE_STRING_FORMAT), entries };
  });
}

/** Returns the start of the next plan, or undefined while the current one is still valid. */
function getGenerationStartDate({
  planDays,
  startDate,
  isAccepted,
  today,
}: {
  planDays: MealPlanDay[];
  startDate?: string;
  isAccepted: boolean;
  today: string;
}): string | undefined {
  const lastDate = planDays.at(-1)?.date;
  const latestStart = dayjs(today).add(MAX_DAYS_AHEAD, 'day').format(DATE_STRING_FORMAT);
  if (!lastDate || lastDate < today || (startDate && startDate > latestStart)) return today;

  const now = dayjs();
  const ending = dayjs(lastDate).hour(PLAN_ENDING_HOUR).minute(PLAN_ENDING_MINUTE);
  if (now.isSame(lastDate, 'day') && !now.isBefore(ending)) {
    return dayjs(today).add(1, 'day').format(DATE_STRING_FORMAT);
  }
  return !isAccepted && startDate && startDate < today ? today : undefined;
}

function getAlternativeDishes(
  { entries }: MealPlanDay,
  slot: MealSlot,
  preferences: PlanPreferences,
) {
  const plannedDishIds = new Set(entries.map(entry => entry.dishId));
  return getCandidates(slot, preferences).filter(dish => !plannedDishIds.has(dish.id));
}

const canSwap = (...options: Parameters<typeof getAlternativeDishes>) =>
  getAlternativeDishes(...options).length > 0;

function swapEntry(day: MealPlanDay, slot: MealSlot, preferences: PlanPreferences) {
  const dish = pickRandom(getAlternativeDishes(day, slot, preferences));
  if (!dish || !day.entries.some(entry => entry.slot === slot)) return day.entries;
  return day.entries.map(entry =>
    entry.slot === slot ? createEntry(slot, dish, preferences.calorieNorm) : entry,
  );
}

interface StoredPlan {
  days: readonly MealPlanDay[];
  loggedSlots: Record<string, MealSlot[]>;
}

/** Replaces dishes that the preferences no longer allow from today on. Returns changed days. */
function replaceDisallowedDishes(
  { days, loggedSlots }: StoredPlan,
  preferences: PlanPreferences,
  today: string,
): MealPlanDay[] {
  const isDisallowed = (dishId: string) => {
    const dish = dishesById.get(dishId);
    return !!dish && !isAllowed(dish, preferences);
  };

  return days
    .filter(({ date }) => date >= today)
    .flatMap(day => {
      let { entries } = day;
      for (const { slot, dishId } of day.entries) {
        if (loggedSlots[day.date]?.includes(slot) || !isDisallowed(dishId)) continue;
        const others = getAlternativeDishes({ ...day, entries }, slot, preferences);
        // If no other dish is left, one can be planned twice on a day.
        const dish = pickRandom(others.length ? others : getCandidates(slot, preferences));
        entries = entries.flatMap(entry => {
          if (entry.slot !== slot) return entry;
          return dish ? createEntry(slot, dish, preferences.calorieNorm) : [];
        });
      }
      return entries === day.entries ? [] : { ...day, entries };
    });
}

type PlanProfile = Partial<UserProperties> & Pick<UserProperties, 'calorieNorm'>;

function readPreferences(profile: PlanProfile): PlanPreferences {
  const { calorieNorm, dietType, eatingStyle, foodAllergies } = profile;
  return {
    // Reserves calories for cheat meal days, as the daily goals do.
    calorieNorm:
      calorieNorm - getCheatMealAdjustment(toCalorieGoalInput(profile), calorieNorm).reduction,
    dietType: dietType ?? DietType.balanced,
    eatingStyle: eatingStyle ?? EatingStyle.everything,
    foodAllergies: (foodAllergies ?? []).filter(allergy => allergy !== FoodAllergy.none),
  };
}

const scaleNutrition = ({ kcal, protein, fat, carbs }: CatalogNutrition, multiplier: number) => ({
  kcal: Math.round(kcal * multiplier),
  protein: roundMacros(protein * multiplier),
  fat: roundMacros(fat * multiplier),
  carbs: roundMacros(carbs * multiplier),
});

function resolveMeal({ slot, dishId, multiplier }: MealPlanEntry): ResolvedPlanMeal | undefined {
  const dish = dishesById.get(dishId);
  if (!dish) return undefined;
  return {
    slot,
    dishId,
    nameKey: dish.name as TextKey,
    ...scaleNutrition(dish.base, multiplier),
    portionGrams: Math.round(dish.basePortionGrams * multiplier),
    prepMinutes: dish.prepMinutes,
    image: getDishImage(dishId),
    dietaryTags: dish.dietaryTags,
    ingredients: dish.ingredients.map(({ name, amount, unit, isToTaste, nutrition }) => ({
      nameKey: name as TextKey,
      amount: amount === undefined ? undefined : amount * multiplier,
      unit,
      isToTaste: Boolean(isToTaste),
      ...scaleNutrition(nutrition, multiplier),
    })),
    stepKeys: dish.steps as TextKey[],
  };
}

function resolveDay({ date, entries }: MealPlanDay): ResolvedPlanDay {
  const meals = entries.map(resolveMeal).filter(meal => meal !== undefined);
  return { date, kcal: meals.reduce((sum, meal) => sum + meal.kcal, 0), meals };
}

function toMacrosPerUnit({ kcal, protein, fat, carbs }: CatalogNutrition, amount: number): Macros {
  const per = (value: number) => (amount > 0 ? value / amount : 0);
  return {
    kcal: per(kcal),
    protein: per(protein),
    fats: per(fat),
    carbs: per(carbs),
    fiber: 0,
    sugar: 0,
    water: 0,
    sodium: 0,
  };
}

function toEditableMeal(
  meal: ResolvedPlanMeal,
  translate: (textKey: string) => string,
  date: string,
): EditableMeal {
  const now = dayjs();
  return {
    name: translate(meal.nameKey),
    datetime: dayjs(date)
      .hour(now.hour())
      .minute(now.minute())
      .second(now.second())
      .format(DATE_TIME_STRING_FORMAT),
    imgPath: getDishImagePath(meal.dishId),
    units: MealUnits.g,
    amount: meal.portionGrams,
    amountPerServing: meal.portionGrams,
    displayMode: MealDisplayMode.amount,
    dietaryTags: meal.dietaryTags,
    ingredients: meal.ingredients.map(ingredient => {
      // Ingredients to taste have no amount, but those of meals need one.
      const amount = ingredient.amount ?? 1;
      return {
        name: translate(ingredient.nameKey),
        amount,
        units: toMealUnits(ingredient.unit) ?? MealUnits.g,
        macrosPerUnit: toMacrosPerUnit(ingredient, amount),
      };
    }),
    macrosPerUnit: toMacrosPerUnit(meal, meal.portionGrams),
  };
}

/** Generates meal plans, and looks up the dishes of stored ones. Doesn't change the store. */
export const MealPlanGenerator = {
  generate,
  getGenerationStartDate,
  canSwap,
  swapEntry,
  replaceDisallowedDishes,
  readPreferences,
  resolveDay,
  resolveMeal,
  toEditableMeal,
};
