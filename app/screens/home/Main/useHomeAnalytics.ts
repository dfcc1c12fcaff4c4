import { useEffect, useEffectEvent } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';

/** Tells analytics that Home was opened, and how far the person has come. */
export function useHomeAnalytics() {
  const dispatch = useAppDispatch();
  const TrackedDays = useAppSelector(Selectors.MealsDiary.selectTotal);
  const DaysAchieved = useAppSelector(Selectors.MealsDiary.getCompletedDaysCount);
  const FavoriteMeals = useAppSelector(Selectors.FavoriteMeals.getTotal);
  const { successfulScans } = useAppSelector(Selectors.UserProperties.getState);

  useEffect(() => {
    AnalyticsEvents.setUserProperties({ TrackedDays });
    AnalyticsEvents.setUserProperties({ DaysAchieved });
    AnalyticsEvents.setUserProperties({ FavoriteMeals });
  }, [TrackedDays, DaysAchieved, FavoriteMeals]);

  useEffect(() => {
    AnalyticsEvents.setUserProperties({ SuccessCaloriesTracked: successfulScans });
  }, [successfulScans]);

  const tellOpened = useEffectEvent(() => {
    const { mainScreenWasVisited } = Selectors.UserProperties.getState(store.getState());
    AnalyticsEvents.Main.shown('Main', !mainScreenWasVisited);
    if (!mainScreenWasVisited) {
      dispatch(Actions.UserProperties.update({ mainScreenWasVisited: true }));
    }
  });
  useEffect(() => tellOpened(), []);
}
