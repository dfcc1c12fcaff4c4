import { useEffect, useEffectEvent } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';

export function useHomeAnalytics() {
  const dispatch = useAppDispatch();
  const trackedDays = useAppSelector(Selectors.MealsDiary.selectTotal);
  const daysAchieved = useAppSelector(Selectors.MealsDiary.getCompletedDaysCount);
  const favoriteMeals = useAppSelector(Selectors.FavoriteMeals.getTotal);
  const { successfulScans } = useAppSelector(Selectors.UserProperties.getState);

  useEffect(() => {
    AnalyticsEvents.setUserProperties({ TrackedDays: trackedDays });
    AnalyticsEvents.setUserProperties({ DaysAchieved: daysAchieved });
    AnalyticsEvents.setUserProperties({ FavoriteMeals: favoriteMeals });
  }, [trackedDays, daysAchieved, favoriteMeals]);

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
