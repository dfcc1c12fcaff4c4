import { reportError } from '@/platform/errors/errors';
import { settings } from '@/platform/settings';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

export type RecognitionEndpoint =
  | 'get-calories-by-photo'
  | 'get-calories-by-barcode'
  | 'get-calories-by-text'
  | 'get-calories-by-ingredient'
  | 'get-calories-by-activity'
  | 'classify-dietary-tags';

interface RecognitionImage {
  ext: 'jpg';
  base64: string;
}

interface RequestBody {
  locale: string;
  promptParams: object;
  images?: RecognitionImage[];
  userId: string;
}

interface RecognitionRequest extends Pick<RequestBody, 'promptParams' | 'images'> {
  endpoint: RecognitionEndpoint;
  signal: AbortSignal;
  /** Added to the message of an `HttpError`. */
  errorPrefix?: string;
  onRequest?: (body: RequestBody) => void;
  /** Called when a response arrives, whatever its status. */
  onResponse?: () => void;
}

export class HttpError extends Error {
  constructor(
    readonly status: number,
    prefix: string,
  ) {
    super(`${prefix}HTTP error! Status: ${status}`);
  }
}

const REQUEST_TIMEOUT_MS = 60_000;

const CODE_FENCE = /^```json\s*|\s*```$/g;

/** The service returns JSON or a text with JSON in a code fence. */
async function parseBody(response: Response): Promise<unknown> {
  if (response.headers.get('Content-Type')?.includes('application/json')) return response.json();
  const text = (await response.text()).trim();
  // Public networks respond with their sign-in page until the user has signed in there.
  if (text.startsWith('<')) throw new Error('Network request failed: the response is a web page');
  try {
    return JSON.parse(text.replace(CODE_FENCE, ''));
  } catch (error) {
    reportError(error);
    return undefined;
  }
}

/** Sends a request to the recognition service. Rejects on error statuses and after a timeout. */
export async function requestRecognition({
  endpoint,
  promptParams,
  images,
  signal,
  errorPrefix = '',
  onRequest,
  onResponse,
}: RecognitionRequest): Promise<unknown> {
  const { languageCode, uuid } = Selectors.UserProperties.getState(store.getState());
  const body = { locale: languageCode || 'en', promptParams, images, userId: uuid };
  const controller = new AbortController();
  const abort = () => controller.abort();
  const timer = setTimeout(abort, REQUEST_TIMEOUT_MS);
  signal.addEventListener('abort', abort);
  if (signal.aborted) abort();

  try {
    onRequest?.(body);
    const response = await fetch(settings.DOVU_API_BASE_URL + endpoint, {
      method: 'POST',
      headers: { Authorization: settings.DOVU_API_KEY, 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
      signal: controller.signal,
    });
    onResponse?.();
    if (!response.ok) throw new HttpError(response.status, errorPrefix);
    return await parseBody(response);
  } catch (error) {
    const isTimedOut = controller.signal.aborted && !signal.aborted;
    throw isTimedOut ? new Error('The recognition service gave no answer in time') : error;
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', abort);
  }
}
