import { useEffect, useEffectEvent, useRef } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { AnalyticsMealInputEntryAction as InputMode } from '@/framework/events/actions';
import { useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { MealScreenState, type MealRecord } from '@/app/state/meals/types';
import { type MealRouteParams } from '@/app/ui/navigation/routeParams';
import { isFromAnalysis, type MealRoute } from '../mealNavigation';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

function getInputMode(params: MealRouteParams) {
  if ('photoUri' in params) return InputMode.photo;
  if ('barcode' in params) return InputMode.barcode;
  return 'speechUserDescription' in params ? InputMode.audio : InputMode.text;
}

/** Tracks a user's first three recognized meals until they are logged or abandoned. */
export function useFirstThreeMealsAnalytics({ params }: MealRoute) {
  const { getMealState } = useMealSession();
  const { meal, mealScreenState } = useMealState();
  const isRecognized = isFromAnalysis(params);
  const session = useRef<{ meal?: MealRecord; resultTime?: number; isLogged?: boolean }>({});

  useEffect(() => {
    if (meal) session.current.meal = meal;
  }, [meal]);

  useEffect(() => {
    if (isRecognized && mealScreenState === MealScreenState.result) {
      session.current.resultTime ??= Date.now();
    }
  }, [isRecognized, mealScreenState]);

  const trackAbandoned = useEffectEvent(() => {
    const { resultTime, isLogged, meal: latestMeal } = session.current;
    if (resultTime === undefined || isLogged) return;
    track('Result Abandoned', { time_on_result_ms: Date.now() - resultTime, meal: latestMeal });
  });
  useEffect(() => () => trackAbandoned(), []);

  return {
    trackLoggingStarted() {
      track('Logging Started', {
        input_mode: getInputMode(params),
        ...('userDescription' in params && { user_description: params.userDescription }),
        ...('speechUserDescription' in params && {
          speech_user_description: params.speechUserDescription,
        }),
        ...('barcode' in params && { barcode: params.barcode }),
        has_photo: 'photoUri' in params,
      });
    },
    trackLogFoodPressed(press: { hasMeal: boolean; isDietaryTagsUpdating: boolean }) {
      if (!isRecognized) return;
      track('Result Action', {
        action: 'log_food_button_pressed',
        has_meal: press.hasMeal,
        dietary_tags_updating: press.isDietaryTagsUpdating,
      });
    },
    trackMealLogged(logged: MealRecord) {
      if (!isRecognized) return;
      session.current.isLogged = true;
      const { responseHistory = [] } = getMealState();
      track('Meal Logged', { meal: logged, response_history: responseHistory });
    },
  };
}

export type FirstThreeMealsAnalytics = ReturnType<typeof useFirstThreeMealsAnalytics>;
