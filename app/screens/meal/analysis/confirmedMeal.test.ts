import { expect, it } from 'vitest';
import { mapMacros } from '@/app/state/formulas/macros';
import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { mealState, type MealState } from '@/app/state/meals/mealState';
import {
  type EditableMeal,
  type Macros,
  MealDisplayMode,
  type MealRecord,
  MealUnits,
} from '@/app/state/meals/types';
import { buildMealRequest } from './buildMealRequest';

const { setMeal, update, updateMealDeletedIds, updateMealIngredient, updateMealMacros } =
  mealState.actions;
type Action = Parameters<typeof mealState.reducer>[1];

const createFood = (name: string, amount: number, kcalPerUnit = 1) => {
  const macrosPerUnit = mapMacros(nutrient => (nutrient === 'kcal' ? kcalPerUnit : 0.1));
  const macrosTotal = getTotals({ amount, macrosPerUnit });
  return { name, units: MealUnits.g, amount, macrosPerUnit, macrosTotal };
};

const plate: EditableMeal = {
  ...createFood('Plate', 300),
  datetime: '2026-03-02 12:00:00',
  amountPerServing: 300,
  displayMode: MealDisplayMode.amount,
  ingredients: [createFood('Rice', 180), createFood('Chicken', 120)],
};

function respond(state: MealState, response = plate) {
  const { text = '' } = buildMealRequest(state, 'en') ?? {};
  return mealState.reducer(state, setMeal(response, { text, languageCode: 'en' }));
}

const recognize = (response?: EditableMeal) =>
  respond({ ...mealState.getInitialState(), userDescription: 'A plate' }, response);

const correct = (state: MealState, scanComment: string) =>
  mealState.reducer(state, update({ scanComment }));

/** Splits the text of the next request into the confirmed meal and the user's own words. */
function readRequest(state: MealState, languageCode = 'en') {
  const lines = buildMealRequest(state, languageCode)?.text.split('\n') ?? [];
  const [, json] = /^The user has confirmed this meal.+?(\{.+)/.exec(lines[0] ?? '') ?? [];
  if (!json) return { lines };
  const { name, ingredients } = JSON.parse(json) as {
    name?: string;
    ingredients: ({ name: string; amount: number } & Macros)[];
  };
  const foods = ingredients.map(food => `${food.name} ${food.amount} g ${food.kcal} kcal`);
  return { name, foods, lines: lines.slice(1) };
}

const edit = (state: MealState, changes: Partial<MealRecord>, autoCalcEnabled = false) =>
  updateMealMacros({ meal: { ...state.meal!, ...changes }, autoCalcEnabled });

it.each<[change: string, (state: MealState) => Action, foods: string[], name?: string]>([
  ['a deletion', () => updateMealDeletedIds([1]), ['Rice 180 g 180 kcal']],
  ['the deletion of everything', () => updateMealDeletedIds([0, 1]), []],
  [
    'other nutrients of an ingredient',
    () => updateMealIngredient({ ingredientIndex: 0, ingredient: createFood('Rice', 90, 2) }),
    ['Rice 90 g 180 kcal', 'Chicken 120 g 120 kcal'],
    'Plate',
  ],
  [
    'an amount of the whole meal',
    state =>
      edit(state, { amount: 150, macrosTotal: getTotals({ ...state.meal!, amount: 150 }) }, true),
    ['Rice 90 g 90 kcal', 'Chicken 60 g 60 kcal'],
    'Plate',
  ],
  [
    'only the calories of the whole meal',
    state => edit(state, { macrosTotal: { ...state.meal!.macrosTotal, kcal: 600 } }),
    ['Rice 180 g 360 kcal', 'Chicken 120 g 240 kcal'],
    'Plate',
  ],
])('describes the meal after %s', (_, change, foods, name) => {
  const recognized = recognize();
  const edited = mealState.reducer(recognized, change(recognized));
  const corrected = correct(edited, 'only half');
  expect(readRequest(corrected)).toEqual({ name, foods, lines: ['only half'] });

  // Further corrections continue that text until the user changes the meal again.
  const next = correct(respond(corrected), 'and a cola');
  expect(readRequest(next)).toEqual({ name, foods, lines: ['only half', 'and a cola'] });
  const editedAgain = mealState.reducer(respond(next), updateMealDeletedIds([0]));
  expect(readRequest(correct(editedAgain, 'no salt'))).toEqual({
    foods: ['Chicken 120 g 120 kcal'],
    lines: ['no salt'],
  });
});

it('describes a meal without ingredients', () => {
  const recognized = recognize({ ...plate, ingredients: [] });
  const half = { amount: 150, macrosTotal: { ...recognized.meal!.macrosTotal, kcal: 150 } };
  const edited = mealState.reducer(recognized, edit(recognized, half));
  expect(readRequest(correct(edited, 'no salt')).foods).toEqual(['Plate 150 g 150 kcal']);
});

it('sends only the user’s words if the food is unchanged', () => {
  const recognized = recognize();
  const meal = { ...recognized.meal!, name: 'Lunch', datetime: '2026-03-02 13:00:00' };
  const renamed = mealState.reducer(recognized, update({ meal }));
  const lines = ['A plate', 'only half'];
  expect(readRequest(correct(renamed, 'only half'))).toEqual({ lines });
  // Drafts of older versions don't have the text of the last request.
  const draft = { ...respond(correct(renamed, 'only half')), lastRequest: undefined };
  expect(readRequest(correct(draft, 'no salt'))).toEqual({ lines: [...lines, 'no salt'] });
});

it('replaces words in another language than that of the app', () => {
  const corrected = correct(recognize(), 'auch eine Cola');
  const foods = ['Rice 180 g 180 kcal', 'Chicken 120 g 120 kcal'];
  expect(readRequest(corrected, 'de')).toEqual({ name: 'Plate', foods, lines: ['auch eine Cola'] });
});
