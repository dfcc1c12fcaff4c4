/** Phones draw a page when it is its turn: what is drawn unseen plays its animations there. */
export const useIsNextPagePrerendered = (_aheadId: number) => false;
