import { type Middleware } from '@reduxjs/toolkit';
import { drafts } from '@/app/state/drafts';
import { getChangedWeightDate } from '@/app/state/body/weights';
import { favoriteMeals } from '@/app/state/meals/favoriteMeals';
import { mealsDiary } from '@/app/state/meals/mealsDiary';
import { type RootState } from '@/app/state/rootReducer';
import { getArchivedLine } from '@/app/state/persistence/lazyMeals';
import { isEntitySlice } from '@/app/state/persistence/patches';
import { createYieldToMain } from '@/platform/yieldToMain';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { reportError } from '@/platform/errors/errors';
import { deletePhotoFiles } from '@/platform/photos/deletePhotoFiles';
import { findPhotoNames } from '@/platform/photos/photoPaths';

type PhotoRecord = { imgPath?: string; imgThumbPath?: string } | undefined;

const getPhotoNames = (record: PhotoRecord) =>
  findPhotoNames(`${record?.imgPath ?? ''} ${record?.imgThumbPath ?? ''}`);

/**
 * Searches drafts and all slices, since unreferenced photos are deleted. Favourites, open meals and
 * meals that were logged again share their photos.
 */
async function findReferencedPhotos(state: RootState) {
  const referenced = new Set(findPhotoNames(drafts.readAll()));
  const yieldToMain = createYieldToMain();
  for (const slice of Object.values<unknown>(state)) {
    for (const record of isEntitySlice(slice) ? Object.values(slice.entities) : [slice]) {
      const text = getArchivedLine(Object(record)) ?? JSON.stringify(record ?? '');
      for (const name of findPhotoNames(text)) referenced.add(name);
      await yieldToMain();
    }
  }
  return referenced;
}

async function deleteOrphans(names: string[], state: RootState) {
  const referenced = names.length > 0 ? await findReferencedPhotos(state) : undefined;
  for (const name of names) if (!referenced?.has(name)) await PhotoStorage.remove(name);
}

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;

/** Names contain the creation time, for example `meal/1772444400000`. */
const getAge = (name: string) => Date.now() - Number(name.split('/')[1]);

/**
 * Deletes photos of records that were never saved, or that couldn't be deleted with their record.
 * If records are missing, all photos are kept, since the records may still be restored.
 */
export async function deleteOldOrphans(getState: () => RootState, isIntact: () => boolean) {
  const old = (await PhotoStorage.listNames()).filter(name => getAge(name) > WEEK_MS);
  if (old.length > 0 && isIntact()) await deleteOrphans(old, getState());
}

const { removeMeal, updateMeal } = mealsDiary.actions;
const { removeFavoriteMeal, updateFavoriteMeal } = favoriteMeals.actions;

/** Returns the record that the action updates or deletes, as it is in the given state. */
function findAffectedRecord(action: unknown, state: RootState): PhotoRecord {
  const find = (meals: RootState['favoriteMeals']['meals'] = [], id: string) =>
    meals.find(meal => meal.id === id);
  const { entities } = state.mealsDiary;

  if (removeMeal.match(action)) {
    return find(entities[action.payload.date]?.meals, action.payload.mealId);
  }
  if (updateMeal.match(action)) {
    return find(entities[action.payload.mealWasInDate]?.meals, action.payload.mealId);
  }
  if (removeFavoriteMeal.match(action)) return find(state.favoriteMeals.meals, action.payload);
  if (updateFavoriteMeal.match(action)) {
    return find(state.favoriteMeals.meals, action.payload.mealId);
  }
  return state.weights.entities[getChangedWeightDate(action) ?? ''];
}

/** By then the photo is no longer displayed, and records that reuse it are stored. */
const DELETE_DELAY_MS = 3000;

/** Deletes photos with the last record that references them, or when all data is cleared. */
export const photoMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  next =>
  action => {
    const before = getPhotoNames(findAffectedRecord(action, getState()));
    const result = next(action);
    const after = before.length > 0 ? getPhotoNames(findAffectedRecord(action, getState())) : [];
    const names = before.filter(name => !after.includes(name));
    if (clearAllData.match(action)) deletePhotoFiles().catch(error => reportError(error));
    if (names.length > 0) {
      setTimeout(() => void deleteOrphans(names, getState()).catch(reportError), DELETE_DELAY_MS);
    }
    return result;
  };
