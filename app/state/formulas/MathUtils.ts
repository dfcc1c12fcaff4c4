/** Rounds in two steps, halves up: first to one decimal more than wanted. Also runs on the UI thread. */
export function round(num: number, decimalPlaces: number): number {
  'worklet';
  const finer = Math.round(num * 10 ** (decimalPlaces + 1));
  return Math.round(finer / 10) / 10 ** decimalPlaces;
}

/** One decimal for small values, none from 10 on. */
export const roundMacros = (value: number): number =>
  value < 10 ? round(value, 1) : Math.round(value);
