import { type MealState } from '@/app/state/meals/mealState';
import { AnalyticsMealInputEntryAction as InputMode } from '@/framework/events/actions';
import { type RecognitionEndpoint } from '@/app/screens/recognition';
import { getConfirmedMealText } from './confirmedMeal';

export interface MealRequest {
  inputMode: InputMode;
  endpoint: RecognitionEndpoint;
  promptParams: object;
  /** The user's words, or the meal that the user has confirmed. Each further line corrects it. */
  text: string;
  /** Path of a stored photo to upload. */
  photo?: string;
  hasComment: boolean;
}

const hasText = (text: string | undefined): text is string => !!text?.trim();

const joinLines = (...lines: (string | undefined)[]) => lines.filter(hasText).join('\n');

export function buildMealRequest(state: MealState, languageCode: string): MealRequest | undefined {
  const { photo, barcode, speechUserDescription, userDescription, scanComment } = state;
  const { responseHistory = [], lastRequest } = state;
  const isDictated = hasText(speechUserDescription);
  const description = isDictated ? speechUserDescription : userDescription;
  const previousText =
    getConfirmedMealText(state, languageCode) ??
    lastRequest?.text ??
    joinLines(description, ...responseHistory.map(({ comment }) => comment));
  const text = joinLines(previousText, scanComment);
  const request = { text, hasComment: hasText(scanComment) };
  if (photo) {
    return {
      ...request,
      inputMode: InputMode.photo,
      endpoint: 'get-calories-by-photo',
      promptParams: { comment: text },
      photo,
    };
  }
  if (barcode) {
    return {
      ...request,
      inputMode: InputMode.barcode,
      endpoint: 'get-calories-by-barcode',
      promptParams: { barcode: barcode.value, type: barcode.type, comment: text },
    };
  }
  if (!hasText(description)) return undefined;
  return {
    ...request,
    inputMode: isDictated ? InputMode.audio : InputMode.text,
    endpoint: 'get-calories-by-text',
    promptParams: { userText: text },
  };
}
