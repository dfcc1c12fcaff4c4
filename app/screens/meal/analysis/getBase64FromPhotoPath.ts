import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { getResizedPhotoDimensions } from '@/framework/photos/getResizedPhotoDimensions';
import { reportError } from '@/platform/errors/errors';
import { photoFiles } from '@/platform/photos/photoFiles';
import { toPath } from '@/platform/photos/photoPaths';
import { getPhotoUri } from '@/platform/photos/photoUri';

/** Returns a JPEG in Base64, scaled down if a side is longer than `maxSide`. */
export async function getBase64FromPhotoPath(path: string, maxSide: number): Promise<string> {
  const loaded = await ImageManipulator.manipulate(await getPhotoUri(path)).renderAsync();
  let photo = loaded;
  try {
    const size = getResizedPhotoDimensions(loaded, maxSide);
    if (size.width < loaded.width || size.height < loaded.height) {
      photo = await ImageManipulator.manipulate(loaded).resize(size).renderAsync();
    }
    const { base64, uri } = await photo.saveAsync({ base64: true, format: SaveFormat.JPEG });
    // Only the Base64 text is needed, but the library also writes a file.
    photoFiles.remove(toPath(uri)).catch(reportError);
    if (!base64) throw new Error('The photo could not be encoded');
    return base64;
  } finally {
    if (photo !== loaded) photo.release();
    loaded.release();
  }
}
