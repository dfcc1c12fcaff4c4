/*
 * Copies photos into a folder of the app's documents, at most 1024 a side, next to a thumbnail of
 * at most 256, and returns the URIs of both. Ensuring a photo first resolves its URI against the
 * current document folder; one that is already in the requested folder only gets a missing
 * thumbnail, and any other is saved in full. Both files share a base name, so the thumbnail's path
 * follows from the photo's. Storing reports failures and gives undefined, while listing and
 * removal let errors reach the caller.
 */
import { reportError } from '@/platform/errors/errors';
import { photoFiles } from '@/platform/photos/photoFiles';
import { findPhotoNames, resolvePhotoUri, toPath, toUri } from '@/platform/photos/photoPaths';
import { type LoadedPhoto } from '@/platform/photos/types';
import { getResizedPhotoDimensions } from './getResizedPhotoDimensions';

type PhotoFolder = 'meal' | 'weight';

/** `file://` URIs. */
interface StoredPhoto {
  photoPath: string;
  thumbPath: string;
}

const PHOTO_SIDE = 1024;
const THUMB_SIDE = 256;
const QUALITY = 0.8;

/**
 * The last name given out since the app started. Names keep rising even if the clock is set back:
 * after 5000, a clock at 4000 gives 5001.
 */
let lastBaseName = 0;

/** The time in milliseconds, incremented if it is already taken. */
const createBaseName = () => String((lastBaseName = Math.max(Date.now(), lastBaseName + 1)));

const folderPath = (folder: PhotoFolder) => `${photoFiles.documentFolder}/${folder}`;

const getThumbPath = (folder: PhotoFolder, baseName: string) =>
  `${folderPath(folder)}/${baseName}_thumb.jpg`;

function report(operation: string, error: unknown) {
  const text = error instanceof Error ? error.message : String(error);
  reportError(new Error(`[${operation}] ${text}`, { cause: error }));
}

/**
 * Release errors are reported and not thrown, because this runs in finally blocks, where a throw
 * would replace the result or the original error.
 */
function disposeLoadedImage(image: LoadedPhoto) {
  try {
    image.release();
  } catch (error) {
    report('disposeLoadedImage', error);
  }
}

async function savePhotoVariant(image: LoadedPhoto, path: string, maxSide: number) {
  const size = getResizedPhotoDimensions(image, maxSide);
  // A photo within the limit, such as 800x600 for 1024, is saved straight from the loaded image.
  const isSmallEnough = size.width === image.width && size.height === image.height;
  const variant = isSmallEnough ? image : await image.resize(size);
  try {
    await variant.save(path, QUALITY);
  } finally {
    // The original belongs to the caller, who may still need it for the next variant, so only a
    // resized copy is released here.
    if (variant !== image) disposeLoadedImage(variant);
  }
}

/** On iOS, the same folder has a path with and one without `/private`. */
const toComparablePath = (uri: string) => toPath(uri).replace(/^\/private(?=\/)/, '');

function shouldDeleteTemporarySourcePhoto(uri: string) {
  const path = toComparablePath(uri);
  return photoFiles.temporaryFolders
    .map(toComparablePath)
    .some(folder => path === folder || path.startsWith(`${folder}/`));
}

async function cleanupTemporarySourcePhoto(uri: string) {
  try {
    const path = toPath(uri);
    if (!shouldDeleteTemporarySourcePhoto(uri) || !(await photoFiles.exists(path))) return;
    await photoFiles.remove(path);
  } catch (error) {
    report('cleanupTemporarySourcePhoto', error);
  }
}

/**
 * Both `7.jpg` and `7_thumb.jpg` give `7`, so a thumbnail's URI leads back to the same thumbnail.
 * A path that ends in a slash has no name and gets a new one.
 */
const getPhotoBaseName = (uri: string) =>
  toPath(uri)
    .split('/')
    .pop()!
    .replace(/\.[^.]*$/, '')
    .replace(/_thumb$/, '') || createBaseName();

async function ensureStoredPhotoThumb(
  uri: string,
  folder: PhotoFolder,
): Promise<StoredPhoto | undefined> {
  const thumbPath = getThumbPath(folder, getPhotoBaseName(uri));
  try {
    if (!(await photoFiles.exists(thumbPath))) {
      const image = await photoFiles.load(uri);
      try {
        await savePhotoVariant(image, thumbPath, THUMB_SIDE);
      } finally {
        disposeLoadedImage(image);
      }
    }
    return { photoPath: toUri(uri), thumbPath: toUri(thumbPath) };
  } catch (error) {
    report('ensureStoredPhotoThumb', error);
    return undefined;
  }
}

/**
 * The slash at the end rules out the folder itself and siblings whose names begin alike.
 */
const isInFolder = (uri: string, folder: PhotoFolder) =>
  toPath(uri).startsWith(`${folderPath(folder)}/`);

const FOLDERS: PhotoFolder[] = ['meal', 'weight'];

/** Stores the photos that records refer to, each with a thumbnail. */
export const PhotoStorage = {
  /** Whether the app has already stored the photo, so that a record may refer to it. */
  isInAppStorage: (photoUri: string, folder: PhotoFolder) =>
    isInFolder(resolvePhotoUri(photoUri, photoFiles.documentFolder), folder),

  /** Stores the photo if necessary. Errors are reported, and it resolves to undefined. */
  async ensurePhotoInAppStorage(
    photoUri: string | undefined,
    folder: PhotoFolder,
  ): Promise<StoredPhoto | undefined> {
    if (!photoUri) return undefined;
    const uri = resolvePhotoUri(photoUri, photoFiles.documentFolder);
    // A photo in the other folder counts as outside, so it is copied into the requested one.
    return isInFolder(uri, folder)
      ? ensureStoredPhotoThumb(uri, folder)
      : PhotoStorage.savePhotoToAppStorage(uri, folder);
  },

  /** Returns the names of all stored photos, for example `meal/1772444400000`. */
  async listNames(): Promise<string[]> {
    const paths = await Promise.all(FOLDERS.map(name => photoFiles.list(folderPath(name))));
    return [...new Set(paths.flat().flatMap(findPhotoNames))];
  },

  // Takes a name with its folder, as `listNames` documents it: `meal/7` removes `meal/7.jpg` and
  // `meal/7_thumb.jpg`. Absent files are skipped.
  async remove(name: string): Promise<void> {
    for (const ending of ['.jpg', '_thumb.jpg']) {
      const path = `${photoFiles.documentFolder}/${name}${ending}`;
      if (await photoFiles.exists(path)) await photoFiles.remove(path);
    }
  },

  /** Stores a new copy of the photo. Errors are reported, and it resolves to undefined. */
  async savePhotoToAppStorage(
    photoUri: string,
    folder: PhotoFolder,
  ): Promise<StoredPhoto | undefined> {
    try {
      await photoFiles.ensureFolder(folderPath(folder));
      const image = await photoFiles.load(photoUri);
      const baseName = createBaseName();
      const photoPath = `${folderPath(folder)}/${baseName}.jpg`;
      const thumbPath = getThumbPath(folder, baseName);
      try {
        await savePhotoVariant(image, photoPath, PHOTO_SIDE);
        await savePhotoVariant(image, thumbPath, THUMB_SIDE);
      } finally {
        disposeLoadedImage(image);
      }
      // Has to come after both files are written, since it may delete the source. It reports its
      // own errors, so a failed deletion still returns the stored photo.
      await cleanupTemporarySourcePhoto(photoUri);
      return { photoPath: toUri(photoPath), thumbPath: toUri(thumbPath) };
    } catch (error) {
      report('savePhotoToAppStorage', error);
      return undefined;
    }
  },
};
