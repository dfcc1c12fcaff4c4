/*
 * Exercises photo storage against an in-memory file system in which a photo's content is just its
 * size, such as 4032x3024. The mocked image module reads and writes that map and counts unreleased
 * images, so the tests can check dimensions, removed sources and leaks. The map and the disk flag
 * are reset before each test, but the open count carries over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { reportError } from '@/platform/errors/errors';
import { type LoadedPhoto, type PhotoSize } from '@/platform/photos/types';
import { PhotoStorage } from './PhotoStorage';

/**
 * Calls to vi.mock are hoisted above the imports, so state that their factories share with the
 * tests has to come from vi.hoisted.
 */
const { files, images } = vi.hoisted(() => ({
  files: new Map<string, string>(),
  images: { openCount: 0, isDiskFull: false },
}));

vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('@/platform/photos/photoFiles', () => {
  const toLoaded = ({ width, height }: PhotoSize): LoadedPhoto => {
    // Counts loaded and resized images alike, so a resized copy needs its own release to bring the
    // count back to 0.
    images.openCount++;
    return {
      width,
      height,
      resize: async size => toLoaded(size),
      async save(path) {
        if (images.isDiskFull) throw new Error('No space left');
        files.set(path, `${width}x${height}`);
      },
      release: () => void images.openCount--,
    };
  };
  return {
    photoFiles: {
      documentFolder: '/app/Documents',
      temporaryFolders: ['/private/app/Library/Caches', '/app/tmp'],
      ensureFolder: async () => {},
      exists: async (path: string) => files.has(path),
      remove: async (path: string) => void files.delete(path),
      async load(uri: string) {
        const [width, height] = (files.get(uri.replace('file://', '')) ?? '')
          .split('x')
          .map(Number);
        // An empty or missing file gives a width of 0 and no height, so both fail to load.
        if (!width || !height) throw new Error('Not an image');
        return toLoaded({ width, height });
      },
    },
  };
});

const sizeOf = (uri = '') => files.get(uri.replace('file://', ''));

beforeEach(() => {
  files.clear();
  images.isDiskFull = false;
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

// The last row shows the lower limit: a height of 1 * 1024 / 3000 rounds to 0 and is raised to 1.
test.each([
  ['4032x3024', '1024x768', '256x192'],
  ['3000x4000', '768x1024', '192x256'],
  ['1080x1920', '576x1024', '144x256'],
  ['800x600', '800x600', '256x192'],
  ['3000x1', '1024x1', '256x1'],
])('a photo of %s is saved as %s with a thumbnail of %s', async (source, photo, thumb) => {
  files.set('/gallery/a.jpg', source);
  const stored = await PhotoStorage.ensurePhotoInAppStorage('file:///gallery/a.jpg', 'meal');
  expect(stored?.photoPath).toMatch(/^file:\/\/\/app\/Documents\/meal\/\d+\.jpg$/);
  expect(stored?.thumbPath).toBe(stored?.photoPath.replace('.jpg', '_thumb.jpg'));
  expect([sizeOf(stored?.photoPath), sizeOf(stored?.thumbPath)]).toEqual([photo, thumb]);
  expect(images.openCount).toBe(0);
});

// Temporary folders match with or without `/private` on either side, while `/app/tmpfiles` merely
// begins like `/app/tmp`.
test.each([
  ['/app/Library/Caches/Camera/a.jpg', false],
  ['/private/app/tmp/a.jpg', false],
  ['/app/tmpfiles/a.jpg', true],
  ['/gallery/a.jpg', true],
])('after storing %s, its source is kept: %s', async (source, isKept) => {
  files.set(source, '10x10');
  await PhotoStorage.savePhotoToAppStorage(source, 'weight');
  expect(files.has(source)).toBe(isKept);
});

test('keeps the file of a stored photo after the app’s folder has moved, and adds its thumbnail', async () => {
  files.set('/app/Documents/meal/7.jpg', '512x512');
  const stored = {
    photoPath: 'file:///app/Documents/meal/7.jpg',
    thumbPath: 'file:///app/Documents/meal/7_thumb.jpg',
  };
  // The second call finds the thumbnail on disk and must return the same paths without adding
  // files.
  const ensure = () =>
    PhotoStorage.ensurePhotoInAppStorage('file:///old/Documents/meal/7.jpg', 'meal');
  expect(await ensure()).toEqual(stored);
  expect(await ensure()).toEqual(stored);
  expect([...files]).toEqual([
    ['/app/Documents/meal/7.jpg', '512x512'],
    ['/app/Documents/meal/7_thumb.jpg', '256x256'],
  ]);
});

test('photos that are stored at the same time get different names', async () => {
  // With the clock frozen, both photos ask for the same name, so one of them must get 1e15 + 1.
  vi.spyOn(Date, 'now').mockReturnValue(1e15);
  files.set('/gallery/a.jpg', '10x10').set('/gallery/b.jpg', '20x20');
  const stored = await Promise.all(
    ['/gallery/a.jpg', '/gallery/b.jpg'].map(uri =>
      PhotoStorage.savePhotoToAppStorage(uri, 'meal'),
    ),
  );
  expect(stored.map(photo => sizeOf(photo?.photoPath))).toEqual(['10x10', '20x20']);
});

test.each([
  ['a broken image', '', false],
  ['a full disk', '10x10', true],
])('%s resolves to undefined, is reported and keeps the source', async (_, source, isDiskFull) => {
  // This source lies in a temporary folder and would be deleted after a success, so its presence
  // shows that a failure skips the cleanup.
  files.set('/app/tmp/a.jpg', source);
  images.isDiskFull = isDiskFull;
  expect(await PhotoStorage.ensurePhotoInAppStorage('/app/tmp/a.jpg', 'meal')).toBeUndefined();
  expect(String(vi.mocked(reportError).mock.lastCall?.[0])).toMatch(/\[savePhotoToAppStorage] /);
  expect([...files.keys()]).toEqual(['/app/tmp/a.jpg']);
  expect(images.openCount).toBe(0);
});
