import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { parseAmount, parseMacrosPerUnit, RecognitionError } from '@/app/screens/recognition';
import { type MealFormValues, toFormValues } from './mealFormValues';

/** Adds the response to the ingredient, which keeps its name and unit. */
export function parseIngredientResponse(
  response: unknown,
  { name, units }: MealFormValues,
): MealFormValues {
  const { ingredient, errorMessage } = Object(response) as Record<string, unknown>;
  const values = Object(ingredient) as Record<string, unknown>;
  if (!ingredient || values.error) {
    throw new RecognitionError(typeof errorMessage === 'string' ? errorMessage : '');
  }
  const amount = parseAmount(values);
  const macrosPerUnit = parseMacrosPerUnit(values);
  const macrosTotal = getTotals({ amount, macrosPerUnit });
  return toFormValues({ name, units, amount, macrosPerUnit, macrosTotal });
}
