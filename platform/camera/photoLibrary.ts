import { launchImageLibraryAsync } from 'expo-image-picker';
import { type PickedPhoto } from './types';

/** Lets the person choose a photo; nothing when they don't. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images', exif: false });
  return assets?.[0];
}
