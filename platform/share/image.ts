import { File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import Share from 'react-native-share';
import { captureRef } from 'react-native-view-shot';
import { isIOS } from '@/platform/os';
import { type CaptureImage, type SaveImage, type ShareImage } from './image.types';
import { getSharedImage } from './sharedImage';

/** Since this version, Android apps can add photos without a permission. */
const ANDROID_11_API_LEVEL = 30;

export const captureImage: CaptureImage = async view => {
  const captured = new File(await captureRef(view, { format: 'png', quality: 1 }));
  const image = getSharedImage();
  if (image.exists) image.delete();
  await captured.move(image);
  return image.uri;
};

export const shareImage: ShareImage = async ({ uri, title, message }) => {
  // Title of the iOS share sheet, which would otherwise show the file name.
  const titleItem = {
    placeholderItem: { type: 'text', content: '' },
    item: {},
    linkMetadata: { title },
  } as const;
  await Share.open({
    url: uri,
    type: 'image/png',
    title,
    message,
    failOnCancel: true,
    ...(isIOS() && { activityItemSources: [titleItem] }),
  });
};

export const saveImage: SaveImage = async uri => {
  const needsPermission = isIOS() || Number(Platform.Version) < ANDROID_11_API_LEVEL;
  if (needsPermission && !(await requestPermissionsAsync(true)).granted) return 'denied';
  await Asset.create(uri);
  return 'saved';
};
