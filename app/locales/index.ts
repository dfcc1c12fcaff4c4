/** Loads a table together with the date library's names for months and days. */
async function withDates<T>(table: Promise<T>, ...dates: Promise<unknown>[]): Promise<T> {
  const [loaded] = await Promise.all([table, ...dates]);
  return loaded;
}

/** Every language that has a table. It is loaded when the language is first used. */
export const locales = {
  ar: () => withDates(import('./ar'), import('./arabicDates'), import('./dayFirstDates')),
  da: () => withDates(import('./da'), import('dayjs/locale/da'), import('./dayFirstDates')),
  de: () => withDates(import('./de'), import('dayjs/locale/de'), import('./dayFirstDates')),
  en: () => withDates(import('./en'), import('dayjs/locale/en')),
  fr: () => withDates(import('./fr'), import('dayjs/locale/fr'), import('./dayFirstDates')),
  he: () => withDates(import('./he'), import('dayjs/locale/he'), import('./dayFirstDates')),
  hu: () => withDates(import('./hu'), import('dayjs/locale/hu')),
  ja: () => withDates(import('./ja'), import('./japaneseDates')),
};
