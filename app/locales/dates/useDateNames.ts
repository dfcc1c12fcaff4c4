import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { i18n } from '@/framework/i18n/i18n';
import { usePunctuation } from '@/app/locales/usePunctuation';

/** "Okt" in place of "Okt."; Thai's "ต.ค." and Lithuanian's "3 d." need their points. */
const stripTrailingPeriod = (date: string) => date.replace(/(^|\s)([^\s.\d]{2,})\.$/, '$1$2');

/**
 * The weekday of languages whose dates the app writes itself. Older phones write Arabic ones in other figures
 * than the app, and shorten Finnish months; Lithuanian months are figures, or too long for Home's line.
 */
const OWN_WEEKDAYS: Record<string, string> = { ar: 'dddd', fi: 'ddd', lt: 'ddd' };

/** Parts of a date as the interface's language writes them, short. */
export function useDateNames() {
  const { comma, yearSeparator, weekdaySeparator = comma } = usePunctuation();
  const locale = i18n.getResolvedLanguage(useTranslation().i18n.language).replace('_', '-');
  const write = (day: string, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(locale, options).format(dayjs(day).toDate());

  // Their short months are figures where they stand alone.
  const monthAlone = locale === 'lt' || locale === 'bg' ? 'long' : 'short';
  const ownWeekday = OWN_WEEKDAYS[locale];
  const writeOwn = (day: string, pattern: string) =>
    ownWeekday && dayjs(day).locale(locale).format(pattern);

  const withEnding = (date: string) => (locale === 'fr' ? date.replace(/^1 /, '1er ') : date);

  const getMonth = (day: string) => stripTrailingPeriod(write(day, { month: monthAlone }));
  const getWeekday = (day: string) => write(day, { weekday: 'short' });
  const getDate = (day: string) =>
    locale === 'en'
      ? `${write(day, { day: 'numeric' })} ${getMonth(day)}`
      : writeOwn(day, 'MMM D') ||
        withEnding(stripTrailingPeriod(write(day, { month: 'short', day: 'numeric' })));

  return {
    getMonth,
    yearEnd: yearSeparator,
    /** The date after a word for it, as in "Today, 3 Mar". */
    getLabelledDate: (name: string, day: string) => `${name}${comma}${getDate(day)}`,
    /** As in "Tue, 3 Mar". */
    getDateWithWeekday: (day: string) =>
      writeOwn(day, `${ownWeekday}, D MMM`) ||
      (yearSeparator
        ? write(day, { month: 'short', day: 'numeric', weekday: 'short' })
        : `${getWeekday(day)}${weekdaySeparator}${getDate(day)}`),
    /** The narrow form: in several languages all short weekdays begin with the same letter. */
    getWeekdayLetter: (day: string) => write(day, { weekday: 'narrow' }).toLocaleUpperCase(locale),
    capitalize: ([first = '', ...rest]: string) => first.toLocaleUpperCase(locale) + rest.join(''),
  };
}
