/** Rounds half up in two steps, first to one more decimal. */
export function round(num: number, decimalPlaces: number): number {
  'worklet';
  const finer = Math.round(num * 10 ** (decimalPlaces + 1));
  return Math.round(finer / 10) / 10 ** decimalPlaces;
}

export const roundMacros = (value: number): number =>
  value < 10 ? round(value, 1) : Math.round(value);
