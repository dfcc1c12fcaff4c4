/** Rounds half up in two steps, first to one more decimal, so that 1.005 becomes 1.01. */
export function round(num: number, decimalPlaces: number): number {
  'worklet';
  const roundedOnce = Math.round(num * 10 ** (decimalPlaces + 1));
  return Math.round(roundedOnce / 10) / 10 ** decimalPlaces;
}

/** For displayed nutrients and amounts. */
export const roundMacros = (value: number): number =>
  value < 10 ? round(value, 1) : Math.round(value);
