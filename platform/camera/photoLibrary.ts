import { launchImageLibraryAsync } from 'expo-image-picker';
import { type PickedPhoto } from './types';

/** Resolves to `undefined` if the user cancels. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', exif: false });
  return assets?.[0];
}
