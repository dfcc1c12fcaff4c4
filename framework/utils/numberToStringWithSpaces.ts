/** Separates groups of three digits with non-breaking spaces. Also runs as a worklet. */
export function numberToStringWithSpaces(value: number): string {
  'worklet';
  const [whole = '', ...decimals] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, '\u00A0'), ...decimals].join('.');
}
