import {
  createEntityAdapter,
  createSlice,
  original,
  type Draft,
  type EntityState,
  type PayloadAction,
} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { oldestFirst } from '@/app/state/byDate';
import { toDayKey } from '@/app/state/dates';
import { sanitizeMacros } from '@/app/state/formulas/macros';
import { calcDayTotal } from '@/app/state/formulas/MealTotalsUtils';
import { newId } from '@/app/state/newId';
import { byTime } from './byTime';
import { sanitizeDay } from './sanitizeDay';
import { toMealRecord } from './toMealRecord';
import { type EditableMeal, type MealRecord, type MealsDiaryDay } from './types';

export type MealsDiaryState = EntityState<MealsDiaryDay, string>;

export const mealsDiaryAdapter = createEntityAdapter<MealsDiaryDay, string>({
  selectId: day => day.date,
  sortComparer: oldestFirst,
});

// Returns a plain object instead of a draft, since days are replaced as a whole.
function findDay(diary: Draft<MealsDiaryState>, date: string): MealsDiaryDay | undefined {
  const day = original(diary)?.entities[date];
  return day && sanitizeDay(day);
}

function setDay(diary: Draft<MealsDiaryState>, day: MealsDiaryDay) {
  if (!(day.date in diary.entities)) {
    // New days are usually the latest. The adapter would sort years of days instead.
    const previousIndex = diary.ids.findLastIndex(date => date < day.date);
    diary.ids.splice(previousIndex + 1, 0, day.date);
  }
  diary.entities[day.date] = day;
}

/** `burnedKcal` is the part of the goal that comes from burned calories. The middleware sets it. */
export interface DayGoal {
  kcalNorm: number;
  burnedKcal?: number;
}

const emptyDay = (date: string, { kcalNorm, burnedKcal }: DayGoal): MealsDiaryDay => ({
  date,
  macrosTotal: sanitizeMacros(undefined),
  ...(Number.isFinite(kcalNorm) && { kcalNorm, burnedKcal }),
  meals: [],
});

export const recalculateDiaryDay = (day: MealsDiaryDay): MealsDiaryDay => ({
  ...day,
  macrosTotal: calcDayTotal(day),
});

const withMeals = (day: MealsDiaryDay, meals: MealRecord[]) =>
  recalculateDiaryDay({ ...day, meals });

const withMeal = (day: MealsDiaryDay, meal: MealRecord) =>
  withMeals(day, [...day.meals, meal].sort(byTime));

const withoutMeal = (day: MealsDiaryDay, mealId: string) =>
  withMeals(
    day,
    day.meals.filter(meal => meal.id !== mealId),
  );

export const mealsDiary = createSlice({
  name: 'mealsDiary',
  initialState: mealsDiaryAdapter.getInitialState(),
  reducers: {
    /** Stores the meal under a new ID. The goal is only used if the day doesn't exist yet. */
    addMeal: {
      prepare: (payload: { date: string; editableMeal: EditableMeal } & DayGoal) => ({
        payload: { ...payload, mealId: newId() },
      }),
      reducer(
        diary,
        {
          payload: { date, editableMeal, mealId, ...goal },
        }: PayloadAction<{ date: string; editableMeal: EditableMeal; mealId: string } & DayGoal>,
      ) {
        const day = findDay(diary, date) ?? emptyDay(date, goal);
        setDay(diary, withMeal(day, toMealRecord(editableMeal, mealId)));
      },
    },
    removeMeal(
      diary,
      { payload: { date, mealId } }: PayloadAction<{ date: string; mealId: string }>,
    ) {
      const day = findDay(diary, date);
      if (day?.meals.some(meal => meal.id === mealId)) setDay(diary, withoutMeal(day, mealId));
    },
    /** Moves the meal if its new time is on another day. */
    updateMeal(
      diary,
      {
        payload: { mealWasInDate, mealId, editableMeal, ...goal },
      }: PayloadAction<
        { mealWasInDate: string; mealId: string; editableMeal: EditableMeal } & DayGoal
      >,
    ) {
      const meal = toMealRecord(editableMeal, mealId);
      const oldDay = findDay(diary, mealWasInDate);
      const oldMeal = oldDay?.meals.find(({ id }) => id === mealId);
      // `migration2` set missing times to midnight UTC, which can be the previous day locally.
      const staysInDay = oldMeal?.datetime === meal.datetime || !dayjs(meal.datetime).isValid();
      const date = staysInDay ? mealWasInDate : toDayKey(meal.datetime);

      const remainingDay = oldDay && withoutMeal(oldDay, mealId);
      if (remainingDay && oldMeal) setDay(diary, remainingDay);
      const newDay = date === mealWasInDate ? remainingDay : findDay(diary, date);
      setDay(diary, withMeal(newDay ?? emptyDay(date, goal), meal));
    },
    updateKcalNorm(
      diary,
      { payload: { date, ...goal } }: PayloadAction<{ date: string } & DayGoal>,
    ) {
      if (!Number.isFinite(goal.kcalNorm)) return;
      setDay(diary, { ...(findDay(diary, date) ?? emptyDay(date, goal)), ...goal });
    },
    upsertMany: mealsDiaryAdapter.upsertMany,
    removeAll: mealsDiaryAdapter.removeAll,
  },
});
