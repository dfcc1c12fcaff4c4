/** On phones a hidden screen keeps its layout: the list's own one serves. */
export const FlashListScrollView = undefined;

/** Phones read a list as it is seen. */
export const FlashListCell = undefined;
