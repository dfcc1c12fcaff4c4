import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { i18n } from '@/framework/i18n/i18n';
import { usePunctuation } from '@/app/locales/usePunctuation';

/** Turns "Okt." into "Okt". Thai "ต.ค." and Lithuanian "3 d." keep their periods. */
const stripTrailingPeriod = (date: string) => date.replace(/(^|\s)([^\s.\d]{2,})\.$/, '$1$2');

/**
 * Weekday patterns of languages that are formatted with Day.js instead of `Intl`: older phones use
 * other digits in Arabic and abbreviate Finnish months, and short Lithuanian months are numbers.
 */
const DAYJS_WEEKDAYS: Record<string, string> = { ar: 'dddd', fi: 'ddd', lt: 'ddd' };

/** Formats short dates and parts of dates in the displayed language. */
export function useDateNames() {
  const { comma, yearSeparator, weekdaySeparator = comma } = usePunctuation();
  const locale = i18n.getResolvedLanguage(useTranslation().i18n.language).replace('_', '-');
  const formatWithIntl = (day: string, options: Intl.DateTimeFormatOptions) =>
    new Intl.DateTimeFormat(locale, options).format(dayjs(day).toDate());

  // Without a day, `Intl` abbreviates the months of these languages to numbers.
  const monthStyle = locale === 'lt' || locale === 'bg' ? 'long' : 'short';
  const dayjsWeekday = DAYJS_WEEKDAYS[locale];
  const formatWithDayjs = (day: string, pattern: string) =>
    dayjsWeekday && dayjs(day).locale(locale).format(pattern);

  const addOrdinalSuffix = (date: string) => (locale === 'fr' ? date.replace(/^1 /, '1er ') : date);

  const getMonth = (day: string) => stripTrailingPeriod(formatWithIntl(day, { month: monthStyle }));
  const getWeekday = (day: string) => formatWithIntl(day, { weekday: 'short' });
  const getDate = (day: string) =>
    locale === 'en'
      ? `${formatWithIntl(day, { day: 'numeric' })} ${getMonth(day)}`
      : formatWithDayjs(day, 'MMM D') ||
        addOrdinalSuffix(
          stripTrailingPeriod(formatWithIntl(day, { month: 'short', day: 'numeric' })),
        );

  return {
    getMonth,
    yearSeparator,
    /** E.g. "Today, 3 Mar". */
    getLabelledDate: (label: string, day: string) => `${label}${comma}${getDate(day)}`,
    /** E.g. "Tue, 3 Mar". Languages with a `yearSeparator` write the weekday last. */
    getDateWithWeekday: (day: string) =>
      formatWithDayjs(day, `${dayjsWeekday}, D MMM`) ||
      (yearSeparator
        ? formatWithIntl(day, { month: 'short', day: 'numeric', weekday: 'short' })
        : `${getWeekday(day)}${weekdaySeparator}${getDate(day)}`),
    /** Uses the narrow name, since all weekdays start with the same letter in some languages. */
    getWeekdayLetter: (day: string) =>
      formatWithIntl(day, { weekday: 'narrow' }).toLocaleUpperCase(locale),
    capitalize: ([first = '', ...rest]: string) => first.toLocaleUpperCase(locale) + rest.join(''),
  };
}
