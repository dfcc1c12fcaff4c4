import dayjs from 'dayjs';
import { type PhysicalActivity, type StepsEntry } from '@/app/state/body/types';
import { FastingModeKey, type FastingRecord } from '@/app/state/fasting/types';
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
const DAY = 86_400_000;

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
function createSeededRandom(seed = 7) {
  let last = seed;
  return (sides: number) => {
    last = (last * 48271) % 2147483647;
    return last % sides;
  };
}

type SeededRandom = ReturnType<typeof createSeededRandom>;

const pickFood = (dice: SeededRandom) => FOODS[dice(FOODS.length)] ?? '';

const perUnit = (dice: SeededRandom): Macros => ({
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
export function createMeal(
  datetime: string,
  dice: SeededRandom = createSeededRandom(),
): EditableMeal {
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

function createDay(date: string, dice: SeededRandom): MealsDiaryDay {
  const meals = MEAL_HOURS.map((hour, index) => {
    const datetime = dayjs(date).hour(hour).minute(dice(60)).format(DATE_TIME_STRING_FORMAT);
    const imgPath = `/meal/${date}-${hour}.jpg`;
    const imgThumbPath = `/meal/${date}-${hour}-thumb.jpg`;
    return toMealRecord(
      { ...createMeal(datetime, dice), imgPath, imgThumbPath },
      `${date}-${index}`,
    );
  });
  return {
    date,
    macrosTotal: sumMacros(meals.map(meal => meal.macrosTotal)),
    kcalNorm: 2000,
    meals,
  };
}

const collect = <Entry extends { date: string }>(
  entries: Entry[],
  selectId: (entry: Entry) => string = ({ date }) => date,
) => ({
  ids: entries.map(selectId),
  entities: Object.fromEntries(entries.map(entry => [selectId(entry), entry])),
});

const at = (date: string, hour: number) => dayjs(date).hour(hour).format(DATE_TIME_STRING_FORMAT);

/** As the phone's health store tells them, from seven in the morning until eleven at night. */
const createSteps = (date: string, dice: SeededRandom): StepsEntry[] =>
  Array.from({ length: 16 }, (_, index) => {
    const hour = 22 - index;
    const count = 100 + dice(900);
    const startsAt = dayjs(date).hour(hour).valueOf();
    return { date: at(date, hour), count, caloriesBurned: Math.round(count * 0.05), startsAt };
  });

const createWorkout = (date: string, dice: SeededRandom): PhysicalActivity => ({
  id: `${at(date, 18)} / 56`,
  date: at(date, 18),
  key: 56,
  title: 'Running',
  durationInMinutes: 20 + dice(60),
  caloriesBurned: 100 + dice(500),
  startsAt: dayjs(date).hour(18).valueOf(),
  fromHealthApp: true,
});

function createFast(date: string, dice: SeededRandom): FastingRecord & { date: string } {
  const fastingStartDate = dayjs(date).hour(20).valueOf() - DAY;
  const fastingDuration = (14 + dice(5)) * (DAY / 24);
  return {
    id: `${date} fast`,
    date,
    modeKey: FastingModeKey.sixteenEight,
    fastingStartDate,
    fastingEndDate: fastingStartDate + fastingDuration,
    fastingDuration,
  };
}

/**
 * The slices of somebody who logged five meals a day, drank, fasted, weighed, walked and exercised, up
 * to the day before.
 */
export function createDiaryHistory(days = DAYS, today?: string) {
  const dice = createSeededRandom();
  const dates = Array.from({ length: days }, (_, index) =>
    dayjs(today)
      .subtract(days - index, 'days')
      .format(DATE_STRING_FORMAT),
  );
  const newestFirst = dates.toReversed();
  return {
    root: 'app',
    steps: collect(newestFirst.flatMap(date => createSteps(date, dice))),
    physicalActivities: collect(
      newestFirst.map(date => createWorkout(date, dice)),
      ({ id }) => id,
    ),
    fastingHistory: collect(
      newestFirst.map(date => createFast(date, dice)),
      ({ id }) => id,
    ),
    weights: collect(newestFirst.map(date => ({ date, value: 70 + dice(100) / 10 }))),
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
