/** Phones don't render pages in advance, since their animations would play while hidden. */
export const useIsNextPagePrerendered = (_nextPageId: number) => false;
