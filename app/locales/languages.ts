import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { findLanguage, getDeviceLanguage, toLanguageCode } from '@/framework/i18n/deviceLanguage';
import { i18n } from '@/framework/i18n/i18n';
import { setPageLanguage } from '@/platform/device/pageLanguage';
import { type locales } from './index';

export interface LanguageData {
  /** Displayed code, e.g. `pt-BR`. */
  code: string;
  /** Name in the language itself. */
  name: string;
  /** Flag of the region. */
  emoji: string;
  /** Language and region, for speech recognition. */
  fullCode: string;
}

const REGIONAL_INDICATOR_A = 0x1f1e6;

function flagOf(region: string): string {
  const letters = [...region].map(letter => letter.charCodeAt(0) - 'A'.charCodeAt(0));
  return String.fromCodePoint(...letters.map(letter => REGIONAL_INDICATOR_A + letter));
}

function language(code: string, name: string, fullCode: string): LanguageData {
  return { code, name, emoji: flagOf(fullCode.slice(-2)), fullCode };
}

/** Languages of the interface by their stored code, in display order. */
export const appLanguages = {
  en: language('en', 'English', 'en-US'),
  es: language('es', 'Español', 'es-ES'),
  pt_br: language('pt-BR', 'Português (Brasil)', 'pt-BR'),
  pt: language('pt', 'Português', 'pt-PT'),
  fr: language('fr', 'Français', 'fr-FR'),
  de: language('de', 'Deutsch', 'de-DE'),
  ru: language('ru', 'Русский', 'ru-RU'),
  it: language('it', 'Italiano', 'it-IT'),
  nl: language('nl', 'Nederlands', 'nl-NL'),
  pl: language('pl', 'Polski', 'pl-PL'),
  sv: language('sv', 'Svenska', 'sv-SE'),
  da: language('da', 'Dansk', 'da-DK'),
  fi: language('fi', 'Suomi', 'fi-FI'),
  no: language('no', 'Norsk', 'nb-NO'),
  hu: language('hu', 'Magyar', 'hu-HU'),
  cs: language('cs', 'Čeština', 'cs-CZ'),
  sk: language('sk', 'Slovenčina', 'sk-SK'),
  ro: language('ro', 'Română', 'ro-RO'),
  bg: language('bg', 'Български', 'bg-BG'),
  el: language('el', 'Ελληνικά', 'el-GR'),
  ja: language('ja', '日本語', 'ja-JP'),
  ko: language('ko', '한국어', 'ko-KR'),
  th: language('th', 'ไทย', 'th-TH'),
  vi: language('vi', 'Tiếng Việt', 'vi-VN'),
  id: language('id', 'Bahasa Indonesia', 'id-ID'),
  ms: language('ms', 'Bahasa Melayu', 'ms-MY'),
  he: language('he', 'עברית', 'he-IL'),
  ar: language('ar', 'العربية', 'ar-SA'),
  tr: language('tr', 'Türkçe', 'tr-TR'),
  uk: language('uk', 'Українська', 'uk-UA'),
  lv: language('lv', 'Latviešu', 'lv-LV'),
  lt: language('lt', 'Lietuvių', 'lt-LT'),
  et: language('et', 'Eesti', 'et-EE'),
  sl: language('sl', 'Slovenščina', 'sl-SI'),
  sr: language('sr', 'Српски', 'sr-RS'),
  af: language('af', 'Afrikaans', 'af-ZA'),
  es_mx: language('es-MX', 'Español (México)', 'es-MX'),
  // The same translations as `no`: devices report either code.
  nb: language('nb', 'Norsk Bokmål', 'nb-NO'),
} satisfies Record<keyof typeof locales, LanguageData>;

/** Language code as stored in the profile, e.g. `pt_br`. */
export type LanguageCode = keyof typeof appLanguages;

const { lt, lv, et, sl, sr, af, bg, ...speechInputLanguages } = appLanguages;

/** Languages that speech recognition supports. */
export const languagesForRecognizeSpeech = speechInputLanguages;

export type SpeechLanguageCode = keyof typeof languagesForRecognizeSpeech;

/** Day.js locales with different names. Its `sr` uses Latin letters. */
const DATE_LOCALES: Record<string, string> = { no: 'nb', sr: 'sr-cyrl' };

/** Returns the Day.js locale of a language, or English if it isn't loaded. */
export function getDateLocale(code: string): string {
  const name = DATE_LOCALES[code] ?? code.replaceAll('_', '-').toLowerCase();
  const loadedLocale = [name, name.split('-')[0] ?? ''].find(locale =>
    Object.hasOwn(dayjs.Ls, locale),
  );
  return loadedLocale ?? 'en';
}

// Sets the Day.js locale before React re-renders, so that dates and texts change together.
i18n.onLanguageChanged(code => {
  dayjs.locale(getDateLocale(code));
  setPageLanguage(i18n.getResolvedLanguage(code).replace('_', '-'));
});

/**
 * The displayed language. Differs from the stored one while its translations can't be loaded, e.g.
 * offline.
 */
export const useResolvedLanguage = (): LanguageCode =>
  findLanguage(appLanguages, toLanguageCode(useTranslation().i18n.language)) ?? 'en';

export const LanguageUtils = {
  /** The device's language, or English if the app doesn't support it. */
  getLanguageCode: (): LanguageCode => findLanguage(appLanguages, getDeviceLanguage()) ?? 'en',

  /** The device's language, or English if speech recognition doesn't support it. */
  getSpeechLanguageCode: (): SpeechLanguageCode =>
    findLanguage(languagesForRecognizeSpeech, getDeviceLanguage()) ?? 'en',

  /** Falls back to the device's language. */
  getCurrentLanguageData(storedCode: string | undefined): LanguageData {
    const stored = Object.entries(appLanguages).find(([code]) => code === storedCode)?.[1];
    return stored ?? appLanguages[LanguageUtils.getLanguageCode()];
  },

  /** Resolves when the translations are loaded. */
  changeLanguage: (code: string): Promise<void> => i18n.changeLanguage(toLanguageCode(code)),
};
