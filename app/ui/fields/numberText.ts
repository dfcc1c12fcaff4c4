const EASTERN_DIGITS = /[٠-٩۰-۹]/g;
const WHOLE = /^\d+$/;
const ONE_DECIMAL = /^\d+(\.\d?)?$/;

/** Converts Arabic and Persian digits to Latin ones, and a decimal comma to a point. */
export const normalizeDigits = (text: string) =>
  text.replace(EASTERN_DIGITS, digit => String(digit.charCodeAt(0) % 16)).replace(/[,٫]/, '.');

/** Returns the field's text after an edit, or `undefined` if the input is invalid. */
export function sanitizeNumberInput(typed: string, decimalAllowed: boolean): string | undefined {
  const text = normalizeDigits(typed)
    .replace(/^\./, '0.')
    .replace(/^0+(?=\d)/, '');
  const isTaken = text === '' || (decimalAllowed ? ONE_DECIMAL : WHOLE).test(text);
  return isTaken ? text : undefined;
}

/** Returns only the digits of the input, up to `maxLength`. */
export const sanitizeDigits = (typed: string, maxLength: number): string =>
  normalizeDigits(typed).replace(/\D/g, '').slice(0, maxLength);
