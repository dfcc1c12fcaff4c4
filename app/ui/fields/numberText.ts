const EASTERN_DIGITS = /[٠-٩۰-۹]/g;
const ONE_DECIMAL = /^\d+(\.\d?)?$/;
const TWO_DECIMALS = /^\d+(\.\d{0,2})?$/;
/** In whole numbers, three digits after a point or comma are thousands. */
const THOUSANDS = /^([1-9]\d*)\.(\d{3})$/;

/** Converts Arabic and Persian digits to Latin ones, and a decimal comma to a point. */
export const normalizeDigits = (text: string) =>
  text
    // The last hexadecimal digit of their character codes is their value.
    .replace(EASTERN_DIGITS, digit => String(digit.charCodeAt(0) % 16))
    .replace(/[,٫]/, '.');

/**
 * Returns the field's text after an edit, or `undefined` if the input is invalid. Whole numbers
 * can have decimals until `MacroInput` rounds them: without its point, 62.5 would become 625.
 */
export function sanitizeNumberInput(input: string, decimalAllowed: boolean): string | undefined {
  const typed = normalizeDigits(input)
    .replace(/^\./, '0.')
    .replace(/^0+(?=\d)/, '');
  const text = decimalAllowed ? typed : typed.replace(THOUSANDS, '$1$2');
  const isValid = text === '' || (decimalAllowed ? ONE_DECIMAL : TWO_DECIMALS).test(text);
  return isValid ? text : undefined;
}

export const sanitizeDigits = (input: string, maxLength: number): string =>
  normalizeDigits(input).replace(/\D/g, '').slice(0, maxLength);
