import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { createUpdateReducer } from '@/framework/redux/createUpdateReducer';
import { type ErrorTextKey } from '@/app/state/getErrorTextKey';
import {
  getMacrosByIngredients,
  serializeIngredientNames,
} from '@/app/state/formulas/IngredientMacrosUtils';
import { getPerUnits, getScaledIngredients } from '@/app/state/formulas/MealTotalsUtils';
import { roundTotals } from '@/app/state/formulas/macros';
import { newId } from '@/app/state/newId';
import { toMealRecord } from './toMealRecord';
import {
  type EditableMeal,
  type Macros,
  type MealDietaryTag,
  type MealIngredient,
  type MealRecord,
  MealScreenState,
  type Portion,
} from './types';

/** The meal while it is recognised, shown or edited. Persisted in drafts, not with the store. */
export interface MealState {
  meal?: MealRecord;
  mealScreenState?: MealScreenState;
  /** When the meal was captured, which counts as the time it was eaten. */
  capturedAt?: string;
  photo?: string;
  photoThumb?: string;
  barcode?: { type: string; value: string };
  userDescription?: string;
  speechUserDescription?: string;
  /** The user's correction for the next recognition. */
  scanComment?: string;
  /** Translation key of the error if the last recognition has failed. */
  failure?: ErrorTextKey;
  /** All responses for this meal, with the correction that led to each. */
  responseHistory?: { meal: MealRecord; comment: string }[];
  /** The last successful request. Corrections in the same language are added to its text. */
  lastRequest?: { text: string; languageCode: string };
  /** Positions of ingredients marked for deletion. They don't count, but can be restored. */
  ingredientIdsForDelete: number[];
  /** Whether the ingredients have changed since the dietary tags were set. */
  dietaryTagsNeedUpdate: boolean;
  /** Unsubmitted input of `FixResult`, or of `MealEdit` with its route params (`sheet`). */
  sheetInput?: { comment: string; title?: string } | { draft: object; sheet: object };
  /** Whether the whole meal is one serving, which gets smaller when an ingredient is deleted. */
  isWholeServing?: boolean;
}

const initialState: MealState = { ingredientIdsForDelete: [], dietaryTagsNeedUpdate: false };

const normalizeName = (name: string) => name.trim().toLocaleLowerCase();

type PortionWithTotals = Portion & { macrosTotal: Macros };

const isSamePortion = (one: PortionWithTotals, other: PortionWithTotals) =>
  one.amount === other.amount &&
  (Object.keys(one.macrosTotal) as (keyof Macros)[]).every(
    nutrient => one.macrosTotal[nutrient] === other.macrosTotal[nutrient],
  );

/** Derives the nutrients per unit of an edited portion from its totals, then rounds these. */
function withMacrosPerUnit<Edited extends PortionWithTotals>(
  portion: Edited,
  old?: PortionWithTotals,
): Edited {
  const { macrosTotal } = portion;
  // Stored totals are rounded, so the exact values per unit can't be derived from them.
  if (old && isSamePortion(old, portion)) {
    return { ...portion, macrosPerUnit: old.macrosPerUnit };
  }
  return {
    ...portion,
    macrosPerUnit: getPerUnits(portion),
    macrosTotal: roundTotals(macrosTotal, 1),
  };
}

const toIngredient = ({
  name,
  units,
  amount,
  macrosPerUnit,
  macrosTotal,
}: MealRecord): MealIngredient => ({ name, units, amount, macrosPerUnit, macrosTotal });

/** Leaves out ingredients that are marked for deletion. */
function recalculateMeal({ meal, ingredientIdsForDelete, isWholeServing }: MealState) {
  if (!meal) return;
  const { amount } = meal;
  Object.assign(meal, getMacrosByIngredients(meal.ingredients ?? [], ingredientIdsForDelete));
  if (isWholeServing && amount > 0 && meal.amount > 0)
    meal.amountPerServing *= meal.amount / amount;
}

const serializeCountedNames = ({ meal, removed }: { meal: MealRecord; removed: number[] }) =>
  serializeIngredientNames(
    (meal.ingredients ?? [])
      .filter((_, position) => !removed.includes(position))
      .map(({ name }) => name),
  );

function invalidateDietaryTags(state: MealState) {
  if (state.meal) state.meal.dietaryTags = [];
  state.dietaryTagsNeedUpdate = true;
}

export const mealState = createSlice({
  name: 'mealState',
  initialState,
  reducers: {
    update: createUpdateReducer<MealState>(),
    /** Replaces the meal with the response of a recognition, but keeps a name that the user entered. */
    setMeal: {
      prepare: (response: EditableMeal, lastRequest?: MealState['lastRequest']) => ({
        payload: { response: toMealRecord(response, response.id ?? newId()), lastRequest },
      }),
      reducer(
        { meal, scanComment: comment = '', responseHistory = [], ...state },
        {
          payload: { response, lastRequest },
        }: PayloadAction<{ response: MealRecord } & Pick<MealState, 'lastRequest'>>,
      ) {
        const isRenamed = meal && meal.name !== responseHistory.at(-1)?.meal.name;
        return {
          ...state,
          mealScreenState: MealScreenState.result,
          meal: isRenamed ? { ...response, name: meal.name } : response,
          lastRequest,
          responseHistory: [...responseHistory, { meal: response, comment }],
          ingredientIdsForDelete: [],
          dietaryTagsNeedUpdate: false,
        };
      },
    },
    /** Replaces the meal. `autoCalcEnabled` also scales its ingredients to the new amount. */
    updateMealMacros(
      state,
      {
        payload: { meal, autoCalcEnabled },
      }: PayloadAction<{ meal: MealRecord; autoCalcEnabled?: boolean }>,
    ) {
      const { ingredients, amount = 0 } = state.meal ?? {};
      const isScaled = autoCalcEnabled && ingredients && amount !== 0 && amount !== meal.amount;
      state.meal = {
        ...withMacrosPerUnit(meal, state.meal),
        ...(isScaled && { ingredients: getScaledIngredients(ingredients, meal.amount / amount) }),
      };
    },
    updateMealIngredient(
      state,
      {
        payload: { ingredientIndex, ingredient },
      }: PayloadAction<{ ingredientIndex: number; ingredient: MealIngredient }>,
    ) {
      const ingredients = state.meal?.ingredients;
      const old = ingredients?.[ingredientIndex];
      if (!ingredients || !old) return;
      const isRenamed = normalizeName(old.name) !== normalizeName(ingredient.name);
      ingredients[ingredientIndex] = withMacrosPerUnit(ingredient, old);
      recalculateMeal(state);
      if (isRenamed) invalidateDietaryTags(state);
    },
    addMealIngredient(
      state,
      { payload: { ingredient } }: PayloadAction<{ ingredient: MealIngredient }>,
    ) {
      const { meal } = state;
      if (!meal) return;
      // The existing meal becomes the first ingredient.
      if (!meal.ingredients?.length) meal.ingredients = meal.amount > 0 ? [toIngredient(meal)] : [];
      meal.ingredients.push(withMacrosPerUnit(ingredient));
      recalculateMeal(state);
      invalidateDietaryTags(state);
    },
    /** Replaces the positions of ingredients that are marked for deletion. */
    updateMealDeletedIds(state, { payload: positions }: PayloadAction<number[]>) {
      if (!state.meal) return;
      state.ingredientIdsForDelete = positions;
      recalculateMeal(state);
      invalidateDietaryTags(state);
    },
    /** Ignored if the ingredients have changed since the request. */
    setMealDietaryTags(
      state,
      {
        payload: { serializedIngredientNames, dietaryTags },
      }: PayloadAction<{ serializedIngredientNames: string; dietaryTags: MealDietaryTag[] }>,
    ) {
      const { meal, ingredientIdsForDelete: removed } = state;
      if (!meal || serializeCountedNames({ meal, removed }) !== serializedIngredientNames) return;
      meal.dietaryTags = dietaryTags;
      state.dietaryTagsNeedUpdate = false;
    },
  },
});
