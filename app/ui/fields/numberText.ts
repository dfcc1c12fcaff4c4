const EASTERN_DIGITS = /[٠-٩۰-۹]/g;
const INTEGER = /^\d+$/;
const ONE_DECIMAL = /^\d+(\.\d?)?$/;

/** Converts Arabic and Persian digits to Latin ones, and a decimal comma to a point. */
export const normalizeDigits = (text: string) =>
  text
    // The last hexadecimal digit of their character codes is their value.
    .replace(EASTERN_DIGITS, digit => String(digit.charCodeAt(0) % 16))
    .replace(/[,٫]/, '.');

/** Returns the field's text after an edit, or `undefined` if the input is invalid. */
export function sanitizeNumberInput(input: string, decimalAllowed: boolean): string | undefined {
  const text = normalizeDigits(input)
    .replace(/^\./, '0.')
    .replace(/^0+(?=\d)/, '');
  const isValid = text === '' || (decimalAllowed ? ONE_DECIMAL : INTEGER).test(text);
  return isValid ? text : undefined;
}

export const sanitizeDigits = (input: string, maxLength: number): string =>
  normalizeDigits(input).replace(/\D/g, '').slice(0, maxLength);
