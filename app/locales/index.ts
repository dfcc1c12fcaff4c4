import { assembleTexts } from './assembleTexts';
import { type TextParts } from './textParts';

/** A language's table, loaded together with the date library's names for months and days. */
async function tableOf<Parts>(parts: Promise<Parts>, ...dates: Promise<unknown>[]) {
  const [loaded] = await Promise.all([parts, ...dates]);
  return { default: assembleTexts(loaded as TextParts), parts: loaded };
}

/** Every language that has a table. It is loaded when the language is first used. */
export const locales = {
  af: () => tableOf(import('./af'), import('dayjs/locale/af'), import('./dates/dayFirstDates')),
  ar: () => tableOf(import('./ar'), import('./dates/arabicDates'), import('./dates/dayFirstDates')),
  bg: () => tableOf(import('./bg'), import('dayjs/locale/bg'), import('./dates/dayFirstDates')),
  cs: () => tableOf(import('./cs'), import('./dates/czechDates'), import('./dates/dayFirstDates')),
  da: () => tableOf(import('./da'), import('dayjs/locale/da'), import('./dates/dayFirstDates')),
  de: () => tableOf(import('./de'), import('dayjs/locale/de'), import('./dates/dayFirstDates')),
  el: () => tableOf(import('./el'), import('./dates/greekDates'), import('./dates/dayFirstDates')),
  en: () => tableOf(import('./en'), import('dayjs/locale/en')),
  es: () => tableOf(import('./es'), import('dayjs/locale/es'), import('./dates/dayFirstDates')),
  es_mx: () =>
    tableOf(import('./es_mx'), import('dayjs/locale/es-mx'), import('./dates/dayFirstDates')),
  et: () => tableOf(import('./et'), import('dayjs/locale/et'), import('./dates/dayFirstDates')),
  fi: () => tableOf(import('./fi'), import('dayjs/locale/fi'), import('./dates/dayFirstDates')),
  fr: () => tableOf(import('./fr'), import('dayjs/locale/fr'), import('./dates/dayFirstDates')),
  he: () => tableOf(import('./he'), import('./dates/hebrewDates'), import('./dates/dayFirstDates')),
  hu: () => tableOf(import('./hu'), import('./dates/hungarianDates')),
  id: () => tableOf(import('./id'), import('dayjs/locale/id'), import('./dates/dayFirstDates')),
  it: () => tableOf(import('./it'), import('dayjs/locale/it'), import('./dates/dayFirstDates')),
  ja: () => tableOf(import('./ja'), import('./dates/japaneseDates')),
  ko: () => tableOf(import('./ko'), import('./dates/koreanDates')),
  lt: () => tableOf(import('./lt'), import('./dates/lithuanianDates')),
  lv: () => tableOf(import('./lv'), import('./dates/latvianDates')),
  ms: () => tableOf(import('./ms'), import('dayjs/locale/ms'), import('./dates/dayFirstDates')),
  nb: () => tableOf(import('./no'), import('dayjs/locale/nb'), import('./dates/dayFirstDates')),
  nl: () => tableOf(import('./nl'), import('dayjs/locale/nl'), import('./dates/dayFirstDates')),
  no: () => tableOf(import('./no'), import('dayjs/locale/nb'), import('./dates/dayFirstDates')),
  pl: () => tableOf(import('./pl'), import('dayjs/locale/pl'), import('./dates/dayFirstDates')),
  pt: () =>
    tableOf(import('./pt'), import('./dates/portugueseDates'), import('./dates/dayFirstDates')),
  pt_br: () =>
    tableOf(import('./pt_br'), import('dayjs/locale/pt-br'), import('./dates/dayFirstDates')),
  ro: () =>
    tableOf(import('./ro'), import('./dates/romanianDates'), import('./dates/dayFirstDates')),
  ru: () =>
    tableOf(import('./ru'), import('./dates/russianDates'), import('./dates/dayFirstDates')),
  sk: () => tableOf(import('./sk'), import('./dates/slovakDates'), import('./dates/dayFirstDates')),
  sl: () =>
    tableOf(import('./sl'), import('./dates/slovenianDates'), import('./dates/dayFirstDates')),
  sr: () =>
    tableOf(import('./sr'), import('./dates/serbianDates'), import('./dates/dayFirstDates')),
  sv: () => tableOf(import('./sv'), import('dayjs/locale/sv'), import('./dates/dayFirstDates')),
  th: () => tableOf(import('./th'), import('dayjs/locale/th'), import('./dates/dayFirstDates')),
  tr: () =>
    tableOf(import('./tr'), import('./dates/turkishDates'), import('./dates/dayFirstDates')),
  uk: () =>
    tableOf(import('./uk'), import('./dates/ukrainianDates'), import('./dates/dayFirstDates')),
  vi: () =>
    tableOf(import('./vi'), import('./dates/vietnameseDates'), import('./dates/dayFirstDates')),
};
