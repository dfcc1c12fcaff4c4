import { renderToString } from 'react-dom/server';
import { afterEach, expect, test, vi } from 'vitest';
import { locales } from '@/app/locales';
import { i18n } from '@/framework/i18n/i18n';
import { useDateNames } from './useDateNames';

const DAY = '2026-12-24';

function Dates() {
  const { getLabelledDate, getDateWithWeekday } = useDateNames();
  return [getLabelledDate('Today', DAY), getDateWithWeekday(DAY)].join(' | ');
}

afterEach(() => vi.restoreAllMocks());

test.each([
  ['ar', 'Today، 24 ديسمبر | الخميس، 24 ديسمبر'],
  ['fi', 'Today, 24.12. | to 24.12.'],
  ['lt', 'Today, gruod. 24 | gruod. 24, kt'],
])('formats dates in %s without Intl, which differs between phones', async (language, dates) => {
  i18n.loadLocales(locales, () => {});
  await i18n.changeLanguage(language);
  const intlFormat = vi.spyOn(Intl, 'DateTimeFormat');
  expect(renderToString(<Dates />)).toBe(dates);
  expect(intlFormat).not.toHaveBeenCalled();
});
