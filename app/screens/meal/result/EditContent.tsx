import { type MealRoute } from '../visit';

export function EditContent(_: { route: MealRoute }) {
  return null;
}
