import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { reportError } from '@/platform/errors/errors';
import {
  parseMealResponse,
  RecognitionError,
  type RecognizedMeal,
  HttpError,
  requestRecognition,
} from '@/app/screens/recognition';
import { getBase64FromPhotoPath } from './getBase64FromPhotoPath';
import { type MealRequest } from './buildMealRequest';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

const MAX_PHOTO_SIDE = 512;

const toText = (error: unknown) => (error instanceof Error ? error.message : String(error));

async function encodePhoto(path: string) {
  try {
    const base64 = await getBase64FromPhotoPath(path, MAX_PHOTO_SIDE);
    return [{ ext: 'jpg' as const, base64 }];
  } catch (error) {
    track('Analyze Failed', { stage: 'photo_base64_encoding', error: toText(error) });
    reportError(error);
    throw error;
  }
}

/** Throws if the service couldn't recognize the meal. */
function assertRecognized(response: unknown) {
  const { error, errorMessage } = Object(response) as { error?: unknown; errorMessage?: unknown };
  if (response && !error) return response;
  throw new RecognitionError(typeof errorMessage === 'string' ? errorMessage : '');
}

interface Recognition {
  meal: RecognizedMeal;
  /** Unparsed response, for analytics. */
  response: unknown;
}

/** Sends the request to Kerno, the recognition service. Throws if it fails or is aborted. */
export async function requestMeal(
  request: MealRequest | undefined,
  signal: AbortSignal,
): Promise<Recognition> {
  if (!request) throw new Error('There is no photo, barcode or description to recognise');
  const { inputMode, endpoint, promptParams, photo, hasComment } = request;
  const images = photo ? await encodePhoto(photo) : undefined;
  if (signal.aborted) throw new Error('The request was given up');
  const start = Date.now();
  const getElapsedMs = () => Date.now() - start;

  let response: unknown;
  try {
    response = await requestRecognition({
      endpoint,
      promptParams,
      images,
      signal,
      onRequest: ({ images: photos, ...body }) =>
        track('Analyze Request', {
          input_mode: inputMode,
          endpoint,
          request: {
            ...body,
            images: photos?.map(({ ext, base64 }) => ({ ext, base64_size: base64.length })),
          },
          is_retry: hasComment,
        }),
      onResponse: () => AnalyticsEvents.Meal.finishAnalyze(inputMode, getElapsedMs()),
    });
    const meal = parseMealResponse(assertRecognized(response));
    track('Analyze Response', { response, time_ms: getElapsedMs() });
    return { meal, response };
  } catch (error) {
    if (signal.aborted) {
      track('Analyze Aborted', { input_mode: inputMode, endpoint, time_ms: getElapsedMs() });
    } else if (error instanceof RecognitionError) {
      track('Analyze Failed', { response });
    } else {
      const reason =
        error instanceof HttpError ? { status: error.status } : { error: toText(error) };
      track('Analyze Failed', reason);
      reportError(error);
    }
    throw error;
  }
}
