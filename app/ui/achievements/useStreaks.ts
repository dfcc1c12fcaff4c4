import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTodayDate } from '../dates/useTodayDate';

export const getStreakTitleKey = (days: number) =>
  days === 1 ? 'streak.titleForOneDay' : 'streak.title';

/** Streaks up to today. Dates next to them should use the returned `today`, to update together. */
export function useStreaks() {
  const today = useTodayDate();
  const streaks = useAppSelector(state => Selectors.MealsDiary.selectStreaks(state, today));
  return { ...streaks, today };
}
