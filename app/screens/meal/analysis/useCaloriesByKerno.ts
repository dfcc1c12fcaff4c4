import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { announceContentChange } from '@/platform/alerts/announce';
import {
  type RecognizedMeal,
  showTesterAlert,
  useForegroundRequest,
} from '@/app/screens/recognition';
import { useMealSession, useMealState } from '@/app/state/meals/MealSession';
import { type EditableMeal, MealDisplayMode, MealScreenState } from '@/app/state/meals/types';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { isInServings } from '../amount/mealAmount';
import { omitDeletedIngredients } from '../omitDeletedIngredients';
import { buildMealRequest } from './buildMealRequest';
import { getCorrectedServing } from './getCorrectedServing';
import { requestMeal } from './requestMeal';

/** Recognizes the meal while it is in the state `analyzing`, and updates it with the result. */
export function useCaloriesByKerno() {
  const { t } = useTranslation();
  const getFoodLabel = useFoodLabel();
  const { getMealState, changeMeal } = useMealSession();
  const isAnalyzing = useMealState().mealScreenState === MealScreenState.analyzing;
  const { languageCode, uuid } = useAppSelector(Selectors.UserProperties.getState);
  const isCardLayout = useIsCardLayout();

  function toMeal(recognized: RecognizedMeal): EditableMeal {
    const mealState = getMealState();
    const { capturedAt = '', photo, photoThumb } = mealState;
    const previousMeal = omitDeletedIngredients(mealState);
    const { amount, serving } = MealDisplayMode;
    return {
      ...recognized,
      // A corrected meal keeps its time and how it is displayed.
      datetime: previousMeal?.datetime ?? capturedAt,
      displayMode: previousMeal?.displayMode ?? (isCardLayout ? serving : amount),
      // The card layout shows the whole meal as one serving.
      ...(isCardLayout && { amountPerServing: recognized.amount }),
      ...(previousMeal &&
        isInServings(previousMeal) && {
          amountPerServing: getCorrectedServing(previousMeal, recognized),
        }),
      imgPath: photo,
      imgThumbPath: photoThumb,
    };
  }

  const trackStart = useEffectEvent(() => {
    const request = buildMealRequest(getMealState(), languageCode);
    if (request) AnalyticsEvents.Meal.startAnalyze(request.inputMode);
  });
  useEffect(() => {
    if (isAnalyzing) trackStart();
  }, [isAnalyzing]);

  useForegroundRequest({
    inputs: isAnalyzing ? JSON.stringify([languageCode, uuid]) : undefined,
    async send(signal) {
      const request = buildMealRequest(getMealState(), languageCode);
      const lastRequest = { text: request?.text ?? '', languageCode };
      return { ...(await requestMeal(request, signal)), lastRequest };
    },
    onSuccess({ meal, response, lastRequest }) {
      changeMeal(Actions.MealState.setMeal(toMeal(meal), lastRequest));
      const { name = '', macrosTotal } = getMealState().meal ?? {};
      announceContentChange(getFoodLabel(name, macrosTotal?.kcal ?? 0));
      AnalyticsEvents.Meal.FirstThreeMeals.track('Result Shown', { response });
    },
    onFailure({ errorMessage, failure }) {
      announceContentChange(t('meal.scanFailedV2'));
      AnalyticsEvents.Magic.shown('Scan Failed');
      showTesterAlert(errorMessage);
      changeMeal(
        Actions.MealState.update({ mealScreenState: MealScreenState.scanFailed, failure }),
      );
    },
  });
}
