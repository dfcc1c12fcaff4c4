import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { type WeightEntry } from '@/app/state/body/types';

type EntryPhoto = Pick<WeightEntry, 'imgPath' | 'imgThumbPath'>;

/** Returns `undefined` if storing fails: the entry should then keep its current photo. */
export async function storePhoto(
  photo: string | undefined,
  entry: EntryPhoto | undefined,
): Promise<EntryPhoto | undefined> {
  if (!photo) return { imgPath: undefined, imgThumbPath: undefined };
  const stored = await PhotoStorage.ensurePhotoInAppStorage(photo, 'weight');
  if (stored) return { imgPath: stored.photoPath, imgThumbPath: stored.thumbPath };
  if (photo === entry?.imgPath) return entry;
  // The photo is in the app's storage, but has no thumbnail.
  if (PhotoStorage.isInAppStorage(photo, 'weight'))
    return { imgPath: photo, imgThumbPath: undefined };
  return undefined;
}
