import { getDeviceLocale } from '@/platform/device/deviceLocale';

/** Older Android versions still report the former codes of these languages. */
const RENAMED: Record<string, string> = { iw: 'he', in: 'id' };

/**
 * Converts a locale identifier to the name of a locale: `pt-BR` to `pt_br`, `en_US` to `en_us`.
 * Ignores regional preferences that Android appends, as in `pt-BR-u-mu-celsius`.
 */
export function toLanguageCode(locale: string): string {
  const [language = '', region] = locale.toLowerCase().split(/[-_]/);
  const current = RENAMED[language] ?? language;
  return region ? `${current}_${region}` : current;
}

/** Returns the locale of a language code, or else that of its base language. */
export function findLanguage<Table extends object>(
  tables: Table,
  code: string,
): (keyof Table & string) | undefined {
  const base = code.split('_')[0] ?? '';
  return [code, base].find((name): name is keyof Table & string => Object.hasOwn(tables, name));
}

/** The device's language code, or an empty string if it is unknown. */
export const getDeviceLanguage = (): string => toLanguageCode(getDeviceLocale());
