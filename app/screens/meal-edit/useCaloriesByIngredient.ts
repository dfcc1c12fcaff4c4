import { reportError } from '@/platform/errors/errors';
import { useMealState } from '@/app/state/meals/MealSession';
import {
  type ForegroundRequest,
  RecognitionError,
  requestRecognition,
  useForegroundRequest,
} from '@/app/screens/recognition';
import { type MealFormValues } from './mealFormValues';
import { parseIngredientResponse } from './parseIngredientResponse';

/** Requests the amount and nutrients of an ingredient. */
export function useCaloriesByIngredient(
  formValues: MealFormValues,
  isRenamed: boolean,
  handlers: Pick<ForegroundRequest<MealFormValues>, 'onSuccess' | 'onFailure'>,
) {
  const { meal } = useMealState();
  const { name, amount, macros } = formValues;
  // The nutrients of a renamed ingredient belong to its old name, but the amount still applies.
  const ingredient = { name, amount, ...(!isRenamed && macros) };

  async function send(signal: AbortSignal) {
    try {
      const response = await requestRecognition({
        endpoint: 'get-calories-by-ingredient',
        promptParams: { meal, ingredient },
        signal,
      });
      return parseIngredientResponse(response, formValues);
    } catch (error) {
      if (!signal.aborted && !(error instanceof RecognitionError)) reportError(error);
      throw error;
    }
  }

  useForegroundRequest({ inputs: JSON.stringify({ meal, ingredient }), send, ...handlers });
}
