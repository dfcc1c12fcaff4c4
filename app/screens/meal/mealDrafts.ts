import { drafts } from '@/app/state/drafts';
import { type MealState } from '@/app/state/meals/mealState';
import { Selectors } from '@/app/state/redux';
import { getPersistor, store } from '@/app/state/store';
import { type MealScreenParams } from '@/app/ui/navigation/routeParams';
import { type MealRoute } from './mealNavigation';

interface SavedMealDraft {
  params: MealScreenParams;
  /** What has become of it, up to the last correction. */
  resumed: MealState;
  /** Where the diary has it, once that is stored. */
  logged?: { id: string; date: string };
}

/** The open meals that aren't in the diary as they are shown, by their names. */
const read = () => (drafts.get('meals') ?? {}) as Record<string, SavedMealDraft>;

/** What a meal is kept as: its first visit's name, however often its screen has come back since. */
export const getMealDraftId = ({ key, params }: MealRoute) => params.keptAs ?? key;

export const saveMealDraft = (name: string, meal: SavedMealDraft) =>
  drafts.save('meals', { ...read(), [name]: meal });

function drop(name: string) {
  const { [name]: _, ...others } = read();
  drafts.save('meals', Object.keys(others).length > 0 ? others : undefined);
}

/** A meal that has just been saved is forgotten only once the diary is stored with it. */
export async function discardMealDraft(name: string, logged?: SavedMealDraft['logged']) {
  const { [name]: meal } = read();
  if (!meal) return;
  if (logged) saveMealDraft(name, { ...meal, logged });
  const last = JSON.stringify(read()[name]);
  await (await getPersistor()).flush();
  if (JSON.stringify(read()[name]) === last) drop(name);
}

const isInDiary = ({ logged }: SavedMealDraft) =>
  !!logged && !!Selectors.MealsDiary.getMealById(store.getState(), logged.id, logged.date);

/** The meals that were open when the app was closed or loaded anew, the last one on top. */
export function getMealDrafts(): MealScreenParams[] {
  for (const [name, meal] of Object.entries(read())) if (isInDiary(meal)) drop(name);
  return Object.entries(read()).map(([keptAs, { params, resumed }]) => ({
    ...params,
    resumed,
    keptAs,
  }));
}
