import { getTotals } from '@/app/state/formulas/MealTotalsUtils';
import { readAmount, readMacrosPerUnit, RecognitionFailure } from '@/app/screens/recognition';
import { type MealDraft, toDraft } from './draft';

/** The ingredient with what the service knows of it; its name and its unit stay as they were given. */
export function readIngredientAnswer(response: unknown, { name, units }: MealDraft): MealDraft {
  const { ingredient, errorMessage } = Object(response) as Record<string, unknown>;
  const answer = Object(ingredient) as Record<string, unknown>;
  if (!ingredient || answer.error) {
    throw new RecognitionFailure(typeof errorMessage === 'string' ? errorMessage : '');
  }
  const amount = readAmount(answer);
  const macrosPerUnit = readMacrosPerUnit(answer);
  const macrosTotal = getTotals({ amount, macrosPerUnit });
  return toDraft({ name, units, amount, macrosPerUnit, macrosTotal });
}
