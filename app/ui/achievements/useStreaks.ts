import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useTodayDate } from '../dates/useTodayDate';

/** What stands below or after the number of days. */
export const getStreakTitleKey = (days: number) =>
  days === 1 ? 'streak.titleForOneDay' : 'streak.title';

/**
 * The streaks as of today: a broken one ends at midnight, though nothing in the store changes. Whoever
 * needs the day beside them takes it from here: another clock would turn a moment sooner or later.
 */
export function useStreaks() {
  const today = useTodayDate();
  const streaks = useAppSelector(state => Selectors.MealsDiary.selectStreaks(state, today));
  return { ...streaks, today };
}
