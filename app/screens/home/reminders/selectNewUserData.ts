import { createSelector } from '@reduxjs/toolkit';
import { type Dayjs } from 'dayjs';
import { shallowEqual } from 'react-redux';
import { toDayKey } from '@/app/state/dates';
import { type MealsDiaryDay } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { type RootState } from '@/app/state/rootReducer';

export type Diary = Record<string, MealsDiaryDay>;

/** Data for the reminders of the first days. Memoized with a shallow comparison. */
export const selectNewUserData = createSelector(
  [
    Selectors.UserProperties.getState,
    (state: RootState): Diary => Selectors.MealsDiary.selectEntities(state),
    Selectors.MealsDiary.selectLastMeals(1),
  ],
  (profile, diary, lastMeals) => ({
    completeOnboardingDate: profile.completeOnboardingDate,
    firstMealTime: profile.firstMealTime,
    hasPressedLogButton: profile.mainScreenLogButtonWasPressed,
    usageTarget: profile.usageTarget,
    targetWeight: profile.targetWeight,
    isMetric: profile.isMetric,
    diary,
    hasMeals: lastMeals.length > 0,
  }),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

export type NewUserData = ReturnType<typeof selectNewUserData>;

export const isLogged = (day: MealsDiaryDay | undefined): boolean =>
  (day?.macrosTotal.kcal ?? 0) > 0;

export const hasLogOn = (diary: Diary, day: Dayjs): boolean => isLogged(diary[toDayKey(day)]);
