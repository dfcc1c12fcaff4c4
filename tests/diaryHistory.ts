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

const FIVE_YEARS_IN_DAYS = 1825;
const DAY_MS = 86_400_000;
const RECENT_DAYS = 35;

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
/** Health Connect's number for the activity type. */
const RUNNING = 56;
const MEAL_HOURS = [8, 11, 13, 16, 20];

function createSeededRandom(seed = 7) {
  let last = seed;
  return (max: number) => {
    last = (last * 48271) % 2147483647;
    return last % max;
  };
}

type SeededRandom = ReturnType<typeof createSeededRandom>;

const pickFood = (random: SeededRandom) => FOODS[random(FOODS.length)] ?? '';

const createMacrosPerUnit = (random: SeededRandom): Macros => ({
  kcal: random(400000) / 100000,
  protein: random(30000) / 100000,
  carbs: random(60000) / 100000,
  fats: random(30000) / 100000,
  fiber: random(10000) / 100000,
  sugar: random(20000) / 100000,
  water: random(90000) / 100000,
  sodium: random(1000) / 100000,
});

/** A meal with six ingredients, as returned by the recognition service. */
export function createMeal(
  datetime: string,
  random: SeededRandom = createSeededRandom(),
): EditableMeal {
  return {
    name: `${pickFood(random)}, ${pickFood(random)}`,
    datetime,
    usefulness: 1 + random(10),
    units: MealUnits.g,
    amount: 150 + random(300),
    amountPerServing: 300,
    displayMode: MealDisplayMode.amount,
    macrosPerUnit: createMacrosPerUnit(random),
    dietaryTags: ['Vegetarian', 'Gluten', 'Lactose', 'Nuts'].map(title => ({
      title,
      status: random(2) ? MealDietaryTagStatus.verified : MealDietaryTagStatus.attention,
    })),
    ingredients: Array.from({ length: 6 }, () => ({
      name: pickFood(random),
      amount: 20 + random(100),
      units: MealUnits.g,
      macrosPerUnit: createMacrosPerUnit(random),
    })),
  };
}

function createDay(date: string, random: SeededRandom): MealsDiaryDay {
  const meals = MEAL_HOURS.map((hour, index) => {
    const datetime = dayjs(date).hour(hour).minute(random(60)).format(DATE_TIME_STRING_FORMAT);
    const imgPath = `/meal/${date}-${hour}.jpg`;
    const imgThumbPath = `/meal/${date}-${hour}-thumb.jpg`;
    return toMealRecord(
      { ...createMeal(datetime, random), imgPath, imgThumbPath },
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

const toEntityState = <Entry extends { date: string }>(
  entries: Entry[],
  selectId: (entry: Entry) => string = ({ date }) => date,
) => ({
  ids: entries.map(selectId),
  entities: Object.fromEntries(entries.map(entry => [selectId(entry), entry])),
});

const formatHour = (date: string, hour: number) =>
  dayjs(date).hour(hour).format(DATE_TIME_STRING_FORMAT);

/** Hourly steps from 7 a.m. to 11 p.m., as in the phone's health data. */
const createHourlySteps = (date: string, random: SeededRandom): StepsEntry[] =>
  Array.from({ length: 16 }, (_, index) => {
    const hour = 22 - index;
    const count = 100 + random(900);
    const startsAt = dayjs(date).hour(hour).valueOf();
    return {
      date: formatHour(date, hour),
      count,
      caloriesBurned: Math.round(count * 0.05),
      startsAt,
    };
  });

/** Health imports only keep the hours of recent days. */
function createSteps(date: string, daysAgo: number, random: SeededRandom): StepsEntry[] {
  const hours = createHourlySteps(date, random);
  if (daysAgo <= RECENT_DAYS) return hours;
  const sum = (field: 'count' | 'caloriesBurned') =>
    hours.reduce((total, hour) => total + hour[field], 0);
  return [
    { date: formatHour(date, 0), count: sum('count'), caloriesBurned: sum('caloriesBurned') },
  ];
}

const createWorkout = (date: string, random: SeededRandom): PhysicalActivity => ({
  id: `${formatHour(date, 18)} / ${RUNNING}`,
  date: formatHour(date, 18),
  key: RUNNING,
  title: 'Running',
  durationInMinutes: 20 + random(60),
  caloriesBurned: 100 + random(500),
  startsAt: dayjs(date).hour(18).valueOf(),
  fromHealthApp: true,
});

function createFast(date: string, random: SeededRandom): FastingRecord & { date: string } {
  const fastingStartDate = dayjs(date).hour(20).valueOf() - DAY_MS;
  const fastingDuration = (14 + random(5)) * (DAY_MS / 24);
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
 * State of a user who logged five meals a day, water, fasts, weight, steps and workouts until
 * yesterday.
 */
export function createDiaryHistory(days = FIVE_YEARS_IN_DAYS, today?: string) {
  const random = createSeededRandom();
  const dates = Array.from({ length: days }, (_, index) =>
    dayjs(today)
      .subtract(days - index, 'days')
      .format(DATE_STRING_FORMAT),
  );
  const newestFirst = dates.toReversed();
  return {
    root: 'app',
    steps: toEntityState(newestFirst.flatMap((date, index) => createSteps(date, index, random))),
    physicalActivities: toEntityState(
      newestFirst.map(date => createWorkout(date, random)),
      ({ id }) => id,
    ),
    fastingHistory: toEntityState(
      newestFirst.map(date => createFast(date, random)),
      ({ id }) => id,
    ),
    weights: toEntityState(newestFirst.map(date => ({ date, value: 70 + random(100) / 10 }))),
    water: toEntityState(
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
    mealsDiary: toEntityState(dates.map(date => createDay(date, random))),
  };
}
