import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { i18n } from '@/framework/i18n/i18n';
import { usePunctuation } from '@/app/locales/usePunctuation';

/** Turns "Okt." into "Okt". Thai "ต.ค." and Lithuanian "3 d." keep their periods. */
const stripTrailingPeriod = (date: string) => date.replace(/(^|\s)([^\s.\d]{2,})\.$/, '$1$2');

/**
 * Weekday patterns of languages that are formatted with Day.js instead of `Intl`. Older phones use
 * other digits in Arabic and abbreviate Finnish months. Lithuanian months would be numbers, or too long.
 */
const OWN_WEEKDAYS: Record<string, string> = { ar: 'dddd', fi: 'ddd', lt: 'ddd' };

/** Formats short dates and parts of dates in the displayed language. */
export function useDateNames() {
  const { comma, yearSeparator, weekdaySeparator = comma } = usePunctuation();
  const locale = i18n.getResolvedLanguage(useTranslation().i18n.language).replace('_', '-');
  const write = (day: string, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(locale, options).format(dayjs(day).toDate());

  // Without a day, their abbreviated months are numbers.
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
    /** E.g. "Today, 3 Mar". */
    getLabelledDate: (name: string, day: string) => `${name}${comma}${getDate(day)}`,
    /** E.g. "Tue, 3 Mar". */
    getDateWithWeekday: (day: string) =>
      writeOwn(day, `${ownWeekday}, D MMM`) ||
      (yearSeparator
        ? write(day, { month: 'short', day: 'numeric', weekday: 'short' })
        : `${getWeekday(day)}${weekdaySeparator}${getDate(day)}`),
    /** Not the first letter of the weekday, which is the same for all in several languages. */
    getWeekdayLetter: (day: string) => write(day, { weekday: 'narrow' }).toLocaleUpperCase(locale),
    capitalize: ([first = '', ...rest]: string) => first.toLocaleUpperCase(locale) + rest.join(''),
  };
}
