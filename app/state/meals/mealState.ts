import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';
import { createUpdateReducer } from '@/framework/redux/createUpdateReducer';
import { type ErrorTextKey } from '@/app/state/getErrorTextKey';
import {
  getMacrosByIngredients,
  serializeIngredientNames,
} from '@/app/state/formulas/IngredientMacrosUtils';
import { getPerUnits, getScaledIngredients } from '@/app/state/formulas/MealTotalsUtils';
import { roundTotals } from '@/app/state/formulas/macros';
import { newId } from '@/app/state/newId';
import { mergeRecognizedMeal } from './mergeRecognisedMeal';
import { toMealRecord } from './toMealRecord';
import {
  type EditableMeal,
  type Macros,
  type MealDietaryTag,
  type MealIngredient,
  type MealRecord,
  type MealScreenState,
  type Portion,
} from './types';

/** The meal that is being recognised, shown or edited; never saved. */
export interface MealState {
  meal?: MealRecord;
  mealScreenState?: MealScreenState;
  /** When it was captured, on the day that it is for: that is when it was eaten. */
  capturedAt?: string;
  photo?: string;
  photoThumb?: string;
  barcode?: { type: string; value: string };
  userDescription?: string;
  speechUserDescription?: string;
  /** The person's correction for the next recognition. */
  scanComment?: string;
  /** Why no usable answer came to the last recognition. */
  failure?: ErrorTextKey;
  /** Every answer to this capture, with the correction that led to it. */
  responseHistory?: { meal: MealRecord; comment: string }[];
  /** `meal` as it was recognised, without the user's changes. Drafts of earlier versions don't have it. */
  recognised?: MealRecord;
  /**
   * Positions of the ingredients marked for deletion. They stay in the meal, so that the mark can be
   * undone, but count nowhere.
   */
  ingredientIdsForDelete: number[];
  /** The ingredients changed since the dietary tags were set. */
  dietaryTagsNeedUpdate: boolean;
  /** What somebody is entering into a sheet over the meal, and hasn't sent or taken over yet. */
  begun?: { comment: string; title?: string } | { draft: object; sheet: object };
  /** A serving is all of it: without an ingredient the serving is smaller, too. */
  isWholeServing?: boolean;
}

const initialState: MealState = { ingredientIdsForDelete: [], dietaryTagsNeedUpdate: false };

const normalName = (name: string) => name.trim().toLocaleLowerCase();

type Counted = Portion & { macrosTotal: Macros };

const isSamePortion = (one: Counted, other: Counted) =>
  one.amount === other.amount &&
  (Object.keys(one.macrosTotal) as (keyof Macros)[]).every(
    nutrient => one.macrosTotal[nutrient] === other.macrosTotal[nutrient],
  );

/** Takes the totals of an edited portion, which are exact until they are stored. */
function withTotals<Edited extends Counted>(portion: Edited, old?: Counted): Edited {
  const { macrosTotal } = portion;
  // Stored totals are rounded: what one unit holds can't be found out from them again.
  if (old && isSamePortion(old, portion)) {
    return { ...portion, macrosPerUnit: old.macrosPerUnit };
  }
  return {
    ...portion,
    macrosPerUnit: getPerUnits(portion),
    macrosTotal: roundTotals(macrosTotal, 1),
  };
}

/** The whole meal as the one ingredient that it has been until now. */
const toIngredient = ({
  name,
  units,
  amount,
  macrosPerUnit,
  macrosTotal,
}: MealRecord): MealIngredient => ({ name, units, amount, macrosPerUnit, macrosTotal });

/** Makes the meal what its unmarked ingredients sum up to. */
function recount({ meal, ingredientIdsForDelete, isWholeServing }: MealState) {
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

function askForDietaryTags(state: MealState) {
  if (state.meal) state.meal.dietaryTags = [];
  state.dietaryTagsNeedUpdate = true;
}

export const mealState = createSlice({
  name: 'mealState',
  initialState,
  reducers: {
    update: createUpdateReducer<MealState>(),
    /** Takes the answer of a recognition, and keeps the user's own changes to the one before. */
    setMeal: {
      prepare: (answer: EditableMeal) => ({ payload: toMealRecord(answer, answer.id ?? newId()) }),
      reducer(state, { payload: answer }: PayloadAction<MealRecord>) {
        const before = current(state);
        const { meal, ingredientIdsForDelete: removed, responseHistory = [] } = before;
        const comment = before.scanComment ?? '';
        const history = responseHistory.map(entry => entry.meal);
        const recognised = before.recognised ?? history.at(-1);
        const merged =
          meal && recognised
            ? mergeRecognizedMeal({ meal, removed, recognised }, { comment, answer, history })
            : { meal: answer, removed: [], recognised: answer };
        state.responseHistory = [...responseHistory, { meal: answer, comment }];
        state.recognised = merged.recognised;
        state.meal = merged.meal;
        state.ingredientIdsForDelete = merged.removed;
        // The answer's tags are those of its own ingredients.
        const isAnswered =
          serializeCountedNames(merged) === serializeCountedNames({ meal: answer, removed: [] });
        state.dietaryTagsNeedUpdate = false;
        if (!isAnswered) askForDietaryTags(state);
      },
    },
    /** Takes a meal whose amount or totals were edited. */
    updateMealMacros(
      state,
      {
        payload: { meal, autoCalcEnabled },
      }: PayloadAction<{ meal: MealRecord; autoCalcEnabled?: boolean }>,
    ) {
      const { ingredients, amount = 0 } = state.meal ?? {};
      const isScaled = autoCalcEnabled && ingredients && amount !== 0 && amount !== meal.amount;
      state.meal = {
        ...withTotals(meal, state.meal),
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
      const isRenamed = normalName(old.name) !== normalName(ingredient.name);
      ingredients[ingredientIndex] = withTotals(ingredient, old);
      recount(state);
      if (isRenamed) askForDietaryTags(state);
    },
    addMealIngredient(
      state,
      { payload: { ingredient } }: PayloadAction<{ ingredient: MealIngredient }>,
    ) {
      const { meal } = state;
      if (!meal) return;
      // What the meal is now stays in it.
      if (!meal.ingredients?.length) meal.ingredients = meal.amount > 0 ? [toIngredient(meal)] : [];
      meal.ingredients.push(withTotals(ingredient));
      recount(state);
      askForDietaryTags(state);
    },
    /** Marks the ingredients at these positions for deletion, and no others. */
    updateMealDeletedIds(state, { payload: positions }: PayloadAction<number[]>) {
      if (!state.meal) return;
      state.ingredientIdsForDelete = positions;
      recount(state);
      askForDietaryTags(state);
    },
    /** Takes dietary tags, unless the ingredients changed since they were asked for. */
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
