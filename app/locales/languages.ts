import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { findLanguage, getDeviceLanguage, toLanguageCode } from '@/framework/i18n/deviceLanguage';
import { i18n } from '@/framework/i18n/i18n';
import { setPageLanguage } from '@/platform/device/pageLanguage';

export interface LanguageData {
  /** As it is shown and handed to date formatting, as in `pt-BR`. */
  code: string;
  /** What its speakers call it. */
  name: string;
  /** The flag of its region. */
  emoji: string;
  /** Language and region, as speech recognition wants them. */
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

/** The languages that the interface offers, in the order of the pickers, by the code that is stored. */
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
  nb: language('nb', 'Norsk Bokmål', 'nb-NO'),
};

/** A language as the profile stores it, as in `pt_br`. */
export type LanguageCode = keyof typeof appLanguages;

const { lt, lv, et, sl, sr, af, bg, ...speechInputLanguages } = appLanguages;

/** Whether it is written from right to left. */
export const isRightToLeft = (code: LanguageCode) => code === 'ar' || code === 'he';

/** The languages that speech input understands. */
export const languagesForRecognizeSpeech = speechInputLanguages;

export type SpeechLanguageCode = keyof typeof languagesForRecognizeSpeech;

/** The date library's names where they differ: its plain Serbian is in Latin letters. */
const DATE_LOCALES: Record<string, string> = { no: 'nb', sr: 'sr-cyrl' };

/** What the date library calls a language, English when it isn't loaded. */
export function getDateLocale(code: string): string {
  const name = DATE_LOCALES[code] ?? code.replaceAll('_', '-').toLowerCase();
  const known = [name, name.split('-')[0] ?? ''].find(locale => Object.hasOwn(dayjs.Ls, locale));
  return known ?? 'en';
}

// Selected before the screens draw again, so that dates never lag behind the words.
i18n.onLanguageChanged(code => {
  dayjs.locale(getDateLocale(code));
  setPageLanguage(i18n.getResolvedLanguage(code).replace('_', '-'));
});

/**
 * The language that the app speaks now. It lags behind the stored one while its words can't be loaded, as
 * without a network.
 */
export const useResolvedLanguage = (): LanguageCode =>
  findLanguage(appLanguages, toLanguageCode(useTranslation().i18n.language)) ?? 'en';

export const LanguageUtils = {
  /** The device's language, English when the app doesn't speak it. */
  getLanguageCode: (): LanguageCode => findLanguage(appLanguages, getDeviceLanguage()) ?? 'en',

  /** The device's language if speech input understands it, else English. */
  getSpeechLanguageCode: (): SpeechLanguageCode =>
    findLanguage(languagesForRecognizeSpeech, getDeviceLanguage()) ?? 'en',

  /** What to show for the stored language, or for the device's while none is stored. */
  getCurrentLanguageData(storedCode: string | undefined): LanguageData {
    const stored = Object.entries(appLanguages).find(([code]) => code === storedCode)?.[1];
    return stored ?? appLanguages[LanguageUtils.getLanguageCode()];
  },

  /** Switches words and dates; settles once the language can be shown. */
  changeLanguage: (code: string): Promise<void> => i18n.changeLanguage(toLanguageCode(code)),
};
