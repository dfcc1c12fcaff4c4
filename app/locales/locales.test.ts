import { existsSync } from 'node:fs';
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { buildTranslations } from './buildTranslations';
import { getDateLocale } from './languages';
import { findTranslationErrors, listTexts, type TextExceptions } from './validateTranslations';
import * as englishParts from './en';
import englishPermissions from './en/permissions.json';
import { locales } from './index';

const english = buildTranslations(englishParts);

/** `nb` uses the translations of `no`. */
const languages = Object.entries(locales).filter(([code]) => code !== 'nb');

async function exceptionsOf(language: string): Promise<TextExceptions> {
  const file = `${import.meta.dirname}/${language}/exceptions.ts`;
  return existsSync(file) ? (await import(/* @vite-ignore */ file)).exceptions : {};
}

test.each(languages)('%s has all translations', async (code, load) => {
  const { default: translations } = await load();
  expect(
    findTranslationErrors(listTexts(translations), listTexts(english), await exceptionsOf(code)),
  ).toEqual([]);
});

test.each(languages.filter(([code]) => code !== 'en'))(
  '%s loads a Day.js locale, without which dates are in English',
  async (code, load) => {
    await load();
    expect(getDateLocale(code)).not.toBe('en');
  },
);

test.each(languages)(
  'dates in %s start with the day or the month, as usual (if not, see dates/dayFirstDates.ts)',
  async (code, load) => {
    await load();
    const date = new Date(2026, 10, 25);
    const locale = `${code.replace('_', '-')}-u-ca-gregory-nu-latn`;
    const usual = date.toLocaleDateString(locale, { day: 'numeric', month: 'long' });
    const getStart = (text: string) => /^\d*\.?/.exec(text)?.[0];
    const text = dayjs(date).locale(getDateLocale(code)).format('MMMM D');
    expect(getStart(text), `“${text}” instead of “${usual}”`).toBe(getStart(usual));
  },
);

test.each(languages)('%s has all iOS permission descriptions', async code => {
  const { ios } = await import(`./${code}/permissions.json`);
  expect(Object.keys(ios)).toEqual(Object.keys(englishPermissions.ios));
  // Xcode reads them between quotation marks.
  for (const reason of Object.values(ios)) expect(reason).toMatch(/^[^"\\\n]+$/);
});

test('reports each kind of translation error', () => {
  const reference = new Map([
    ['a', '<b>{{x}}</b> 🔥'],
    ['b', 'two\nlines'],
    ['c', 'ends '],
    ['mealPlanCatalog.soup.steps.0', 'Cut.'],
    ['mealPlanCatalog.soup.steps.1', 'Cook.'],
    ['updateDetails', 'Update'],
    ['updateDetailsDescription', 'Tap “Update”'],
    ['meal.fixResult', 'Fix'],
    ['meal.wantToRefineYourResult', 'Tap “Fix”'],
  ]);
  const countErrors = (key: string, text: string, exceptions: TextExceptions = {}) =>
    findTranslationErrors(new Map([...reference, [key, text]]), reference, exceptions).length;

  expect(findTranslationErrors(reference, reference, {})).toEqual([]);
  const invalidTexts: [string, string][] = [
    ['a', '<b>{{y}}</b> 🔥'],
    ['a', '<b>{{x}}</b>'],
    ['a', '<b>{{x}} 🔥'],
    ['a', '<b><b>{{x}}</b></b> 🔥'],
    ['b', 'one line'],
    ['b', 'two\nlines '],
    // Cyrillic letters before a Latin one
    ['c', 'с\u0430t'],
    ['c', 'Dovu עוזר'],
    ['extra', 'text'],
    ['mealPlanCatalog.soup.steps.1', 'Cut.'],
    ['updateDetails', 'Change'],
  ];
  for (const [key, text] of invalidTexts) expect(countErrors(key, text), text).toBeGreaterThan(0);

  expect(countErrors('c', 'ends')).toBe(0);
  // The exception is for another text.
  expect(countErrors('b', 'one line', { lineBreaks: ['weight'] })).toBeGreaterThan(0);
});
