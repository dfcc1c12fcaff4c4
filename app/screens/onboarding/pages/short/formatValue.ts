/** Formats digits with the thousands separator that `text` uses in "10,000" or "10.000". */
export function formatValue(digits: string, text: string): string {
  const [, separator = ','] = /10(\D)000/.exec(text) ?? [];
  return digits && String(Number(digits)).replace(/\B(?=(\d{3})+$)/g, separator);
}
