/** Loads a table together with the date library's names for months and days. */
async function withDates<Table>(table: Promise<Table>, dates: Promise<unknown>): Promise<Table> {
  const [loaded] = await Promise.all([table, dates]);
  return loaded;
}

/** Every language that has a table. It is loaded when the language is first used. */
export const locales = {
  ar: () => withDates(import('./ar'), import('./arabicDates')),
  da: () => withDates(import('./da'), import('dayjs/locale/da')),
  de: () => withDates(import('./de'), import('dayjs/locale/de')),
  en: () => withDates(import('./en'), import('dayjs/locale/en')),
  fr: () => withDates(import('./fr'), import('dayjs/locale/fr')),
  he: () => withDates(import('./he'), import('dayjs/locale/he')),
  hu: () => withDates(import('./hu'), import('dayjs/locale/hu')),
  ja: () => withDates(import('./ja'), import('./japaneseDates')),
};
