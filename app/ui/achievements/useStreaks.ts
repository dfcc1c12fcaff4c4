import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTodayDate } from '../dates/useTodayDate';

/** What stands below or after the number of days. */
export const getStreakTitleKey = (days: number) =>
  days === 1 ? 'streak.titleForOneDay' : 'streak.title';

/** The streaks as of today: a broken one ends at midnight, though nothing in the store changes. */
export function useStreaks() {
  const today = useTodayDate();
  return useAppSelector(state => Selectors.MealsDiary.selectStreaks(state, today));
}
