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

type MealOrIngredient = MealIngredient & Pick<MealFormValues, 'displayMode' | 'amountPerServing'>;

/** Form values of a meal, one of its ingredients or a new ingredient. */
export interface MealFormValues {
  name: string;
  units: MealUnits;
  /** In grams or milliliters, whatever the display unit. */
  amount?: number;
  /** Totals for the whole amount. Empty for a new ingredient. */
  macros: Partial<Macros>;
  /** Saved values, from which the nutrients of other amounts are calculated. */
  source?: MealOrIngredient;
  /** Only for meals with a serving size. */
  displayMode?: MealDisplayMode;
  amountPerServing?: number;
}

export const NEW_INGREDIENT: MealFormValues = { name: '', units: MealUnits.g, macros: {} };

export const toFormValues = (source: MealOrIngredient): MealFormValues => ({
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

/** Recalculates the nutrients. Unless `isCalculated`, those with an input keep their value. */
export function withAmount(
  formValues: MealFormValues,
  amount: number | undefined,
  isCalculated: boolean,
): MealFormValues {
  const { source, macros: enteredMacros } = formValues;
  if (!amount || !source?.amount) return { ...formValues, amount };
  const macros =
    // Restores the stored totals: recalculated ones could differ by rounding.
    amount === source.amount
      ? source.macrosTotal
      : mapMacros(nutrient => source.macrosPerUnit[nutrient] * amount);
  if (isCalculated) return { ...formValues, amount, macros };
  const { kcal, carbs, protein, fats } = enteredMacros;
  return { ...formValues, amount, macros: { ...macros, kcal, carbs, protein, fats } };
}

/** Whether all nutrients follow from the amount, and none was entered manually. */
export function hasCalculatedMacros(formValues: MealFormValues) {
  const { macros } = withAmount(formValues, formValues.amount, true);
  return (Object.keys(macros) as (keyof Macros)[]).every(
    key => macros[key] === formValues.macros[key],
  );
}

/** Keeps the displayed number: 5 oz become 5 fl oz. */
export function withUnits(
  formValues: MealFormValues,
  units: MealUnits,
  isMetric: boolean,
): MealFormValues {
  const { amount } = formValues;
  if (amount === undefined) return { ...formValues, units };
  const displayedAmount = round(toDisplayAmount(amount, formValues.units, isMetric), 1);
  return { ...formValues, units, amount: fromDisplayAmount(displayedAmount, units, isMetric) };
}

export const hasName = ({ name }: MealFormValues) => name.trim() !== '';

export const isRenamed = ({ name, source }: MealFormValues) => !!source && name !== source.name;

/** Whether all values are known, so that no request is needed. */
export const isComplete = ({ amount, macros }: MealFormValues) =>
  [amount, macros.kcal, macros.carbs, macros.protein, macros.fats].every(
    value => value !== undefined,
  );

export const isChanged = (formValues: MealFormValues, initialValues: MealFormValues) =>
  formValues.name !== initialValues.name ||
  formValues.amount !== initialValues.amount ||
  formValues.displayMode !== initialValues.displayMode ||
  (Object.keys(formValues.macros) as (keyof Macros)[]).some(
    key => formValues.macros[key] !== initialValues.macros[key],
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
