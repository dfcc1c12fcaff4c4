/** Digits as a number with commas, whatever the language. */
export const formatValue = (digits: string) =>
  digits && String(Number(digits)).replace(/\B(?=(\d{3})+$)/g, ',');
