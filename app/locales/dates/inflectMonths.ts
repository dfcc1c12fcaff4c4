import { type Dayjs } from 'dayjs';

/** Adds the inflected names of months that follow a day, as in "3. mája", to a Day.js locale. */
export function inflectMonths(language: ILocale, afterDay: string) {
  const [standalone, inflected] = [language.months, afterDay.split('_')];
  const months = (date: Dayjs, pattern: string) =>
    (pattern.includes('D') ? inflected : standalone)?.[date.month()];
  Object.assign(language, { months });
}
