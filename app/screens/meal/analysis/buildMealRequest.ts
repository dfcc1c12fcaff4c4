import { type MealState } from '@/app/state/meals/mealState';
import { AnalyticsMealInputEntryAction as InputMode } from '@/framework/events/actions';
import { type RecognitionEndpoint } from '@/app/screens/recognition';

export interface MealRequest {
  inputMode: InputMode;
  endpoint: RecognitionEndpoint;
  promptParams: object;
  /** Path of a stored photo to upload. */
  photo?: string;
  hasComment: boolean;
}

const hasText = (text: string | undefined): text is string => !!text?.trim();

/** Includes earlier corrections, which still apply. */
const getComments = ({ responseHistory = [], scanComment }: MealState) =>
  [...responseHistory.map(({ comment }) => comment), scanComment].filter(hasText);

export function buildMealRequest(state: MealState): MealRequest | undefined {
  const { photo, barcode, speechUserDescription, userDescription } = state;
  const comments = getComments(state);
  const comment = comments.join('\n');
  const hasComment = comments.length > 0;
  if (photo) {
    return {
      inputMode: InputMode.photo,
      endpoint: 'get-calories-by-photo',
      promptParams: { comment },
      photo,
      hasComment,
    };
  }
  if (barcode) {
    return {
      inputMode: InputMode.barcode,
      endpoint: 'get-calories-by-barcode',
      promptParams: { barcode: barcode.value, type: barcode.type, comment },
      hasComment,
    };
  }
  const isDictated = hasText(speechUserDescription);
  const description = isDictated ? speechUserDescription : userDescription;
  if (!hasText(description)) return undefined;
  return {
    inputMode: isDictated ? InputMode.audio : InputMode.text,
    endpoint: 'get-calories-by-text',
    promptParams: { userText: [description, ...comments].join('\n') },
    hasComment,
  };
}
