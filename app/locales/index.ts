/*
 * Maps each language key to a function that loads its texts and date rules on demand. Calling an
 * entry starts its dynamic imports together and hands their promises to `loadTranslations`, which
 * waits for all of them and passes the first module to `buildTranslations`. The date modules are
 * imported only for what they do when they run, since their results are dropped. Most entries pair
 * a language with a date locale and `dayFirstDates`; the exceptions below depend on the language.
 * A caller gets the built texts as `default`, next to the raw module as `parts`.
 */
import { buildTranslations } from './buildTranslations';
import { type TranslationFiles } from './translationFiles';

/** Loads a language and its Day.js locale. Only the types of `missingTranslations` use `parts`. */
async function loadTranslations<Parts>(parts: Promise<Parts>, ...dates: Promise<unknown>[]) {
  // The imports are already running when they arrive here, so this waits for them in parallel.
  // `Promise.all` keeps the input order, so `loaded` is the text module even if a date module
  // finishes first. The texts are returned only after every date module has run, so dates and
  // texts become ready together. If one import fails, the whole call rejects and no texts are
  // returned. The order of the date arguments does not fix the order in which those modules run.
  const [loaded] = await Promise.all([parts, ...dates]);
  // The result has the shape of a module with a default export. `parts` is the very object given
  // to `buildTranslations`, with its precise inferred type, while the cast widens it to
  // `TranslationFiles` for the builder. Because of the cast, the compiler does not fully check
  // here that a language has every text.
  return { default: buildTranslations(loaded as TranslationFiles), parts: loaded };
}

/** All languages with translations. They are loaded on first use. */
export const locales = {
  // The arrow function is what delays the work: an import written directly as the value would
  // start as soon as this module is loaded. A second call reuses the modules already imported, but
  // runs `buildTranslations` again. The import paths are plain string literals, which lets a
  // bundler find them and split each language into its own chunk.
  af: () =>
    loadTranslations(import('./af'), import('dayjs/locale/af'), import('./dates/dayFirstDates')),
  // The date rules come from a module in `./dates` instead of straight from `dayjs/locale`. Other
  // entries, such as `cs`, `el` and `he`, do the same.
  ar: () =>
    loadTranslations(
      import('./ar'),
      import('./dates/arabicDates'),
      import('./dates/dayFirstDates'),
    ),
  bg: () =>
    loadTranslations(import('./bg'), import('dayjs/locale/bg'), import('./dates/dayFirstDates')),
  cs: () =>
    loadTranslations(import('./cs'), import('./dates/czechDates'), import('./dates/dayFirstDates')),
  da: () =>
    loadTranslations(import('./da'), import('dayjs/locale/da'), import('./dates/dayFirstDates')),
  de: () =>
    loadTranslations(import('./de'), import('dayjs/locale/de'), import('./dates/dayFirstDates')),
  el: () =>
    loadTranslations(import('./el'), import('./dates/greekDates'), import('./dates/dayFirstDates')),
  // `dayFirstDates` is left out here, so loading English alone does not run it. The same holds for
  // `hu`, `ja`, `ko`, `lt` and `lv`.
  en: () => loadTranslations(import('./en'), import('dayjs/locale/en')),
  es: () =>
    loadTranslations(import('./es'), import('dayjs/locale/es'), import('./dates/dayFirstDates')),
  // The key and the text folder use an underscore, while Day.js names the locale `es-mx` with a
  // hyphen. Both spellings must stay as they are; `pt_br` follows the same pattern.
  es_mx: () =>
    loadTranslations(
      import('./es_mx'),
      import('dayjs/locale/es-mx'),
      import('./dates/dayFirstDates'),
    ),
  et: () =>
    loadTranslations(import('./et'), import('dayjs/locale/et'), import('./dates/dayFirstDates')),
  fi: () =>
    loadTranslations(import('./fi'), import('dayjs/locale/fi'), import('./dates/dayFirstDates')),
  fr: () =>
    loadTranslations(import('./fr'), import('dayjs/locale/fr'), import('./dates/dayFirstDates')),
  he: () =>
    loadTranslations(
      import('./he'),
      import('./dates/hebrewDates'),
      import('./dates/dayFirstDates'),
    ),
  // Only two imports: the module in `./dates` is the single source of date rules for this entry,
  // with no `dayFirstDates` beside it.
  hu: () => loadTranslations(import('./hu'), import('./dates/hungarianDates')),
  id: () =>
    loadTranslations(import('./id'), import('dayjs/locale/id'), import('./dates/dayFirstDates')),
  it: () =>
    loadTranslations(import('./it'), import('dayjs/locale/it'), import('./dates/dayFirstDates')),
  ja: () => loadTranslations(import('./ja'), import('./dates/japaneseDates')),
  ko: () => loadTranslations(import('./ko'), import('./dates/koreanDates')),
  lt: () => loadTranslations(import('./lt'), import('./dates/lithuanianDates')),
  lv: () => loadTranslations(import('./lv'), import('./dates/latvianDates')),
  ms: () =>
    loadTranslations(import('./ms'), import('dayjs/locale/ms'), import('./dates/dayFirstDates')),
  // There is no separate `nb` text folder in use: this entry loads `./no`, so a change to those
  // texts shows up under both `nb` and `no`.
  nb: () =>
    loadTranslations(import('./no'), import('dayjs/locale/nb'), import('./dates/dayFirstDates')),
  nl: () =>
    loadTranslations(import('./nl'), import('dayjs/locale/nl'), import('./dates/dayFirstDates')),
  // Uses the Day.js locale `nb`, so this key and the Day.js locale name differ. Code that selects
  // a Day.js locale cannot simply reuse the key `no`.
  no: () =>
    loadTranslations(import('./no'), import('dayjs/locale/nb'), import('./dates/dayFirstDates')),
  pl: () =>
    loadTranslations(import('./pl'), import('dayjs/locale/pl'), import('./dates/dayFirstDates')),
  // European Portuguese has its own texts and date module, and does not fall back on `pt_br` or
  // share anything with it here except `dayFirstDates`.
  pt: () =>
    loadTranslations(
      import('./pt'),
      import('./dates/portugueseDates'),
      import('./dates/dayFirstDates'),
    ),
  pt_br: () =>
    loadTranslations(
      import('./pt_br'),
      import('dayjs/locale/pt-br'),
      import('./dates/dayFirstDates'),
    ),
  ro: () =>
    loadTranslations(
      import('./ro'),
      import('./dates/romanianDates'),
      import('./dates/dayFirstDates'),
    ),
  ru: () =>
    loadTranslations(
      import('./ru'),
      import('./dates/russianDates'),
      import('./dates/dayFirstDates'),
    ),
  sk: () =>
    loadTranslations(
      import('./sk'),
      import('./dates/slovakDates'),
      import('./dates/dayFirstDates'),
    ),
  sl: () =>
    loadTranslations(
      import('./sl'),
      import('./dates/slovenianDates'),
      import('./dates/dayFirstDates'),
    ),
  sr: () =>
    loadTranslations(
      import('./sr'),
      import('./dates/serbianDates'),
      import('./dates/dayFirstDates'),
    ),
  sv: () =>
    loadTranslations(import('./sv'), import('dayjs/locale/sv'), import('./dates/dayFirstDates')),
  th: () =>
    loadTranslations(import('./th'), import('dayjs/locale/th'), import('./dates/dayFirstDates')),
  tr: () =>
    loadTranslations(
      import('./tr'),
      import('./dates/turkishDates'),
      import('./dates/dayFirstDates'),
    ),
  uk: () =>
    loadTranslations(
      import('./uk'),
      import('./dates/ukrainianDates'),
      import('./dates/dayFirstDates'),
    ),
  vi: () =>
    loadTranslations(
      import('./vi'),
      import('./dates/vietnameseDates'),
      import('./dates/dayFirstDates'),
    ),
};
