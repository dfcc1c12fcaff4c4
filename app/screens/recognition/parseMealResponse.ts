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

function readName(value: unknown): string {
  if (typeof value !== 'string' || !value.trim()) throw new TypeError('The answer has no name');
  return toTitleCase(value);
}

const readUnits = ({ unit }: ResponseObject) => (unit === 'g' ? MealUnits.g : MealUnits.ml);

function readIngredient(value: unknown): EditableIngredient {
  const answer = assertObject(value, 'ingredient');
  return {
    name: readName(answer.name),
    units: readUnits(answer),
    amount: parseAmount(answer),
    macrosPerUnit: parseMacrosPerUnit(answer),
  };
}

const statuses: unknown[] = Object.values(MealDietaryTagStatus);

function isTag(value: unknown): value is MealDietaryTag {
  const { title, status } = Object(value) as ResponseObject;
  return typeof title === 'string' && statuses.includes(status);
}

/** Throws if a required value is missing or invalid. */
export function parseMealResponse(value: unknown): RecognizedMeal {
  const answer = assertObject(value, 'meal');
  const { healthinessFromOneToTen: score, dietaryTags, ingredients } = answer;
  const amount = parseAmount(answer);
  // Amounts of meals are rounded to whole grams.
  if (Math.round(amount) === 0) throw new TypeError('The answer has no amount');
  return {
    name: readName(answer.foodName),
    ...(typeof score === 'number' && score >= 1 && score <= 10 && { usefulness: score }),
    units: readUnits(answer),
    amount,
    amountPerServing: parseServing(answer, amount),
    macrosPerUnit: parseMacrosPerUnit(answer),
    ...(Array.isArray(dietaryTags) && { dietaryTags: dietaryTags.filter(isTag) }),
    ingredients: Array.isArray(ingredients) ? ingredients.map(readIngredient) : [],
  };
}
