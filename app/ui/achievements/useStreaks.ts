import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTodayDate } from '../dates/useTodayDate';

export const getStreakTitleKey = (days: number) =>
  days === 1 ? 'streak.titleForOneDay' : 'streak.title';

/** Streaks up to `today`, which is also returned so that dates next to them change together. */
export function useStreaks() {
  const today = useTodayDate();
  const streaks = useAppSelector(state => Selectors.MealsDiary.selectStreaks(state, today));
  return { ...streaks, today };
}
