import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

/** Calorie goal that the diary stored for the day, or else the current one. */
export const useDayGoal = (day: string) =>
  useAppSelector(
    state =>
      Selectors.MealsDiary.selectById(state, day)?.kcalNorm ??
      Selectors.Global.selectDCIForDate(state, day),
  );
