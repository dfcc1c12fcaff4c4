/** Phones have native alerts. */
export const AlertHost = () => null;
