const GRAMS_PER_OUNCE = 28.349523125;

/** How much of its metric base unit one of each holds. */
const SIZES = {
  g: 1,
  oz: GRAMS_PER_OUNCE,
  kg: 1000,
  lb: 16 * GRAMS_PER_OUNCE,
  ml: 1,
  'fl-oz': 29.5735295625,
  cm: 1,
  ft: 30.48,
};

type Unit = keyof typeof SIZES;

/** Turns an amount from one unit into another of the same kind, unrounded. */
export const convertUnits = (value: number, from: Unit, to: Unit): number =>
  from === to ? value : (value * SIZES[from]) / SIZES[to];
