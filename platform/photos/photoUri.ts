import { photoFiles } from './photoFiles';
import { resolvePhotoUri } from './photoPaths';

/** The address under which a stored photo can be read now. */
export const getPhotoUri = async (path: string): Promise<string> =>
  resolvePhotoUri(path, photoFiles.documentFolder);

/** The same for showing it; nothing while it is looked for. */
export const usePhotoUri = (path: string | undefined): string | undefined =>
  path && resolvePhotoUri(path, photoFiles.documentFolder);
