import { assembleTexts } from './assembleTexts';
import { type TextParts } from './textParts';

/** A language's table, loaded together with the date library's names for months and days. */
async function tableOf(parts: Promise<TextParts>, ...dates: Promise<unknown>[]) {
  const [loaded] = await Promise.all([parts, ...dates]);
  return { default: assembleTexts(loaded) };
}

/** Every language that has a table. It is loaded when the language is first used. */
export const locales = {
  af: () => tableOf(import('./af'), import('dayjs/locale/af'), import('./dayFirstDates')),
  ar: () => tableOf(import('./ar'), import('./arabicDates'), import('./dayFirstDates')),
  bg: () => tableOf(import('./bg'), import('dayjs/locale/bg'), import('./dayFirstDates')),
  cs: () => tableOf(import('./cs'), import('./czechDates'), import('./dayFirstDates')),
  da: () => tableOf(import('./da'), import('dayjs/locale/da'), import('./dayFirstDates')),
  de: () => tableOf(import('./de'), import('dayjs/locale/de'), import('./dayFirstDates')),
  el: () => tableOf(import('./el'), import('./greekDates'), import('./dayFirstDates')),
  en: () => tableOf(import('./en'), import('dayjs/locale/en')),
  es: () => tableOf(import('./es'), import('dayjs/locale/es'), import('./dayFirstDates')),
  es_mx: () => tableOf(import('./es_mx'), import('dayjs/locale/es-mx'), import('./dayFirstDates')),
  et: () => tableOf(import('./et'), import('dayjs/locale/et'), import('./dayFirstDates')),
  fi: () => tableOf(import('./fi'), import('dayjs/locale/fi'), import('./dayFirstDates')),
  fr: () => tableOf(import('./fr'), import('dayjs/locale/fr'), import('./dayFirstDates')),
  he: () => tableOf(import('./he'), import('./hebrewDates'), import('./dayFirstDates')),
  hu: () => tableOf(import('./hu'), import('./hungarianDates')),
  id: () => tableOf(import('./id'), import('dayjs/locale/id'), import('./dayFirstDates')),
  it: () => tableOf(import('./it'), import('dayjs/locale/it'), import('./dayFirstDates')),
  ja: () => tableOf(import('./ja'), import('./japaneseDates')),
  ko: () => tableOf(import('./ko'), import('./koreanDates')),
  lt: () => tableOf(import('./lt'), import('./lithuanianDates')),
  lv: () => tableOf(import('./lv'), import('./latvianDates')),
  ms: () => tableOf(import('./ms'), import('dayjs/locale/ms'), import('./dayFirstDates')),
  nb: () => tableOf(import('./no'), import('dayjs/locale/nb'), import('./dayFirstDates')),
  nl: () => tableOf(import('./nl'), import('dayjs/locale/nl'), import('./dayFirstDates')),
  no: () => tableOf(import('./no'), import('dayjs/locale/nb'), import('./dayFirstDates')),
  pl: () => tableOf(import('./pl'), import('dayjs/locale/pl'), import('./dayFirstDates')),
  pt: () => tableOf(import('./pt'), import('dayjs/locale/pt'), import('./dayFirstDates')),
  pt_br: () => tableOf(import('./pt_br'), import('dayjs/locale/pt-br'), import('./dayFirstDates')),
  ro: () => tableOf(import('./ro'), import('./romanianDates'), import('./dayFirstDates')),
  ru: () => tableOf(import('./ru'), import('./russianDates'), import('./dayFirstDates')),
  sk: () => tableOf(import('./sk'), import('./slovakDates'), import('./dayFirstDates')),
  sl: () => tableOf(import('./sl'), import('./slovenianDates'), import('./dayFirstDates')),
  sr: () => tableOf(import('./sr'), import('./serbianDates'), import('./dayFirstDates')),
  sv: () => tableOf(import('./sv'), import('dayjs/locale/sv'), import('./dayFirstDates')),
  th: () => tableOf(import('./th'), import('dayjs/locale/th'), import('./dayFirstDates')),
  tr: () => tableOf(import('./tr'), import('dayjs/locale/tr'), import('./dayFirstDates')),
  uk: () => tableOf(import('./uk'), import('./ukrainianDates'), import('./dayFirstDates')),
  vi: () => tableOf(import('./vi'), import('./vietnameseDates'), import('./dayFirstDates')),
};
