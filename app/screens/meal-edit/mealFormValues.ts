import { mapMacros, sanitizeMacros } from '@/app/state/formulas/macros';
import { fromDisplayAmount, toDisplayAmount } from '@/app/state/formulas/MealAmountUtils';
import { round } from '@/app/state/formulas/MathUtils';
import { getPerUnits } from '@/app/state/formulas/MealTotalsUtils';
import {
  type Macros,
  type MealDisplayMode,
  type MealIngredient,
  MealUnits,
} from '@/app/state/meals/types';

type MealPortion = MealIngredient & Pick<MealFormValues, 'displayMode' | 'amountPerServing'>;

/** What is being edited: the meal, one of its ingredients or a new one. */
export interface MealFormValues {
  name: string;
  units: MealUnits;
  /** In grams or millilitres, however it is shown. */
  amount?: number;
  /** For the whole amount; a new ingredient has none at first. */
  macros: Partial<Macros>;
  /** The portion from which the figures of other amounts are worked out. */
  source?: MealPortion;
  /** Only of a meal whose serving has a size: it can be counted both ways. */
  displayMode?: MealDisplayMode;
  amountPerServing?: number;
}

export const NEW_INGREDIENT: MealFormValues = { name: '', units: MealUnits.g, macros: {} };

export const toFormValues = (source: MealPortion): MealFormValues => ({
  name: source.name,
  units: source.units,
  amount: source.amount,
  macros: source.macrosTotal,
  source,
  ...(!!source.amountPerServing && {
    displayMode: source.displayMode,
    amountPerServing: source.amountPerServing,
  }),
});

/** Nutrients without a field always follow the amount; the figures only while they are worked out. */
export function withAmount(
  draft: MealFormValues,
  amount: number | undefined,
  isCalculated: boolean,
): MealFormValues {
  const { source, macros: typed } = draft;
  if (!amount || !source?.amount) return { ...draft, amount };
  const macros =
    // The stored totals hold exactly what the person has seen.
    amount === source.amount
      ? source.macrosTotal
      : mapMacros(nutrient => source.macrosPerUnit[nutrient] * amount);
  if (isCalculated) return { ...draft, amount, macros };
  const { kcal, carbs, protein, fats } = typed;
  return { ...draft, amount, macros: { ...macros, kcal, carbs, protein, fats } };
}

/** Whether the figures are those of the amount, and none is the person's own. */
export function hasCalculatedMacros(draft: MealFormValues) {
  const { macros } = withAmount(draft, draft.amount, true);
  return (Object.keys(macros) as (keyof Macros)[]).every(key => macros[key] === draft.macros[key]);
}

/** The number that the person reads stays: 5 oz become 5 fl oz. */
export function withUnits(
  draft: MealFormValues,
  units: MealUnits,
  isMetric: boolean,
): MealFormValues {
  const { amount } = draft;
  if (amount === undefined) return { ...draft, units };
  const shown = round(toDisplayAmount(amount, draft.units, isMetric), 1);
  return { ...draft, units, amount: fromDisplayAmount(shown, units, isMetric) };
}

export const hasName = ({ name }: MealFormValues) => name.trim() !== '';

/** Whether the figures belong to another name. */
export const isRenamed = ({ name, source }: MealFormValues) => !!source && name !== source.name;

/** Whether nothing is left to find out. */
export const isComplete = ({ amount, macros }: MealFormValues) =>
  [amount, macros.kcal, macros.carbs, macros.protein, macros.fats].every(
    value => value !== undefined,
  );

export const isChanged = (draft: MealFormValues, opened: MealFormValues) =>
  draft.name !== opened.name ||
  draft.amount !== opened.amount ||
  draft.displayMode !== opened.displayMode ||
  (Object.keys(draft.macros) as (keyof Macros)[]).some(
    key => draft.macros[key] !== opened.macros[key],
  );

export function toIngredient({ name, units, amount = 0, macros }: MealFormValues): MealIngredient {
  const macrosTotal = sanitizeMacros(macros);
  return {
    name: name.trim(),
    units,
    amount,
    macrosTotal,
    macrosPerUnit: getPerUnits({ amount, macrosTotal }),
  };
}
