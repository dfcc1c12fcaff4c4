/** What a person's body may measure, in centimetres and kilograms. */
export const HEIGHT_MIN = 120;
export const HEIGHT_MAX = 240;
export const WEIGHT_MIN = 20;
export const WEIGHT_MAX = 300;

/** How many years ago a person who uses the app may have been born. */
export const AGE_MIN = 10;
export const AGE_MAX = 100;
