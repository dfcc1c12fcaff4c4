import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { findLanguage, getDeviceLanguage } from './deviceLanguage';

/** Language codes with what loads their table. A table is loaded when its language is first used. */
export type LocaleLoaders = Record<string, () => Promise<{ default: object }>>;

const NAMESPACE = 'translation';
const FALLBACK_LANGUAGE = 'en';
const RETRY_MS = 3000;

/** Keeps a figure on one line with its per cent sign, and with its thousands; in French marks with words. */
const nonBreakingSpaces = {
  type: 'postProcessor',
  name: 'lineEnds',
  process(text: string) {
    const whole = text.replace(/\b(\d{1,3}) (?=%|\d{3}\b)/g, '$1\u00a0');
    if (i18next.language !== 'fr') return whole;
    return whole.replace(/ (?=[!?:;»])/g, '\u00a0').replaceAll('« ', '«\u00a0');
  },
} as const;

const i18next = createInstance();

let tables: LocaleLoaders = {};
let report: (error: Error) => void = () => {};
let undetectedReported = false;
let wanted = '';
let ready: Promise<void> = Promise.resolve();

function tableFor(code: string | undefined): string {
  if (code) return findLanguage(tables, code) ?? FALLBACK_LANGUAGE;
  if (!undetectedReported) {
    undetectedReported = true;
    report(new Error(`i18n couldn't detect locale (${code})`));
  }
  return FALLBACK_LANGUAGE;
}

async function loadTable(code: string) {
  const name = tableFor(code);
  if (i18next.hasResourceBundle(name, NAMESPACE)) return;
  const table = await tables[name]?.();
  // Set directly: the library's own way to add a table copies every text.
  if (table) i18next.services.resourceStore.data[name] = { [NAMESPACE]: table.default };
}

const nextTry = () => new Promise(resolve => setTimeout(resolve, RETRY_MS));

/** Loads a table, however often that has to be tried, until another language is wanted. */
async function loadAtLast(code: string, isWanted: () => boolean) {
  while (isWanted()) {
    try {
      await loadTable(code);
      if (isWanted()) await i18next.changeLanguage(code || FALLBACK_LANGUAGE);
      return;
    } catch {
      await nextTry();
    }
  }
}

const hasTexts = () => i18next.hasResourceBundle(tableFor(i18next.language), NAMESPACE);

/**
 * Switches all texts. The last call wins, however long each table takes to load. One that can't be
 * loaded is tried again and again; until it is there the language before stays, at the start English.
 */
async function changeLanguage(code: string): Promise<void> {
  wanted = code;
  try {
    await loadTable(code);
  } catch (error) {
    void nextTry().then(() => loadAtLast(code, () => wanted === code));
    await loadAtLast(FALLBACK_LANGUAGE, () => !hasTexts());
    throw error;
  }
  if (wanted === code) await i18next.changeLanguage(code || FALLBACK_LANGUAGE);
}

/**
 * Registers the tables and turns to the device's language. Called once, before anything draws;
 * `i18n.ready` tells when its texts are there.
 */
function loadLocales(registered: LocaleLoaders, reportError: (error: Error) => void): void {
  tables = registered;
  report = reportError;
  const deviceLanguage = getDeviceLanguage();
  void i18next
    .use(initReactI18next)
    .use(nonBreakingSpaces)
    .init({
      lng: deviceLanguage || FALLBACK_LANGUAGE,
      // A language with a table of its own never borrows from another: a missing text shows its key.
      fallbackLng: code => [tableFor(code)],
      load: 'currentOnly',
      resources: {},
      nsSeparator: false,
      postProcess: nonBreakingSpaces.name,
      interpolation: {
        escapeValue: false,
        alwaysFormat: true,
        format: (value: unknown) =>
          typeof value === 'number' ? numberToStringWithSpaces(value) : (value as string),
      },
      react: { useSuspense: false },
      initAsync: false,
      showSupportNotice: false,
    });
  ready = changeLanguage(deviceLanguage).catch(report);
}

export const i18n = {
  loadLocales,
  changeLanguage,
  /** Whether there are texts in that very language. */
  hasTable: (code: string): boolean => Object.hasOwn(tables, code),
  t: i18next.t,
  /** The language whose table speaks for this one: its own, or English. */
  getResolvedLanguage: tableFor,
  /** The active language as it was last asked for. */
  get language(): string {
    return i18next.language;
  },
  /** Settles once the device's language can be shown. */
  get ready(): Promise<void> {
    return ready;
  },
  /** Calls the listener at each switch, before the screens draw in the new language. */
  onLanguageChanged(listener: (code: string) => void): void {
    i18next.on('languageChanged', listener);
  },
};
