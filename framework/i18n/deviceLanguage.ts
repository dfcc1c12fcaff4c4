import { getDeviceLocale } from '@/platform/device/deviceLocale';

/** Codes that older Android versions still report for languages that were renamed since. */
const RENAMED: Record<string, string> = { iw: 'he', in: 'id' };

/**
 * Writes a locale identifier as tables are named: `pt-BR` as `pt_br`, `en_US` as `en_us`. Android adds
 * what the person has chosen for their region, as in `pt-BR-u-mu-celsius`.
 */
export function toLanguageCode(locale: string): string {
  const [language = '', region] = locale.toLowerCase().split(/[-_]/);
  const current = RENAMED[language] ?? language;
  return region ? `${current}_${region}` : current;
}

/** The table for a language code: its own, else its base language's, else none. */
export function findLanguage<Table extends object>(
  tables: Table,
  code: string,
): (keyof Table & string) | undefined {
  const base = code.split('_')[0] ?? '';
  return [code, base].find((name): name is keyof Table & string => Object.hasOwn(tables, name));
}

/** The device's language as a code, empty when the device doesn't tell. */
export const getDeviceLanguage = (): string => toLanguageCode(getDeviceLocale());
