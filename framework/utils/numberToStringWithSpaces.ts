/** Separates groups of three digits with non-breaking spaces. Also runs as a worklet. */
export function numberToStringWithSpaces(value: number): string {
  'worklet';
  const [integer = '', ...decimals] = String(value).split('.');
  return [integer.replace(/\B(?=(\d{3})+$)/g, '\u00A0'), ...decimals].join('.');
}
