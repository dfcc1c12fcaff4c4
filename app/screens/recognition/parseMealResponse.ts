import {
  MealDietaryTagStatus,
  MealUnits,
  type EditableIngredient,
  type Macros,
  type MealDietaryTag,
} from '@/app/state/meals/types';
import { toTitleCase } from '@/app/ui/text/titleCase';
import {
  assertObject,
  parseAmount,
  parseMacrosPerUnit,
  parseServing,
  type ResponseObject,
} from './parseNutrients';

/** Validated response of the recognition service. */
export interface RecognizedMeal {
  name: string;
  usefulness?: number;
  units: MealUnits;
  amount: number;
  amountPerServing: number;
  macrosPerUnit: Macros;
  dietaryTags?: MealDietaryTag[];
  ingredients: EditableIngredient[];
}

function parseName(value: unknown): string {
  if (typeof value !== 'string' || !value.trim()) throw new TypeError('The answer has no name');
  return toTitleCase(value);
}

const parseUnits = ({ unit }: ResponseObject) => (unit === 'g' ? MealUnits.g : MealUnits.ml);

function parseIngredient(value: unknown): EditableIngredient {
  const response = assertObject(value, 'ingredient');
  return {
    name: parseName(response.name),
    units: parseUnits(response),
    amount: parseAmount(response),
    macrosPerUnit: parseMacrosPerUnit(response),
  };
}

const STATUSES: unknown[] = Object.values(MealDietaryTagStatus);

function isTag(value: unknown): value is MealDietaryTag {
  const { title, status } = Object(value) as ResponseObject;
  return typeof title === 'string' && STATUSES.includes(status);
}

/** Throws if a required value is missing or invalid. */
export function parseMealResponse(value: unknown): RecognizedMeal {
  const response = assertObject(value, 'meal');
  const { healthinessFromOneToTen: score, dietaryTags, ingredients } = response;
  const amount = parseAmount(response);
  // Amounts of meals are rounded to whole grams.
  if (Math.round(amount) === 0) throw new TypeError('The answer has no amount');
  return {
    name: parseName(response.foodName),
    ...(typeof score === 'number' && score >= 1 && score <= 10 && { usefulness: score }),
    units: parseUnits(response),
    amount,
    amountPerServing: parseServing(response, amount),
    macrosPerUnit: parseMacrosPerUnit(response),
    ...(Array.isArray(dietaryTags) && { dietaryTags: dietaryTags.filter(isTag) }),
    ingredients: Array.isArray(ingredients) ? ingredients.map(parseIngredient) : [],
  };
}
