/*
 * Fills the diary with random days. It lists the dates backwards from today, drops some of them,
 * builds the meals of each remaining date and stores all days with a single action. The meals pass
 * through `toMealRecord`, so they have the same shape as entered ones.
 */
import { type Dispatch } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { mapMacros } from '@/app/state/formulas/macros';
import { calcDayTotal } from '@/app/state/formulas/MealTotalsUtils';
import { newId } from '@/app/state/newId';
import { randomTimeOn } from '@/app/state/randomTimeOn';
import { RandomUtils } from '@/framework/experiments/RandomUtils';
import { mealsDiary } from './mealsDiary';
import { toMealRecord } from './toMealRecord';
import { MealDisplayMode, MealUnits, type MealRecord, type MealsDiaryDay } from './types';

const SKIPPED_SHARE = 0.3;
const OVEREATEN_SHARE = 0.2;
const NAMES = ['Овсянка', 'Яблоко', 'Курица', 'Салат', 'Рис', 'Шоколад'];

/**
 * The amount equals `amountPerServing`, so each meal is exactly one serving of 300 g, with less
 * than 2 of each nutrient per gram.
 */
const makeMeal = (date: string): MealRecord =>
  toMealRecord(
    {
      name: NAMES[RandomUtils.getInteger(0, NAMES.length - 1)] ?? '',
      datetime: randomTimeOn(date),
      usefulness: 5,
      amount: 300,
      amountPerServing: 300,
      units: MealUnits.g,
      displayMode: MealDisplayMode.amount,
      macrosPerUnit: mapMacros(() => Math.random() * 2),
    },
    newId(),
  );

function makeDay(date: string): MealsDiaryDay {
  const meals = Array.from({ length: RandomUtils.getInteger(1, 8) }, () => makeMeal(date));
  const macrosTotal = calcDayTotal({ meals });
  // Only the day's total is raised, so on about a fifth of the days it exceeds the sum of the
  // meals.
  if (Math.random() < OVEREATEN_SHARE) macrosTotal.kcal += RandomUtils.getInteger(200, 699);
  return { date, macrosTotal, kcalNorm: 2000, meals };
}

/** Adds random days up to today, for developers. */
export function seedTestingData(dispatch: Dispatch, days: number): void {
  // Zero days ago is today, so 7 gives today and the six days before it.
  const dates = Array.from({ length: days }, (_, daysAgo) =>
    toDayKey(dayjs().subtract(daysAgo, 'days')),
  );
  // Keeps about 70% of the dates, which leaves gaps in the diary.
  const loggedDates = dates.filter(() => Math.random() >= SKIPPED_SHARE);
  dispatch(mealsDiary.actions.upsertMany(loggedDates.map(makeDay)));
}
