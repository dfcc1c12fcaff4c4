import dayjs, { type ConfigType } from 'dayjs';
import { useTranslation } from 'react-i18next';
import { getDateLocale } from '@/app/locales/languages';

/**
 * Writes dates in the interface's language, as in `formatDate(day, 'D MMMM')`. The function is a new
 * one after each switch of the language: what React remembers of a date is then written again, which
 * a plain `dayjs(day).format()` in a component isn't.
 */
export function useFormatDate() {
  const locale = getDateLocale(useTranslation().i18n.language);
  return (date: ConfigType, format: string): string => dayjs(date).locale(locale).format(format);
}
