import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { findLanguage, getDeviceLanguage } from './deviceLanguage';

/** Dynamic imports by language code. A locale is loaded when its language is first used. */
export type LocaleLoaders = Record<string, () => Promise<{ default: object }>>;

const NAMESPACE = 'translation';
const FALLBACK_LANGUAGE = 'en';
const RETRY_MS = 3000;

/** Prevents line breaks inside numbers, before percent signs and before French punctuation. */
const nonBreakingSpaces = {
  type: 'postProcessor',
  name: 'nonBreakingSpaces',
  process(text: string) {
    const joined = text.replace(/\b(\d{1,3}) (?=%|\d{3}\b)/g, '$1\u00a0');
    if (i18next.language !== 'fr') return joined;
    return joined.replace(/ (?=[!?:;»])/g, '\u00a0').replaceAll('« ', '«\u00a0');
  },
} as const;

const i18next = createInstance();

let locales: LocaleLoaders = {};
let report: (error: Error) => void = () => {};
let isMissingLocaleReported = false;
let selectedCode = '';
let ready: Promise<void> = Promise.resolve();

function resolveLanguage(code: string | undefined): string {
  if (code) return findLanguage(locales, code) ?? FALLBACK_LANGUAGE;
  if (!isMissingLocaleReported) {
    isMissingLocaleReported = true;
    report(new Error(`i18n couldn't detect locale (${code})`));
  }
  return FALLBACK_LANGUAGE;
}

async function loadLocale(code: string) {
  const name = resolveLanguage(code);
  if (i18next.hasResourceBundle(name, NAMESPACE)) return;
  const locale = await locales[name]?.();
  // Set directly, because `addResourceBundle` copies every text.
  if (locale) i18next.services.resourceStore.data[name] = { [NAMESPACE]: locale.default };
}

const waitForRetry = () => new Promise(resolve => setTimeout(resolve, RETRY_MS));

/** Loads a locale, with retries for as long as `shouldContinue` returns true. */
async function loadWithRetries(code: string, shouldContinue: () => boolean) {
  while (shouldContinue()) {
    try {
      await loadLocale(code);
      if (shouldContinue()) await i18next.changeLanguage(code || FALLBACK_LANGUAGE);
      return;
    } catch {
      await waitForRetry();
    }
  }
}

const hasTranslations = () =>
  i18next.hasResourceBundle(resolveLanguage(i18next.language), NAMESPACE);

/**
 * Changes the language. The last call wins. If a locale can't be loaded, loading is retried, and
 * the previous language stays active (at launch English).
 */
async function changeLanguage(code: string): Promise<void> {
  selectedCode = code;
  try {
    await loadLocale(code);
  } catch (error) {
    void waitForRetry().then(() => loadWithRetries(code, () => selectedCode === code));
    await loadWithRetries(FALLBACK_LANGUAGE, () => !hasTranslations());
    throw error;
  }
  if (selectedCode === code) await i18next.changeLanguage(code || FALLBACK_LANGUAGE);
}

/** Registers the locales and selects the device's language. Call once before the first render. */
function loadLocales(registered: LocaleLoaders, reportError: (error: Error) => void): void {
  locales = registered;
  report = reportError;
  const deviceLanguage = getDeviceLanguage();
  void i18next
    .use(initReactI18next)
    .use(nonBreakingSpaces)
    .init({
      lng: deviceLanguage || FALLBACK_LANGUAGE,
      // Languages with a locale don't fall back to others: a missing translation shows its key.
      fallbackLng: code => [resolveLanguage(code)],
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
  /** Whether there is a locale for exactly this language. */
  hasLocale: (code: string): boolean => Object.hasOwn(locales, code),
  t: i18next.t,
  /** The language whose translations are used for this one, for example `en` if it has none. */
  getResolvedLanguage: resolveLanguage,
  /** The selected language code. Its translations may be those of another one. */
  get language(): string {
    return i18next.language;
  },
  /** Resolves when the translations for the device's language are loaded. */
  get ready(): Promise<void> {
    return ready;
  },
  /** Calls the listener on each change, before the screens render in the new language. */
  onLanguageChanged(listener: (code: string) => void): void {
    i18next.on('languageChanged', listener);
  },
};
