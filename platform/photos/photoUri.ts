import { photoFiles } from './photoFiles';
import { resolvePhotoUri } from './photoPaths';

/** Returns the URI from which a stored photo can be read. */
export const getPhotoUri = async (path: string): Promise<string> =>
  resolvePhotoUri(path, photoFiles.documentFolder);

/**
 * Like `getPhotoUri`, for rendering. Undefined while the photo loads, which only happens in
 * browsers.
 */
export const usePhotoUri = (path: string | undefined): string | undefined =>
  path && resolvePhotoUri(path, photoFiles.documentFolder);
