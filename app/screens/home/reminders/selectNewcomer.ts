import { createSelector } from '@reduxjs/toolkit';
import { type Dayjs } from 'dayjs';
import { toDayKey } from '@/app/state/dates';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';
import { type UserProperties } from '@/app/state/userProperties/types';

export type Diary = Record<string, MealsDiaryDay>;

const property =
  <Name extends keyof UserProperties>(name: Name) =>
  (state: RootState) =>
    Selectors.UserProperties.getState(state)[name];

const selectLastMeal = Selectors.MealsDiary.selectLastMeals(1);

/** What the reminders of the first days depend on; the same record until some of it changes. */
export const selectNewcomer = createSelector(
  [
    property('completeOnboardingDate'),
    property('firstMealTime'),
    property('mainScreenLogButtonWasPressed'),
    property('usageTarget'),
    property('targetWeight'),
    property('isMetric'),
    (state: RootState): Diary => Selectors.MealsDiary.selectEntities(state),
    (state: RootState) => selectLastMeal(state).length > 0,
  ],
  (
    completeOnboardingDate,
    firstMealTime,
    hasPressedLogButton,
    usageTarget,
    targetWeight,
    isMetric,
    diary,
    hasMeals,
  ) => ({
    completeOnboardingDate,
    firstMealTime,
    hasPressedLogButton,
    usageTarget,
    targetWeight,
    isMetric,
    diary,
    hasMeals,
  }),
);

export type Newcomer = ReturnType<typeof selectNewcomer>;

export const isLogged = (day: MealsDiaryDay | undefined): boolean =>
  (day?.macrosTotal.kcal ?? 0) > 0;

export const hasLogOn = (diary: Diary, day: Dayjs): boolean => isLogged(diary[toDayKey(day)]);
