import { type MealState } from '@/app/state/meals/mealState';
import { AnalyticsMealInputEntryAction as InputMode } from '@/framework/events/actions';
import { type RecognitionEndpoint } from '@/app/screens/recognition';

/** What is asked of the recognition service about the captured meal. */
export interface MealRequest {
  inputMode: InputMode;
  endpoint: RecognitionEndpoint;
  promptParams: object;
  /** A stored photo that goes along. */
  photo?: string;
  isRetry: boolean;
}

const isWritten = (text: string | undefined): text is string => !!text?.trim();

/** All that was said to correct the meal: what an earlier correction put right stays right. */
const getComments = ({ responseHistory = [], scanComment }: MealState) =>
  [...responseHistory.map(({ comment }) => comment), scanComment].filter(isWritten);

export function buildMealRequest(state: MealState): MealRequest | undefined {
  const { photo, barcode, speechUserDescription, userDescription } = state;
  const comments = getComments(state);
  const comment = comments.join('\n');
  const isRetry = comments.length > 0;
  if (photo) {
    return {
      inputMode: InputMode.photo,
      endpoint: 'get-calories-by-photo',
      promptParams: { comment },
      photo,
      isRetry,
    };
  }
  if (barcode) {
    return {
      inputMode: InputMode.barcode,
      endpoint: 'get-calories-by-barcode',
      promptParams: { barcode: barcode.value, type: barcode.type, comment },
      isRetry,
    };
  }
  const isSpoken = isWritten(speechUserDescription);
  const description = isSpoken ? speechUserDescription : userDescription;
  if (!isWritten(description)) return undefined;
  return {
    inputMode: isSpoken ? InputMode.audio : InputMode.text,
    endpoint: 'get-calories-by-text',
    promptParams: { userText: [description, ...comments].join('\n') },
    isRetry,
  };
}
