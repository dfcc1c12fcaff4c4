import { begun } from '@/app/state/begun';
import { type MealState } from '@/app/state/meals/mealState';
import { getPersistor } from '@/app/state/store';
import { type MealScreenParams } from '@/app/ui/navigation/routeParams';

interface KeptMeal {
  params: MealScreenParams;
  /** What has become of it, up to the last correction. */
  resumed: MealState;
}

/** The open meals that aren't in the diary as they are shown, by visit. */
const kept = new Map<string, KeptMeal>();

const write = () => begun.keep('meals', kept.size > 0 ? [...kept.values()] : undefined);

export function keepMeal(visit: string, meal: KeptMeal) {
  kept.set(visit, meal);
  write();
}

/** A meal that has just been saved is forgotten only once the diary is stored with it. */
export async function forgetMeal(visit: string) {
  if (!kept.delete(visit)) return;
  await (await getPersistor()).flush();
  write();
}

/** The meals that were open when the app was closed or loaded anew, the last one on top. */
export function takeKeptMeals(): MealScreenParams[] {
  const meals = (begun.take('meals') ?? []) as KeptMeal[];
  return meals.map(({ params, resumed }) => ({ ...params, resumed }));
}
