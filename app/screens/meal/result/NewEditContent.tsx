import { type MealRoute } from '../visit';

export function NewEditContent(_: { route: MealRoute }) {
  return null;
}
