import { getDeviceLocale } from '@/platform/device/deviceLocale';

/** Older Android versions still report the former codes of these languages. */
const RENAMED_LANGUAGES: Record<string, string> = { iw: 'he', in: 'id' };

/** Converts a locale identifier like `pt-BR` or `pt-BR-u-mu-celsius` to a code like `pt_br`. */
export function toLanguageCode(locale: string): string {
  const [language = '', region] = locale.toLowerCase().split(/[-_]/);
  const currentCode = RENAMED_LANGUAGES[language] ?? language;
  return region ? `${currentCode}_${region}` : currentCode;
}

/** Returns the locale of a language code, or else that of its base language. */
export function findLanguage<Locales extends object>(
  locales: Locales,
  code: string,
): (keyof Locales & string) | undefined {
  const base = code.split('_')[0] ?? '';
  return [code, base].find((name): name is keyof Locales & string => Object.hasOwn(locales, name));
}

/** The device's language code, or an empty string if it is unknown. */
export const getDeviceLanguage = (): string => toLanguageCode(getDeviceLocale());
