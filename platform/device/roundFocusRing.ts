/** Only browsers render a focus ring. */
export const roundFocusRing = () => {};
