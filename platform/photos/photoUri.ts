import { photoFiles } from './photoFiles';
import { resolvePhotoUri } from './photoPaths';

/** Returns the URI from which a stored photo can be read. */
export const getPhotoUri = async (path: string): Promise<string> =>
  resolvePhotoUri(path, photoFiles.documentFolder);

/** Like `getPhotoUri`, for rendering. In browsers, it is undefined while the photo loads. */
export const usePhotoUri = (path: string | undefined): string | undefined =>
  path && resolvePhotoUri(path, photoFiles.documentFolder);
