import dayjs, { type ConfigType } from 'dayjs';
import { useTranslation } from 'react-i18next';
import { getDateLocale } from '@/app/locales/languages';

/**
 * Returns a function that formats dates in the app's language. Its identity changes with the
 * language, so memoized output updates, unlike that of `dayjs(day).format()`.
 */
export function useFormatDate() {
  const locale = getDateLocale(useTranslation().i18n.language);
  return (date: ConfigType, format: string): string => dayjs(date).locale(locale).format(format);
}
