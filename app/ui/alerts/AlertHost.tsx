/** Phones show alerts of their own. */
export const AlertHost = () => null;
