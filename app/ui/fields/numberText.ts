const EASTERN_DIGITS = /[٠-٩۰-۹]/g;
const WHOLE = /^\d+$/;
const ONE_DECIMAL = /^\d+(\.\d?)?$/;

/** What keypads type in Arabic and Persian, and the decimal comma, as a number is written in code. */
export const normalizeDigits = (text: string) =>
  text.replace(EASTERN_DIGITS, digit => String(digit.charCodeAt(0) % 16)).replace(/[,٫]/, '.');

/** The text of a number field after a keystroke; nothing if the field doesn't take it. */
export function sanitizeNumberInput(typed: string, decimalAllowed: boolean): string | undefined {
  const text = normalizeDigits(typed)
    .replace(/^\./, '0.')
    .replace(/^0+(?=\d)/, '');
  const isTaken = text === '' || (decimalAllowed ? ONE_DECIMAL : WHOLE).test(text);
  return isTaken ? text : undefined;
}

/** The digits alone of what was typed or pasted, as many as fit. */
export const sanitizeDigits = (typed: string, maxLength: number): string =>
  normalizeDigits(typed).replace(/\D/g, '').slice(0, maxLength);
