import { useEffect, useEffectEvent, useState } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { runAfterStartup } from '@/app/state/runAfterStartup';

/** Counts the days that reached their calorie goal. Waits, since that loads the whole diary. */
function useDaysAchieved() {
  const [isDiaryLoaded, setDiaryLoaded] = useState(false);
  useEffect(() => {
    const timer = runAfterStartup(() => setDiaryLoaded(true));
    return () => clearTimeout(timer);
  }, []);
  return useAppSelector(state =>
    isDiaryLoaded ? Selectors.MealsDiary.getCompletedDaysCount(state) : undefined,
  );
}

export function useHomeAnalytics() {
  const dispatch = useAppDispatch();
  const trackedDays = useAppSelector(Selectors.MealsDiary.selectTotal);
  const daysAchieved = useDaysAchieved();
  const favoriteMeals = useAppSelector(Selectors.FavoriteMeals.getTotal);
  const { successfulScans } = useAppSelector(Selectors.UserProperties.getState);

  useEffect(() => {
    AnalyticsEvents.setUserProperties({ TrackedDays: trackedDays });
    AnalyticsEvents.setUserProperties({ FavoriteMeals: favoriteMeals });
  }, [trackedDays, favoriteMeals]);

  useEffect(() => {
    if (daysAchieved === undefined) return;
    AnalyticsEvents.setUserProperties({ DaysAchieved: daysAchieved });
  }, [daysAchieved]);

  useEffect(() => {
    AnalyticsEvents.setUserProperties({ SuccessCaloriesTracked: successfulScans });
  }, [successfulScans]);

  const trackOpened = useEffectEvent(() => {
    const { mainScreenWasVisited } = Selectors.UserProperties.getState(store.getState());
    AnalyticsEvents.Main.shown('Main', !mainScreenWasVisited);
    if (!mainScreenWasVisited) {
      dispatch(Actions.UserProperties.update({ mainScreenWasVisited: true }));
    }
  });
  useEffect(() => trackOpened(), []);
}
