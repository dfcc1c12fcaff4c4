/*
 * Merges two changed versions of a small state that have a common origin, and compares the result
 * with the expected one. The diary cases describe days as lists of meals, from which a helper
 * builds the slice with its totals. The last test does the same for a list that isn't divided into
 * days, with the two versions in both orders.
 */
import { expect, it } from 'vitest';
import { recalculators } from '@/app/state/rootReducer';
import { mergeSlices } from './merge';

const MONDAY = '2026-03-02';
const TUESDAY = '2026-03-03';

/**
 * The time is on Monday even if a case puts the meal in another day, so the list that contains a
 * meal decides its day here.
 */
const meal = (id: string, kcal: number) => ({
  id,
  datetime: `${MONDAY} 12:00:00`,
  macrosTotal: { kcal },
});
type Meal = ReturnType<typeof meal>;

type Days = Record<string, Meal[]>;

/**
 * Calculates the totals from the meals, so the inputs and the expected days are consistent.
 */
const diary = (days: Days) => ({
  mealsDiary: {
    ids: Object.keys(days),
    entities: Object.fromEntries(
      Object.entries(days).map(([date, meals]) => [
        date,
        {
          date,
          meals,
          macrosTotal: { kcal: meals.reduce((sum, { macrosTotal }) => sum + macrosTotal.kcal, 0) },
        },
      ]),
    ),
  },
});

/**
 * Each meal uses another decimal place, so a total reveals its meals: 321 is oats, soup and tea,
 * and 4321 is all four.
 */
const [oats, soup, tea, fish] = [
  meal('oats', 1),
  meal('soup', 20),
  meal('tea', 300),
  meal('fish', 4000),
];
/**
 * Has the ID of the soup above, and therefore counts as a change of that meal rather than as a new
 * one.
 */
const largeSoup = meal('soup', 50_000);
const hugeSoup = meal('soup', 600_000);
const before = { [MONDAY]: [oats, soup], [TUESDAY]: [] };

it.each<Record<'local' | 'remote' | 'expected', Days> & { what: string }>([
  {
    what: 'each added a meal',
    local: { ...before, [MONDAY]: [oats, soup, tea] },
    remote: { ...before, [MONDAY]: [oats, soup, fish] },
    expected: { [MONDAY]: [oats, soup, tea, fish], [TUESDAY]: [] },
  },
  {
    what: 'both removed the same meal',
    local: { ...before, [MONDAY]: [oats] },
    remote: { ...before, [MONDAY]: [oats] },
    expected: { [MONDAY]: [oats], [TUESDAY]: [] },
  },
  {
    what: 'both changed the same meal',
    local: { ...before, [MONDAY]: [oats, largeSoup] },
    remote: { ...before, [MONDAY]: [oats, hugeSoup] },
    expected: { [MONDAY]: [oats, largeSoup], [TUESDAY]: [] },
  },
  {
    what: 'the first added a meal to a day from which the second moved one',
    local: { ...before, [MONDAY]: [oats, soup, tea] },
    remote: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    expected: { [MONDAY]: [oats, tea], [TUESDAY]: [soup] },
  },
  {
    what: 'the first removed a meal that the second moved',
    local: { ...before, [MONDAY]: [oats] },
    remote: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    expected: { [MONDAY]: [oats], [TUESDAY]: [soup] },
  },
  {
    what: 'the first moved a meal that the second changed',
    local: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    remote: { ...before, [MONDAY]: [oats, largeSoup] },
    expected: { [MONDAY]: [oats], [TUESDAY]: [soup] },
  },
  {
    what: 'the first changed a meal that the second moved',
    local: { ...before, [MONDAY]: [oats, largeSoup] },
    remote: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    expected: { [MONDAY]: [oats], [TUESDAY]: [soup] },
  },
  {
    what: 'both moved the same meal to different days',
    local: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    remote: { [MONDAY]: [oats], [TUESDAY]: [], '2026-03-04': [soup] },
    expected: { [MONDAY]: [oats], [TUESDAY]: [soup], '2026-03-04': [] },
  },
])('merges the changes of two tabs when $what', ({ local, remote, expected }) => {
  // The common origin comes first. The order of the other two matters: if both changed the soup,
  // the local version is expected to win.
  const merged = mergeSlices(diary(before), diary(local), diary(remote), recalculators);
  const { entities } = merged.mealsDiary as ReturnType<typeof diary>['mealsDiary'];
  // Goes through the expected days, so a day that is missing from the result fails, even if it
  // should be empty.
  for (const [date, day] of Object.entries(diary(expected).mealsDiary.entities)) {
    // Sorted, since the order of the merged meals isn't part of the expectation.
    expect(entities[date]?.meals.map(({ id }) => id).sort()).toEqual(
      day.meals.map(({ id }) => id).sort(),
    );
    // IDs can't tell the versions of a meal apart, but totals can: 50,001 has the large soup and
    // 600,001 the huge one. If each tab added a meal, neither 321 nor 4021 is right, so the total
    // must be calculated anew.
    expect(entities[date]?.macrosTotal.kcal).toBe(day.macrosTotal.kcal);
  }
});

it('removes a favorite that one tab changed and the other removed', () => {
  const favorites = (...meals: Meal[]) => ({ favoriteMeals: { meals } });
  const before = favorites(soup, tea);
  const changed = favorites(largeSoup, tea);
  const removed = favorites(tea);
  // Tried in both orders, because a removal should win here whichever tab it comes from.
  expect(mergeSlices(before, changed, removed, recalculators)).toEqual(removed);
  expect(mergeSlices(before, removed, changed, recalculators)).toEqual(removed);
});
