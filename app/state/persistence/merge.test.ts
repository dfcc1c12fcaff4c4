import { expect, it } from 'vitest';
import { recounts } from '@/app/state/rootReducer';
import { mergeSlices } from './merge';

const MONDAY = '2026-03-02';
const TUESDAY = '2026-03-03';

const meal = (id: string, kcal: number) => ({
  id,
  datetime: `${MONDAY} 12:00:00`,
  macrosTotal: { kcal },
});
type Meal = ReturnType<typeof meal>;

type Days = Record<string, Meal[]>;

const diary = (days: Days) => ({
  mealsDiary: {
    ids: Object.keys(days),
    entities: Object.fromEntries(
      Object.entries(days).map(([date, meals]) => [
        date,
        {
          date,
          meals,
          macrosTotal: { kcal: meals.reduce((sum, m) => sum + m.macrosTotal.kcal, 0) },
        },
      ]),
    ),
  },
});

const [oats, soup, tea, fish] = [
  meal('oats', 1),
  meal('soup', 20),
  meal('tea', 300),
  meal('fish', 4000),
];
const largeSoup = meal('soup', 50_000);
const hugeSoup = meal('soup', 600_000);
const before = { [MONDAY]: [oats, soup], [TUESDAY]: [] };

it.each<Record<'mine' | 'theirs' | 'both', Days> & { what: string }>([
  {
    what: 'each added one',
    mine: { ...before, [MONDAY]: [oats, soup, tea] },
    theirs: { ...before, [MONDAY]: [oats, soup, fish] },
    both: { [MONDAY]: [oats, soup, tea, fish], [TUESDAY]: [] },
  },
  {
    what: 'both removed one',
    mine: { ...before, [MONDAY]: [oats] },
    theirs: { ...before, [MONDAY]: [oats] },
    both: { [MONDAY]: [oats], [TUESDAY]: [] },
  },
  {
    what: 'both changed one',
    mine: { ...before, [MONDAY]: [oats, largeSoup] },
    theirs: { ...before, [MONDAY]: [oats, hugeSoup] },
    both: { [MONDAY]: [oats, largeSoup], [TUESDAY]: [] },
  },
  {
    what: 'one added something where the other moved one away',
    mine: { ...before, [MONDAY]: [oats, soup, tea] },
    theirs: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    both: { [MONDAY]: [oats, tea], [TUESDAY]: [soup] },
  },
  {
    what: 'one removed what the other moved',
    mine: { ...before, [MONDAY]: [oats] },
    theirs: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    both: { [MONDAY]: [oats], [TUESDAY]: [] },
  },
  {
    what: 'one moved what the other changed',
    mine: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    theirs: { ...before, [MONDAY]: [oats, largeSoup] },
    both: { [MONDAY]: [oats], [TUESDAY]: [soup] },
  },
  {
    what: 'one changed what the other moved',
    mine: { ...before, [MONDAY]: [oats, largeSoup] },
    theirs: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    both: { [MONDAY]: [oats, largeSoup], [TUESDAY]: [] },
  },
  {
    what: 'both moved one, to different days',
    mine: { [MONDAY]: [oats], [TUESDAY]: [soup] },
    theirs: { [MONDAY]: [oats], [TUESDAY]: [], '2026-03-04': [soup] },
    both: { [MONDAY]: [oats], [TUESDAY]: [soup], '2026-03-04': [] },
  },
])('merges the changes of two tabs when $what', ({ mine, theirs, both }) => {
  const merged = mergeSlices(diary(before), diary(mine), diary(theirs), recounts);
  const { entities } = merged.mealsDiary as ReturnType<typeof diary>['mealsDiary'];
  for (const [date, day] of Object.entries(diary(both).mealsDiary.entities)) {
    expect(entities[date]?.meals.map(({ id }) => id).sort()).toEqual(
      day.meals.map(({ id }) => id).sort(),
    );
    expect(entities[date]?.macrosTotal.kcal).toBe(day.macrosTotal.kcal);
  }
});
