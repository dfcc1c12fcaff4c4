import { useEffect, useState } from 'react';
import { photoDatabase } from './photoDatabase.web';
import { photoFiles } from './photoFiles.web';
import { resolvePhotoUri, toPath } from './photoPaths';

/** Addresses that the browser gave to stored photos, by path, for as long as the page lives. */
const addresses = new Map<string, string>();

const storedPath = (path: string) => toPath(resolvePhotoUri(path, photoFiles.documentFolder));

/** The address under which a stored photo can be read now. */
export async function getPhotoUri(path: string): Promise<string> {
  const stored = storedPath(path);
  if (!stored.startsWith(photoFiles.documentFolder)) return path;
  const photo = addresses.has(stored) ? undefined : await photoDatabase.read(stored);
  if (photo && !addresses.has(stored)) addresses.set(stored, URL.createObjectURL(photo));
  const address = addresses.get(stored);
  if (!address) throw new Error('The photo is not there');
  return address;
}

/** The same for showing it; nothing while it is looked for, or when it is missing. */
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
