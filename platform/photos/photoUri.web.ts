import { useEffect, useState } from 'react';
import { photoDatabase } from './photoDatabase.web';
import { photoFiles } from './photoFiles.web';
import { resolvePhotoUri, toPath } from './photoPaths';

/** Object URLs of stored photos by path, valid until the page is closed. */
const addresses = new Map<string, string>();

const storedPath = (path: string) => toPath(resolvePhotoUri(path, photoFiles.documentFolder));

/** Returns the URI from which a stored photo can be read. */
export async function getPhotoUri(path: string): Promise<string> {
  const stored = storedPath(path);
  if (!stored.startsWith(photoFiles.documentFolder)) return path;
  const photo = addresses.has(stored) ? undefined : await photoDatabase.read(stored);
  if (photo && !addresses.has(stored)) addresses.set(stored, URL.createObjectURL(photo));
  const address = addresses.get(stored);
  if (!address) throw new Error('The photo is not there');
  return address;
}

/** Like `getPhotoUri`, for rendering. Undefined while the photo loads, or if it is missing. */
export function usePhotoUri(path: string | undefined): string | undefined {
  const [found, setFound] = useState<{ path: string; address: string }>();

  useEffect(() => {
    if (!path) return;
    let isCurrent = true;
    getPhotoUri(path).then(
      address => isCurrent && setFound({ path, address }),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [path]);

  if (!path) return undefined;
  return addresses.get(storedPath(path)) ?? (found?.path === path ? found.address : undefined);
}
