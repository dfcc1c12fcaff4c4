import { describe, expect, it } from 'vitest';
import { serializeIngredientNames } from '@/app/state/formulas/IngredientMacrosUtils';
import { mapMacros } from '@/app/state/formulas/macros';
import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { favoriteMeals } from './favoriteMeals';
import { mealState, type MealState } from './mealState';
import {
  MealDietaryTagStatus,
  MealDisplayMode,
  MealUnits,
  type EditableMeal,
  type MealIngredient,
} from './types';

const {
  update,
  setMeal,
  updateMealMacros,
  updateMealIngredient,
  addMealIngredient,
  updateMealDeletedIds,
  setMealDietaryTags,
} = mealState.actions;

const macrosPerUnit = {
  kcal: 1,
  protein: 0.1,
  carbs: 0,
  fats: 0,
  fiber: 0,
  sugar: 0,
  water: 0,
  sodium: 0,
};

const ingredient = (name: string, amount: number): MealIngredient => ({
  name,
  amount,
  units: MealUnits.g,
  macrosPerUnit,
  macrosTotal: getTotals({ amount, macrosPerUnit }),
});

const dietaryTags = [{ title: 'Vegan', status: MealDietaryTagStatus.verified }];

const bowl: EditableMeal = {
  name: 'Bowl',
  datetime: '2026-03-02 12:00:00',
  units: MealUnits.g,
  amount: 180,
  amountPerServing: 180,
  displayMode: MealDisplayMode.amount,
  macrosPerUnit,
  dietaryTags,
  ingredients: [ingredient('Rice', 100), ingredient('Beans', 50), ingredient('Corn', 30)],
};

type Action = Parameters<typeof mealState.reducer>[1];

const stateAfter = (...actions: Action[]): MealState =>
  [setMeal(bowl), ...actions].reduce(mealState.reducer, mealState.getInitialState());

const amountsOf = (state: MealState) => state.meal?.ingredients?.map(({ amount }) => amount);

it('keeps each response with the correction that led to it', () => {
  const { responseHistory, meal } = stateAfter(
    update({ scanComment: 'it was tofu' }),
    setMeal({ ...bowl, name: 'Tofu bowl' }),
  );
  expect(responseHistory?.map(({ meal: { name }, comment }) => [name, comment])).toEqual([
    ['Bowl', ''],
    ['Tofu bowl', 'it was tofu'],
  ]);
  expect(meal?.id).toMatch(/./);
  expect(meal?.macrosTotal.kcal).toBe(180);
});

it('keeps a name that the user has entered through several corrections', () => {
  const respond = (name: string) => setMeal({ ...bowl, name });
  const rename = update({ meal: { ...stateAfter().meal!, name: 'Lunch' } });
  const corrections = [respond('Tofu bowl'), respond('Soup')];
  expect(stateAfter(rename, ...corrections).meal?.name).toBe('Lunch');
  expect(stateAfter(...corrections).meal?.name).toBe('Soup');
});

describe('ingredients marked for deletion', () => {
  it('are excluded until they are unmarked', () => {
    const marked = stateAfter(updateMealDeletedIds([1]));
    expect(marked.meal).toMatchObject({ amount: 130, macrosTotal: { kcal: 130 }, dietaryTags: [] });
    expect(marked.dietaryTagsNeedUpdate).toBe(true);
    expect(amountsOf(marked)).toEqual([100, 50, 30]);
    expect(mealState.reducer(marked, updateMealDeletedIds([])).meal?.amount).toBe(180);
  });

  it('stay excluded when another one is added', () => {
    const added = addMealIngredient({ ingredient: ingredient('Lime', 5) });
    expect(stateAfter(updateMealDeletedIds([0]), added).meal?.amount).toBe(85);
  });
});

it('adds the first ingredient of a meal to its existing amount', () => {
  const soup = setMeal({ ...bowl, name: 'Soup', ingredients: undefined });
  const state = stateAfter(soup, addMealIngredient({ ingredient: ingredient('Bread', 50) }));
  expect(state.meal).toMatchObject({ amount: 230, macrosTotal: { kcal: 230 } });
  expect(state.meal?.ingredients?.map(({ name }) => name)).toEqual(['Soup', 'Bread']);
  const marked = mealState.reducer(state, updateMealDeletedIds([1]));
  expect(marked.meal).toMatchObject({ amount: 180, macrosTotal: { kcal: 180 } });
});

it('keeps the exact nutrients per unit, although totals are rounded', () => {
  const corn = { ...ingredient('Corn', 1), macrosTotal: mapMacros(() => 0.13) };
  const small = updateMealIngredient({ ingredientIndex: 2, ingredient: corn });
  const stored = stateAfter(small).meal!.ingredients![2]!;
  expect(stored.macrosTotal).toMatchObject({ kcal: 0, fats: 0.1 });

  const renamed = { ...stored, name: 'Maize' };
  const state = stateAfter(
    small,
    updateMealIngredient({ ingredientIndex: 2, ingredient: renamed }),
  );
  expect(state.meal?.ingredients?.[2]).toMatchObject({
    name: 'Maize',
    macrosPerUnit: { kcal: 0.13, fats: 0.13 },
  });
});

it.each([
  ['  beans ', true],
  ['Black beans', false],
])('after renaming "Beans" to "%s", the dietary tags are kept: %s', (name, areTagsKept) => {
  const renamed = { ingredientIndex: 1, ingredient: ingredient(name, 60) };
  const state = stateAfter(updateMealIngredient(renamed));
  expect(state.meal?.amount).toBe(190);
  expect(state.meal?.dietaryTags).toEqual(areTagsKept ? dietaryTags : []);
  expect(state.dietaryTagsNeedUpdate).toBe(!areTagsKept);
});

it('only accepts dietary tags for the current ingredients', () => {
  const createResponse = (...names: string[]) =>
    setMealDietaryTags({ serializedIngredientNames: serializeIngredientNames(names), dietaryTags });
  const marked = updateMealDeletedIds([1]);
  const late = stateAfter(marked, createResponse('Rice', 'Beans', 'Corn'));
  expect([late.meal?.dietaryTags, late.dietaryTagsNeedUpdate]).toEqual([[], true]);
  const current = stateAfter(marked, createResponse('Rice', 'Corn'));
  expect([current.meal?.dietaryTags, current.dietaryTagsNeedUpdate]).toEqual([dietaryTags, false]);
});

it.each([
  [270, true, [150, 75, 45]],
  [270, false, [100, 50, 30]],
  [0, true, [0, 0, 0]],
])(
  'with an amount of %d and automatic calculation %s, has ingredients of %o',
  (amount, autoCalcEnabled, amounts) => {
    const meal = { ...stateAfter().meal!, amount };
    const state = stateAfter(updateMealMacros({ meal, autoCalcEnabled }));
    expect(amountsOf(state)).toEqual(amounts);
    expect(state.meal?.macrosPerUnit.kcal).toBeCloseTo(amount ? 180 / amount : 0);
  },
);

it('ignores changes while there is no meal', () => {
  const initialState = mealState.getInitialState();
  const added = addMealIngredient({ ingredient: ingredient('Lime', 5) });
  for (const action of [added, updateMealDeletedIds([0])]) {
    expect(mealState.reducer(initialState, action)).toBe(initialState);
  }
});

it('updates a favourite in place', () => {
  const { addFavoriteMeal, updateFavoriteMeal, removeFavoriteMeal } = favoriteMeals.actions;
  const favorite = (id: string) => addFavoriteMeal({ ...stateAfter().meal!, id });
  const editableMeal = { ...bowl, id: 'x', name: 'Half a bowl', amount: 90 };
  const actions = [
    favorite('a'),
    favorite('b'),
    favorite('c'),
    updateFavoriteMeal({ mealId: 'b', editableMeal }),
    updateFavoriteMeal({ mealId: 'gone', editableMeal }),
    removeFavoriteMeal('a'),
  ];
  const { meals } = actions.reduce(favoriteMeals.reducer, favoriteMeals.getInitialState());
  expect(meals.map(({ id, macrosTotal }) => [id, macrosTotal.kcal])).toEqual([
    ['b', 90],
    ['c', 180],
  ]);
});
