import { useEffect, useState } from 'react';
import { photoDatabase } from './photoDatabase.web';
import { photoFiles } from './photoFiles.web';
import { resolvePhotoUri, toPath } from './photoPaths';

/** Object URLs of stored photos by path, valid until the page is closed. */
const objectUrls = new Map<string, string>();

const getStoredPath = (path: string) => toPath(resolvePhotoUri(path, photoFiles.documentFolder));

/** Returns the URI from which a stored photo can be read. */
export async function getPhotoUri(path: string): Promise<string> {
  const stored = getStoredPath(path);
  if (!stored.startsWith(photoFiles.documentFolder)) return path;
  const photo = objectUrls.has(stored) ? undefined : await photoDatabase.read(stored);
  if (photo && !objectUrls.has(stored)) objectUrls.set(stored, URL.createObjectURL(photo));
  const objectUrl = objectUrls.get(stored);
  if (!objectUrl) throw new Error('The photo is not there');
  return objectUrl;
}

/** Like `getPhotoUri`, for rendering. Undefined while the photo loads, or if it is missing. */
export function usePhotoUri(path: string | undefined): string | undefined {
  const [loaded, setLoaded] = useState<{ path: string; objectUrl: string }>();

  useEffect(() => {
    if (!path) return;
    let isCurrent = true;
    getPhotoUri(path).then(
      objectUrl => isCurrent && setLoaded({ path, objectUrl }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [path]);

  if (!path) return undefined;
  return (
    objectUrls.get(getStoredPath(path)) ?? (loaded?.path === path ? loaded.objectUrl : undefined)
  );
}
