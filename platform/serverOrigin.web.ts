/** The page's server also provides the back end. */
export const SERVER_ORIGIN = globalThis.location?.origin ?? '';
