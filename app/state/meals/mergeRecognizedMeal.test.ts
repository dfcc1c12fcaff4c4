/*
 * Checks how a correction by comment is merged into a recognised meal that the user has already
 * edited. Meals are written as short texts such as "Rice 200, -Chicken 150", which `toMeal` parses
 * and `toText` writes back, so each table row compares plain strings. The first table covers
 * ingredients and amounts, the second the meal's name, and the last test a total entered by hand.
 */
import { expect, it } from 'vitest';
import { getMacrosByIngredients } from '@/app/state/formulas/IngredientMacrosUtils';
import { mapMacros } from '@/app/state/formulas/macros';
import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { mergeRecognizedMeal } from './mergeRecognizedMeal';
import { MealDisplayMode, MealUnits, type MealIngredient, type MealRecord } from './types';

/**
 * Macros per unit, used for every nutrient alike. Foods not listed here, such as nuts and soup,
 * get 1.
 */
const KCAL: Record<string, number> = {
  Rice: 1.3,
  'Brown rice': 1.2,
  Chicken: 1.7,
  Turkey: 1.4,
  Apple: 0.5,
};

function toIngredient(text: string): MealIngredient {
  // The optional minus stays outside the name group, so a removed ingredient keeps its plain name.
  // The greedy group leaves only the last number as the amount: "Brown rice 200" gives "Brown
  // rice" and "200".
  const [, name = '', amount] = /^-?(.+) ([\d.]+)$/.exec(text) ?? [];
  const portion = { amount: Number(amount), macrosPerUnit: mapMacros(() => KCAL[name] ?? 1) };
  return { name, units: MealUnits.g, ...portion, macrosTotal: getTotals(portion) };
}

/** In "Rice 200, -Chicken 150" the chicken is removed. */
function toMeal(text: string, name = 'Lunch') {
  const parts = text.split(', ');
  const ingredients = parts.map(toIngredient);
  // Removed ingredients stay in the list and are only marked by position, as `mergeRecognizedMeal`
  // expects.
  const removed = [...parts.keys()].filter(index => parts[index]!.startsWith('-'));
  const meal: MealRecord = {
    id: name,
    name,
    datetime: '2026-05-04 12:00:00',
    units: MealUnits.g,
    displayMode: MealDisplayMode.amount,
    ...getMacrosByIngredients(ingredients, removed),
    amountPerServing: 100,
    ingredients,
  };
  return { meal, removed };
}

/**
 * Rounds amounts, so 87.5 is written as 88.
 */
const toText = ({ meal, removed }: { meal: MealRecord; removed: number[] }) =>
  (meal.ingredients ?? [])
    .map(
      ({ name, amount }, index) =>
        `${removed.includes(index) ? '-' : ''}${name} ${Math.round(amount)}`,
    )
    .join(', ');

const PLATE = 'Rice 200, Chicken 150';

// Columns: recognised meal, the user's edited version, comment, response, expected result.
// Responses build on the recognised meal, not on the edits. For "it was 175 g", the edited 300 g
// shrink by 175 / 300, so each 150 becomes 87.5.
it.each([
  // The comment doesn't refer to the user's changes
  [
    PLATE,
    'Rice 150, Chicken 150',
    'also 1 apple',
    `${PLATE}, Apple 180`,
    'Rice 150, Chicken 150, Apple 180',
  ],
  [
    PLATE,
    'Rice 200, -Chicken 150',
    'also 1 apple',
    `${PLATE}, Apple 180`,
    'Rice 200, -Chicken 150, Apple 180',
  ],
  [
    PLATE,
    `${PLATE}, Nuts 20`,
    'also 1 apple',
    `${PLATE}, Apple 180`,
    `${PLATE}, Apple 180, Nuts 20`,
  ],
  [PLATE, 'Rice 200, Turkey 90', 'no rice', 'Chicken 150', 'Turkey 90'],
  [PLATE, 'Rice 150, Chicken 150', 'it was turkey', 'Rice 200, Turkey 130', 'Rice 150, Turkey 130'],
  [
    PLATE,
    'Rice 150, Chicken 150',
    'the rice was brown',
    'Brown rice 200, Chicken 150',
    'Brown rice 150, Chicken 150',
  ],
  // The comment refers to the user's changes
  [PLATE, 'Rice 150, Chicken 150', 'rice 90 g', 'Rice 90, Chicken 150', 'Rice 90, Chicken 150'],
  [PLATE, 'Rice 150, Chicken 150', 'rice 200 g', PLATE, PLATE],
  [
    PLATE,
    'Rice 200, -Chicken 150',
    'it was turkey',
    'Rice 200, Turkey 130',
    'Rice 200, Turkey 130',
  ],
  [
    PLATE,
    'Rice 200, -Chicken 150',
    'chicken 100 g',
    'Rice 200, Chicken 100',
    'Rice 200, Chicken 100',
  ],
  [PLATE, `${PLATE}, Apple 90`, '1 apple', `${PLATE}, Apple 180`, `${PLATE}, Apple 180, -Apple 90`],
  // The comment refers to the whole meal
  [
    PLATE,
    'Rice 150, -Chicken 150, Nuts 20',
    'only half',
    'Rice 100, Chicken 75',
    'Rice 75, -Chicken 75, Nuts 10',
  ],
  [PLATE, 'Rice 150, Chicken 150', 'it was 175 g', 'Rice 100, Chicken 75', 'Rice 88, Chicken 88'],
  ['Rice 200', 'Rice 150', 'only half', 'Rice 100', 'Rice 75'],
  ['Rice 200', 'Rice 150', 'it was 100 g', 'Rice 100', 'Rice 100'],
])(
  'merges %s, changed to %s, with the response to "%s"',
  (recognised, edited, comment, response, expected) => {
    const merged = mergeRecognizedMeal(
      { ...toMeal(edited), recognised: toMeal(recognised).meal },
      { comment, response: toMeal(response).meal, earlierResponses: [toMeal(recognised).meal] },
    );
    expect(toText(merged)).toBe(expected);
    // No row has totals entered by hand, so the merged totals must equal those calculated from the
    // ingredients.
    expect(merged.meal).toMatchObject(
      getMacrosByIngredients(merged.meal.ingredients!, merged.removed),
    );
  },
);

// An entered name survives while at least half of the recognised ingredients remain: both do in
// the first row, none in the soup row. "Lunch" is the recognised name, so it counts as unedited
// and gives way.
it.each([
  ['My lunch', 'Rice 200, Chicken 150, Apple 180', 'My lunch'],
  ['Lunch', 'Rice 200, Chicken 150, Apple 180', 'Name in response'],
  ['My lunch', 'Soup 300', 'Name in response'],
])('a meal named "%s", corrected to "%s", is then named "%s"', (name, response, expected) => {
  const { meal: recognised } = toMeal(PLATE);
  const merged = mergeRecognizedMeal(
    { meal: { ...recognised, name }, removed: [], recognised },
    {
      comment: '',
      response: toMeal(response, 'Name in response').meal,
      earlierResponses: [recognised],
    },
  );
  expect(merged.meal.name).toBe(expected);
});

// The entered 450 is 100 above the ingredients' 350. That difference is kept on top of the new
// sum: 350 + 180 + 100 = 630.
it('adds to totals that the user entered for the whole meal', () => {
  const { meal: recognised } = toMeal(PLATE);
  const meal = { ...recognised, amount: 450 };
  const merged = mergeRecognizedMeal(
    { meal, removed: [], recognised },
    {
      comment: 'also 1 apple',
      response: toMeal(`${PLATE}, Apple 180`).meal,
      earlierResponses: [recognised],
    },
  );
  expect(merged.meal.amount).toBe(630);
});
