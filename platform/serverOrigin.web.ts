/** The page's own address: whoever serves the page also answers for the back end. */
export const SERVER_ORIGIN = globalThis.location?.origin ?? '';
