import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { type WeightEntry } from '@/app/state/body/types';

type EntryPhoto = Pick<WeightEntry, 'imgPath' | 'imgThumbPath'>;

/**
 * What the day's entry is to hold of the photo that the sheet shows. Nothing when the photo can't be
 * stored: the entry then keeps the one it has.
 */
export async function storePhoto(
  photo: string | undefined,
  entry: EntryPhoto | undefined,
): Promise<EntryPhoto | undefined> {
  if (!photo) return { imgPath: undefined, imgThumbPath: undefined };
  const stored = await PhotoStorage.ensurePhotoInAppStorage(photo, 'weight');
  if (stored) return { imgPath: stored.photoPath, imgThumbPath: stored.thumbPath };
  if (photo === entry?.imgPath) return entry;
  // It is there, only its thumbnail couldn't be made.
  if (PhotoStorage.isInAppStorage(photo, 'weight'))
    return { imgPath: photo, imgThumbPath: undefined };
  return undefined;
}
