/** On phones a hidden screen keeps its layout: the list's own one serves. */
export const ListScroller = undefined;
