import { afterEach, expect, test, vi } from 'vitest';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { photoFiles } from '@/platform/photos/photoFiles';
import { storePhoto } from './storePhoto';

afterEach(() => void vi.restoreAllMocks());

const getStoredPath = (name: string) => `file://${photoFiles.documentFolder}/weight/${name}.jpg`;
const OLD_PHOTO = { imgPath: getStoredPath('1'), imgThumbPath: getStoredPath('1_thumb') };
const NO_PHOTO = { imgPath: undefined, imgThumbPath: undefined };

test.each([
  ['no photo is selected', undefined, NO_PHOTO],
  ['the photo is unchanged', OLD_PHOTO.imgPath, OLD_PHOTO],
  [
    'the photo is already stored, without a thumbnail',
    getStoredPath('2'),
    { ...NO_PHOTO, imgPath: getStoredPath('2') },
  ],
  ['the photo is outside the app’s storage', 'file:///tmp/3.jpg', undefined],
])('photo fields of an entry when storing fails and %s', async (_, photo, expected) => {
  vi.spyOn(PhotoStorage, 'ensurePhotoInAppStorage').mockResolvedValue(undefined);
  expect(await storePhoto(photo, OLD_PHOTO)).toEqual(expected);
});
