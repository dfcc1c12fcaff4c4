/** Limits of the user's height in centimetres and weight in kilograms. */
export const HEIGHT_MIN = 120;
export const HEIGHT_MAX = 240;
export const WEIGHT_MIN = 20;
export const WEIGHT_MAX = 300;

/** Limits of the user's age in years. */
export const AGE_MIN = 10;
export const AGE_MAX = 100;
