import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';

/** The day's energy goal: as the diary keeps it for that day, or as it would be set now. */
export const useDayGoal = (day: string) =>
  useAppSelector(
    state =>
      Selectors.MealsDiary.selectById(state, day)?.kcalNorm ??
      Selectors.Global.selectDCIForDate(state, day),
  );
