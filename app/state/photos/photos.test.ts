/*
 * Checks when photo files are deleted: with their last record, with all data, or as old orphans
 * after startup. A set of paths replaces the disk, and the mocked `photoFiles` reads and changes
 * it, so the real photo code runs above it. Timers are fake, so deletions that wait for a delay
 * happen only when a test runs the timers.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { drafts } from '@/app/state/drafts';
import { createStore } from '@/app/state/createStore';
import { Actions } from '@/app/state/redux';
import { slicesRestored } from '@/app/state/rootReducer';
import { readLines, serializeStore } from '@/app/state/persistence/serialization';
import { createDiaryHistory, createMeal } from '@/tests/diaryHistory';
import { deletePhotoFiles } from '@/platform/photos/deletePhotoFiles';
import { deleteOldOrphans } from './photos';

const DAY = '2026-03-02';
const DOCUMENTS = '/app/Documents';
/**
 * Hoisted because the mock factories below move above the imports, where an ordinary constant
 * wouldn't be initialized yet.
 */
const files = vi.hoisted(() => new Set<string>());

vi.mock('@/platform/photos/deletePhotoFiles', () => ({ deletePhotoFiles: vi.fn(async () => {}) }));
// The folder is spelled out again here, as `DOCUMENTS` isn't initialized when this factory runs.
vi.mock('@/platform/photos/photoFiles', () => ({
  photoFiles: {
    documentFolder: '/app/Documents',
    exists: async (path: string) => files.has(path),
    list: async (folder: string) => [...files].filter(path => path.startsWith(`${folder}/`)),
    remove: async (path: string) => void files.delete(path),
  },
}));

/** Stores a photo with its thumbnail. Returns the fields of a record that reference them. */
function takePhoto(name: string) {
  const [path, thumb] = [`${DOCUMENTS}/${name}.jpg`, `${DOCUMENTS}/${name}_thumb.jpg`];
  files.add(path).add(thumb);
  // The path of the app's folder has changed since.
  return { imgPath: `file:///old${path}`, imgThumbPath: `file:///old${thumb}` };
}

const isStored = (name: string) => files.has(`${DOCUMENTS}/${name}.jpg`);

const mealWith = (photo: object) => ({ ...createMeal(`${DAY} 12:00:00`), ...photo });

beforeEach(() => {
  files.clear();
  // Also fixes the current time, which the age of a photo is measured against.
  vi.useFakeTimers({ now: new Date(`${DAY}T12:00:00`) });
});

it('deletes a photo with the last record that references it', async () => {
  const store = createStore();
  const log = (photo: object) => {
    const editableMeal = mealWith(photo);
    const action = Actions.MealsDiary.addMeal({ date: DAY, editableMeal, kcalNorm: 2000 });
    store.dispatch(action);
    return action.payload.mealId;
  };
  const soup = takePhoto('meal/1');
  // Two meals share one photo, and the favourite below is a copy of the first meal, so `meal/1`
  // has three references.
  const [firstId, secondId] = [log(soup), log(soup)];
  const favorite = { ...store.getState().mealsDiary.entities[DAY]!.meals[0]!, id: 'favourite' };
  store.dispatch(Actions.FavoriteMeals.addFavoriteMeal(favorite));
  store.dispatch(Actions.Weights.upsertOne({ date: DAY, value: 70, ...takePhoto('weight/2') }));

  // After the first two removals the second meal still refers to `meal/1`. The last action changes
  // only the weight's value, so its record keeps `weight/2`.
  const removals = [
    Actions.MealsDiary.removeMeal({ date: DAY, mealId: firstId }),
    Actions.FavoriteMeals.removeFavoriteMeal('favourite'),
    Actions.Weights.upsertOne({ date: DAY, value: 71 }),
  ];
  for (const removal of removals) {
    store.dispatch(removal);
    // Runs the delayed deletion, since checking earlier would pass even if the photo were about to
    // be removed.
    await vi.runAllTimersAsync();
    expect([isStored('meal/1'), isStored('weight/2')]).toEqual([true, true]);
  }

  store.dispatch(Actions.MealsDiary.removeMeal({ date: DAY, mealId: secondId }));
  store.dispatch(Actions.Weights.removeOne(DAY));
  await vi.runAllTimersAsync();
  // An empty set means that the thumbnails are gone too.
  expect([...files]).toEqual([]);
});

it('deletes all photos when all data is cleared', () => {
  createStore().dispatch(Actions.Global.clearAllData());
  expect(deletePhotoFiles).toHaveBeenCalled();
});

it('deletes old photos without a record or draft after startup, unless records are missing', async () => {
  // One time lies on each side of the limit of seven days: eight days ago is old enough to delete,
  // six days ago is not.
  const [oldTime, recentTime] = [Date.now() - 8 * 86_400_000, Date.now() - 6 * 86_400_000];
  const archived = takePhoto(`meal/${oldTime}`);
  takePhoto(`meal/${oldTime + 1}`);
  takePhoto(`weight/${oldTime}`);
  drafts.save('weighing', { resumed: { photo: takePhoto(`weight/${oldTime + 1}`).imgPath } });
  takePhoto(`weight/${recentTime}`);

  const history = createDiaryHistory(60, DAY);
  // The first of 60 days isn't among the latest 28, so this photo is referenced from an archived
  // day, whose meals aren't parsed at startup.
  Object.assign(history.mealsDiary.entities[history.mealsDiary.ids[0]!]!.meals[0]!, archived);
  const { archive, lines } = await serializeStore({ ...history });
  // Ranges in the log count characters from the start of the joined archive.
  const read = (from: number, to: number) => archive.join('').slice(from, to);
  const { slices } = readLines(lines.join(''), { archive: { read, readAll: () => '' } });
  const store = createStore();
  store.dispatch(slicesRestored(slices));

  // With records missing, nothing may be deleted. This returns before searching for references, so
  // it needs no timers.
  await deleteOldOrphans(store.getState, () => false);
  expect(isStored(`meal/${oldTime + 1}`)).toBe(true);
  // Not awaited yet, because the search may pause on a timer that fires only when the fake timers
  // run.
  const deletion = deleteOldOrphans(store.getState, () => true);
  await vi.runAllTimersAsync();
  await deletion;
  const remaining = ['meal', 'weight'].map(name =>
    [oldTime, oldTime + 1, recentTime].filter(time => isStored(`${name}/${time}`)),
  );
  // `meal/${oldTime}` is kept by the archived day, `weight/${oldTime + 1}` by the draft and the
  // recent one by its age. The other two are deleted.
  expect(remaining).toEqual([[oldTime], [oldTime + 1, recentTime]]);
});
