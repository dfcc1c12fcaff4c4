/** Phones draw no ring of their own. */
export const roundFocusRing = () => {};
