import { photoFiles } from './photoFiles';
import { reRoot } from './photoPaths';

/** The address under which a stored photo can be read now. */
export const getPhotoSource = async (path: string): Promise<string> =>
  reRoot(path, photoFiles.documentFolder);

/** The same for showing it; nothing while it is looked for. */
export const usePhotoSource = (path: string | undefined): string | undefined =>
  path && reRoot(path, photoFiles.documentFolder);
