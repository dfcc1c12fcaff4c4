import { type Dayjs } from 'dayjs';

/** Gives a language of the date library the names that its months have after a day, as in "3. mája". */
export function inflectMonths(language: ILocale, afterDay: string) {
  const [alone, inflected] = [language.months, afterDay.split('_')];
  const months = (date: Dayjs, pattern: string) =>
    (pattern.includes('D') ? inflected : alone)?.[date.month()];
  Object.assign(language, { months });
}
