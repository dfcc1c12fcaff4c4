import { readFileSync, readdirSync } from 'node:fs';
import { expect, it } from 'vitest';
import { locales } from '@/app/locales';
import { estimateActivity, findActivityWords } from './activities.mjs';
import { findFoodWords, translateFoodName } from './foodWords.mjs';
import { parseMeal } from './parseMeal.mjs';

it.each(Object.keys(locales))(
  'understands the examples of the app in %s (if not, add their words to devserver/vocabulary)',
  async language => {
    const { default: texts } = await locales[language]();
    const meal = texts.mealDescribe.hint.replace(/^(?:例：|예: |เช่น |\D*)/, '');
    const { items, unknown } = parseMeal(meal, { language });
    expect(unknown, meal).toEqual([]);
    // Two tacos and the juice
    expect(
      items.map(({ amount }) => amount),
      meal,
    ).toEqual(expect.arrayContaining([200, 250]));
    const activity = texts.addActivity.inputPlaceholder.replace(/^[^:：.]*[:：.]+\s*/, '');
    const estimate = estimateActivity({ text: activity, language });
    expect(estimate, activity).toMatchObject({ durationInMinutes: 45, kcal: 393.8 });
    if (language !== 'en') expect(translateFoodName(language, 'Bun')).not.toBe('Bun');
  },
);

it('only translates words that the back end knows', () => {
  const folder = new URL('vocabulary/', import.meta.url);
  const lines = readdirSync(folder).flatMap(file =>
    readFileSync(new URL(file, folder), 'utf8').trim().split('\n'),
  );
  const isUnknown = english =>
    [findFoodWords, findActivityWords].every(find => {
      const [phrase, ...others] = find(english, 'en');
      return !phrase.isExact || others.length;
    });
  const englishWords = new Set(lines.map(line => line.split(': ')[0]));
  expect([...englishWords].filter(isUnknown)).toEqual([]);
});
