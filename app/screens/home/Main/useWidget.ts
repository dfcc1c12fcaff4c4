import { useEffect } from 'react';
import { WidgetBridge } from '@/platform/widget';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useDayGoal } from '../useDayGoal';
import { getWidgetState } from './getWidgetState';

/** Updates the home-screen widget, if the build includes one, while today is selected. */
export function useWidget(selectedDate: string, today: string) {
  const day = useAppSelector(state => Selectors.MealsDiary.selectById(state, today));
  const { dietType, customDietValues } = useAppSelector(Selectors.UserProperties.getState);
  const calorieNorm = useDayGoal(today);
  const isToday = selectedDate === today;

  useEffect(() => {
    if (!isToday) return;
    const profile = { calorieNorm, dietType, customDietValues };
    WidgetBridge.updateCaloriesState(getWidgetState(day, profile));
  }, [isToday, day, calorieNorm, dietType, customDietValues]);
}
