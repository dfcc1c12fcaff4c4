/*
 * Builds a large store of invented weights, water and meals that is identical for the same number
 * of days and the same last date. createFiveYears makes one dice and hands it on through createDay
 * and createMeal, so all random values come from a single sequence: adding, removing or reordering
 * a roll changes what is rolled after it. Each slice has ids and entities keyed by date.
 */
import dayjs from 'dayjs';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import {
  DATE_STRING_FORMAT,
  DATE_TIME_STRING_FORMAT,
  MealDietaryTagStatus,
  MealDisplayMode,
  MealUnits,
  type EditableMeal,
  type Macros,
  type MealsDiaryDay,
} from '@/app/state/meals/types';
import { sumMacros } from '@/app/state/formulas/macros';

const DAYS = 1825;

const FOODS = [
  'Oatmeal with blueberries',
  'Grilled chicken breast',
  'Whole-grain bread with butter',
  'Greek yogurt with honey',
  'Tomato and cucumber salad',
  'Baked salmon with lemon',
  'Jasmine rice',
  'Crème fraîche',
  'Steamed broccoli',
  'Roasted almonds',
  'Scrambled eggs with chives',
];
const MEAL_HOURS = [8, 11, 13, 16, 20];

/** The same numbers in every run. */
function createDice(seed = 7) {
  let last = seed;
  return (sides: number) => {
    // The product stays below 2^53 and is therefore exact. From seed 7 the first value is 337897,
    // for which dice(60) returns 37. A seed of 0 would give 0 forever.
    last = (last * 48271) % 2147483647;
    return last % sides;
  };
}

type Dice = ReturnType<typeof createDice>;

/**
 * The index runs from 0 to 10, so the fallback is there for the type only.
 */
const pickFood = (dice: Dice) => FOODS[dice(FOODS.length)] ?? '';

const perUnit = (dice: Dice): Macros => ({
  kcal: dice(400000) / 100000,
  protein: dice(30000) / 100000,
  carbs: dice(60000) / 100000,
  fats: dice(30000) / 100000,
  fiber: dice(10000) / 100000,
  sugar: dice(20000) / 100000,
  water: dice(90000) / 100000,
  sodium: dice(1000) / 100000,
});

/** A meal of six ingredients as recognition answers it. */
export function createMeal(datetime: string, dice: Dice = createDice()): EditableMeal {
  // Without a dice argument, each call starts a new sequence and so returns the same numbers.
  return {
    name: `${pickFood(dice)}, ${pickFood(dice)}`,
    datetime,
    usefulness: 1 + dice(10),
    units: MealUnits.g,
    amount: 150 + dice(300),
    amountPerServing: 300,
    displayMode: MealDisplayMode.amount,
    macrosPerUnit: perUnit(dice),
    dietaryTags: ['Vegetarian', 'Gluten', 'Lactose', 'Nuts'].map(title => ({
      title,
      status: dice(2) ? MealDietaryTagStatus.verified : MealDietaryTagStatus.attention,
    })),
    ingredients: Array.from({ length: 6 }, () => ({
      name: pickFood(dice),
      amount: 20 + dice(100),
      units: MealUnits.g,
      macrosPerUnit: perUnit(dice),
    })),
  };
}

function createDay(date: string, dice: Dice): MealsDiaryDay {
  const meals = MEAL_HOURS.map((hour, at) => {
    const datetime = dayjs(date).hour(hour).minute(dice(60)).format(DATE_TIME_STRING_FORMAT);
    const imgPath = `/meal/${date}-${hour}.jpg`;
    const imgThumbPath = `/meal/${date}-${hour}-thumb.jpg`;
    return toMealRecord({ ...createMeal(datetime, dice), imgPath, imgThumbPath }, `${date}-${at}`);
  });
  return {
    date,
    macrosTotal: sumMacros(meals.map(meal => meal.macrosTotal)),
    kcalNorm: 2000,
    meals,
  };
}

const collect = <Entry extends { date: string }>(entries: Entry[]) => ({
  ids: entries.map(({ date }) => date),
  entities: Object.fromEntries(entries.map(entry => [entry.date, entry])),
});

/** The slices of somebody who logged five meals a day, up to the day before. */
export function createFiveYears(days = DAYS, today?: string) {
  const dice = createDice();
  // Runs from the oldest day to the day before today: 3 days and 2026-03-18 give 15, 16 and 17
  // March.
  const dates = Array.from({ length: days }, (_, at) =>
    dayjs(today)
      .subtract(days - at, 'days')
      .format(DATE_STRING_FORMAT),
  );
  // Weights are rolled from the oldest date on and only then reversed, so they are stored newest
  // first, while water and meals stay oldest first.
  return {
    root: 'app',
    weights: collect(dates.map(date => ({ date, value: 70 + dice(100) / 10 })).reverse()),
    water: collect(
      dates.map(date => ({
        date,
        volumeGoal: 2500,
        totalVolume: 2000,
        items: [8, 12, 16, 20].map(hour => ({
          id: `${date}-${hour}`,
          volume: 500,
          datetime: `${date} ${String(hour).padStart(2, '0')}:00:00`,
        })),
      })),
    ),
    mealsDiary: collect(dates.map(date => createDay(date, dice))),
  };
}
