import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { announceContentChange } from '@/platform/alerts/announce';
import { useMealSession } from '@/app/state/meals/MealSession';
import { type EditableMeal, MealDisplayMode, MealScreenState } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { type RecognizedMeal, showTesterAlert } from '@/app/screens/recognition';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { buildMealRequest } from './buildMealRequest';
import { type Recognition, useCaloriesByKerno } from './useCaloriesByKerno';

/** Renders nothing. Sends the recognition request and updates the meal state with its result. */
export function MealRecognizer() {
  const { t } = useTranslation();
  const getFoodLabel = useFoodLabel();
  const { getMealState, changeMeal } = useMealSession();
  const isCardLayout = useIsCardLayout();
  const [request] = useState(() => buildMealRequest(getMealState()));

  useEffect(() => {
    if (request) AnalyticsEvents.Meal.startAnalyze(request.inputMode);
  }, [request]);
  const outcome = useCaloriesByKerno(request);

  function toMeal(recognized: RecognizedMeal): EditableMeal {
    const { meal: previousMeal, capturedAt = '', photo, photoThumb } = getMealState();
    return {
      ...recognized,
      // A corrected meal keeps its time.
      datetime: previousMeal?.datetime ?? capturedAt,
      imgPath: photo,
      imgThumbPath: photoThumb,
      // The card layout shows the whole meal as one serving.
      ...(isCardLayout
        ? { displayMode: MealDisplayMode.serving, amountPerServing: recognized.amount }
        : { displayMode: MealDisplayMode.amount }),
    };
  }

  function showResult({ meal: recognized, response }: Recognition) {
    changeMeal(Actions.MealState.setMeal(toMeal(recognized)));
    const { name = '', macrosTotal } = getMealState().meal ?? {};
    announceContentChange(getFoodLabel(name, macrosTotal?.kcal ?? 0));
    changeMeal(
      Actions.MealState.update({
        mealScreenState: MealScreenState.result,
        scanComment: undefined,
      }),
    );
    AnalyticsEvents.Meal.FirstThreeMeals.track('Result Shown', { response });
  }

  const handleOutcome = useEffectEvent(() => {
    if (outcome.status === 'succeeded') showResult(outcome.data);
    if (outcome.status !== 'failed') return;
    announceContentChange(t('meal.scanFailedV2'));
    AnalyticsEvents.Magic.shown('Scan Failed');
    showTesterAlert(outcome.errorMessage);
    changeMeal(
      Actions.MealState.update({
        mealScreenState: MealScreenState.scanFailed,
        failure: outcome.failure,
      }),
    );
  });
  useEffect(() => handleOutcome(), [outcome.status]);

  return null;
}
