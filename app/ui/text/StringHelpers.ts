import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';

const WORD = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`${WORD}(\.${WORD})*|".+"`;
const DOMAIN = String.raw`\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}`;
const EMAIL = new RegExp(`^(${LOCAL_PART})@(${DOMAIN})$`, 'i');

const isString = (value: unknown): value is string => typeof value === 'string';

/** Applies a function to strings and returns other values unchanged. */
const mapString =
  (transform: (text: string) => string) =>
  <Value>(value: Value) =>
    (isString(value) ? transform(value) : value) as Value extends string ? string : Value;

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

export const StringHelpers = {
  capitalizeEachWord: (text: string) => text.split(' ').map(capitalize).join(' '),
  capitalizeFirstLetter: mapString(capitalize),
  /** Keeps the case of the other letters. */
  capitalizeFirstLetterSafe: mapString(text => text.charAt(0).toUpperCase() + text.slice(1)),
  isEmailString: (text: string) => EMAIL.test(text),
  isEmpty: (text?: string | null) => !text,
  isString,
  numberToStringWithSpaces,
  replaceAt: (text: string, index: number, replacement: string) =>
    text.slice(0, index) + replacement + text.slice(index + 1),
  upperCase: mapString(text => text.toUpperCase()),
};
