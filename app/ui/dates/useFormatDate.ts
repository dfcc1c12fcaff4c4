import dayjs, { type ConfigType } from 'dayjs';
import { useTranslation } from 'react-i18next';
import { getDateLocale } from '@/app/locales/languages';

/** Returns a new function when the language changes, so that memoized dates are formatted again. */
export function useFormatDate() {
  const locale = getDateLocale(useTranslation().i18n.language);
  return (date: ConfigType, format: string): string => dayjs(date).locale(locale).format(format);
}
