import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';

/** Parts of a date as the interface's language writes them, short. */
export function useDateNames() {
  const locale = useTranslation().i18n.language.replace('_', '-');
  const write = (day: string, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(locale, options).format(dayjs(day).toDate());

  return {
    getDayOfMonth: (day: string) => write(day, { day: 'numeric' }),
    getWeekday: (day: string) => write(day, { weekday: 'short' }),
    getMonth: (day: string) => write(day, { month: 'short' }).replace(/\.$/, ''),
    /** The narrow form: in several languages all short weekdays begin with the same letter. */
    getWeekdayLetter: (day: string) => write(day, { weekday: 'narrow' }).toLocaleUpperCase(locale),
    capitalize: ([first = '', ...rest]: string) => first.toLocaleUpperCase(locale) + rest.join(''),
  };
}
