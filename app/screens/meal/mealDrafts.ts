import { drafts } from '@/app/state/drafts';
import { type MealState } from '@/app/state/meals/mealState';
import { Selectors } from '@/app/state/redux';
import { getPersistor, store } from '@/app/state/store';
import { type MealScreenParams } from '@/app/ui/navigation/routeParams';
import { type MealRoute } from './mealNavigation';

interface SavedMealDraft {
  params: MealScreenParams;
  /** Latest state of the meal, including corrections. */
  resumed: MealState;
  /** Diary entry of the meal. Once it is persisted, the draft is obsolete. */
  logged?: { id: string; date: string };
}

const getDrafts = () => (drafts.get('meals') ?? {}) as Record<string, SavedMealDraft>;

/** Key of the route that first opened the meal. It stays the same when the draft is restored. */
export const getMealDraftId = ({ key, params }: MealRoute) => params.keptAs ?? key;

/** Keeps `logged`, since the meal can still change while its screen closes. */
export const saveMealDraft = (id: string, draft: SavedMealDraft) =>
  drafts.save('meals', { ...getDrafts(), [id]: { ...getDrafts()[id], ...draft } });

function removeDraft(id: string) {
  const { [id]: _, ...otherDrafts } = getDrafts();
  drafts.save('meals', Object.keys(otherDrafts).length > 0 ? otherDrafts : undefined);
}

/** Keeps the draft until the store is persisted, so that a logged meal can't get lost. */
export async function discardMealDraft(id: string, logged?: SavedMealDraft['logged']) {
  const { [id]: draft } = getDrafts();
  if (!draft) return;
  if (logged) saveMealDraft(id, { ...draft, logged });
  const draftBeforeFlush = JSON.stringify(getDrafts()[id]);
  await (await getPersistor()).flush();
  // The user may have changed the meal again in the meantime.
  if (JSON.stringify(getDrafts()[id]) === draftBeforeFlush) removeDraft(id);
}

const isInDiary = ({ logged }: SavedMealDraft) =>
  !!logged && !!Selectors.MealsDiary.getMealById(store.getState(), logged.id, logged.date);

/** Migrates drafts that were persisted before `sheetInput` was renamed. */
const restoreState = ({ begun, ...state }: MealState & { begun?: MealState['sheetInput'] }) => ({
  sheetInput: begun,
  ...state,
});

/** Returns the meals that were open when the app was closed or reloaded, the topmost last. */
export function getMealDrafts(): MealScreenParams[] {
  for (const [id, draft] of Object.entries(getDrafts())) if (isInDiary(draft)) removeDraft(id);
  return Object.entries(getDrafts()).map(([keptAs, { params, resumed }]) => ({
    ...params,
    resumed: restoreState(resumed),
    keptAs,
  }));
}
