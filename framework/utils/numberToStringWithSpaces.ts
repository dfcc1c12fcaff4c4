/** The number's text with a no-break space between groups of three digits. Also runs on the UI thread. */
export function numberToStringWithSpaces(value: number): string {
  'worklet';
  const [whole = '', ...decimals] = String(value).split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, '\u00A0'), ...decimals].join('.');
}
