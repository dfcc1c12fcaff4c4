/** Digits as a number, parted as the page's own text parts its "10,000" or "10.000" steps. */
export function formatValue(digits: string, text: string): string {
  const [, mark = ','] = /10(\D)000/.exec(text) ?? [];
  return digits && String(Number(digits)).replace(/\B(?=(\d{3})+$)/g, mark);
}
