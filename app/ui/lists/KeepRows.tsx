/** On phones a hidden screen keeps its layout. */
export const KeepRows = () => null;
