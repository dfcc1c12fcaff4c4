import { afterEach, expect, test, vi } from 'vitest';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { photoFiles } from '@/platform/photos/photoFiles';
import { storePhoto } from './storePhoto';

afterEach(() => void vi.restoreAllMocks());

const own = (name: string) => `file://${photoFiles.documentFolder}/weight/${name}.jpg`;
const OLD = { imgPath: own('1'), imgThumbPath: own('1_thumb') };
const NONE = { imgPath: undefined, imgThumbPath: undefined };

test.each([
  ['no photo is wanted', undefined, NONE],
  ['the day keeps its photo', OLD.imgPath, OLD],
  ['the camera has stored it, without a thumbnail', own('2'), { ...NONE, imgPath: own('2') }],
  ['it lies outside the app’s storage', 'file:///tmp/3.jpg', undefined],
])('what an entry holds when storing fails and %s', async (_, photo, held) => {
  vi.spyOn(PhotoStorage, 'ensurePhotoInAppStorage').mockResolvedValue(undefined);
  expect(await storePhoto(photo, OLD)).toEqual(held);
});
