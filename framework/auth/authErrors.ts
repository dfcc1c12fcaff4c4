/**
 * Extracts messages and metadata from thrown values of unknown type, and sorts failures into the
 * kinds that `Auth` handles differently. The metadata is read defensively, since a value may be an
 * error, a plain object, a string or nothing at all. The predicates build on these readers, so
 * they don't throw for null or primitive values.
 */
const UNKNOWN = 'Unknown auth error';

/**
 * Entries must be lowercase, since they are searched for in a lowercased message.
 */
const NETWORK_FAILURES = [
  'network request failed',
  'fetch failed',
  'failed to fetch',
  'load failed',
  'network error',
  'networkerror',
  'a network error has occurred',
  'the internet connection appears to be offline',
];

type Fields = { name?: unknown; code?: unknown; status?: unknown; stack?: unknown };

/**
 * Destructuring null or undefined would throw, so values that aren't objects become an empty
 * object.
 */
const getFields = (failure: unknown): Fields =>
  typeof failure === 'object' && failure !== null ? failure : {};

const textOrNull = (value: unknown) => (typeof value === 'string' && value ? value : null);

/**
 * The `message` of a plain object isn't used: `{ message: 'x' }` gives the general text.
 */
export function getErrorMessage(failure: unknown): string {
  if (failure instanceof Error) return failure.message;
  return typeof failure === 'string' ? failure : UNKNOWN;
}

export function getAuthErrorMetadata(failure: unknown) {
  const { name, code, status, stack } = getFields(failure);
  // Numbers are kept, a missing code becomes null, and other values become strings.
  const isNumberOrMissing = typeof code === 'number' || code === undefined || code === null;
  return {
    errorMessage: getErrorMessage(failure),
    errorName: textOrNull(name),
    errorCode: isNumberOrMissing ? (code ?? null) : String(code),
    errorStatus: typeof status === 'number' ? status : null,
    errorStack: textOrNull(stack),
  };
}

/** Whether the service couldn't be reached, as opposed to rejecting the request. */
export function isNetworkLikeAuthError(failure: unknown): boolean {
  const name = textOrNull(getFields(failure).name)?.toLowerCase();
  const message = getErrorMessage(failure).toLowerCase();
  return (
    name === 'authretryablefetcherror' || NETWORK_FAILURES.some(text => message.includes(text))
  );
}

/** Whether the user cancelled the sign-in, which isn't reported as an error. */
export function isCancellation(failure: unknown): boolean {
  const { code } = getFields(failure);
  // A plain object has no message here, so its code is searched instead. Null also takes this path
  // and gives an empty text, which doesn't match.
  const isPlainObject = typeof failure === 'object' && !(failure instanceof Error);
  const text = isPlainObject ? (textOrNull(code) ?? '') : getErrorMessage(failure);
  return /cancelled|canceled/i.test(text);
}

/** Whether the service rejected the sign-in because it accepts no new accounts. */
export function isSignupDisabled(failure: unknown): boolean {
  const { errorCode, errorStatus, errorMessage } = getAuthErrorMetadata(failure);
  return (
    errorCode === 'signup_disabled' ||
    (errorStatus === 422 && errorMessage.toLowerCase().includes('signups not allowed'))
  );
}

/** Whether the session has expired or no longer exists. */
export function isSessionOver(failure: unknown): boolean {
  // A missing status becomes 0, which isn't in the list. A 404 also matches, so callers that treat
  // a deleted account differently have to check its code first.
  const { errorName, errorStatus } = getAuthErrorMetadata(failure);
  return errorName === 'AuthSessionMissingError' || [401, 403, 404].includes(errorStatus ?? 0);
}
