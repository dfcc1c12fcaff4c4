const GRAMS_PER_OUNCE = 28.349523125;

/** Relative to the metric base unit. */
const UNIT_SIZES = {
  g: 1,
  oz: GRAMS_PER_OUNCE,
  kg: 1000,
  lb: 16 * GRAMS_PER_OUNCE,
  ml: 1,
  'fl-oz': 29.5735295625,
  cm: 1,
  ft: 30.48,
};

type Unit = keyof typeof UNIT_SIZES;

/** Converts between units of the same kind without rounding. */
export const convertUnits = (value: number, from: Unit, to: Unit): number =>
  from === to ? value : (value * UNIT_SIZES[from]) / UNIT_SIZES[to];
