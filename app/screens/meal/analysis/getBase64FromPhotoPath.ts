import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

/** The photo as JPEG in Base64, made smaller where a side is longer than `maxSide`. */
export async function getBase64FromPhotoPath(path: string, maxSide: number): Promise<string> {
  const loaded = await ImageManipulator.manipulate(path).renderAsync();
  const { width, height } = loaded;
  const factor = Math.min(1, maxSide / width, maxSide / height);
  const fit = (side: number) => Math.max(1, Math.round(side * factor));
  const photo =
    factor < 1
      ? await ImageManipulator.manipulate(loaded)
          .resize({ width: fit(width), height: fit(height) })
          .renderAsync()
      : loaded;
  try {
    const { base64 } = await photo.saveAsync({ base64: true, format: SaveFormat.JPEG });
    if (!base64) throw new Error('The photo could not be encoded');
    return base64;
  } finally {
    photo.release();
    if (photo !== loaded) loaded.release();
  }
}
