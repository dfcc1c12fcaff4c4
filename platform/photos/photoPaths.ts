const FILE_SCHEME = 'file://';
const STORED_PATH = /\/(?:meal|weight)\/\d+(?:_thumb)?\.jpg$/;

const PHOTO_NAMES = /\b(?:meal|weight)\/\d+(?=(?:_thumb)?\.jpg)/g;

/**
 * Finds the names of stored photos in a text that contains their paths, for example
 * `meal/1772444400000`.
 */
export const findPhotoNames = (text: string): string[] => text.match(PHOTO_NAMES) ?? [];

export const toPath = (uri: string) =>
  uri.startsWith(FILE_SCHEME) ? uri.slice(FILE_SCHEME.length) : uri;

export const toUri = (path: string) => (path.startsWith(FILE_SCHEME) ? path : FILE_SCHEME + path);

/**
 * Returns the current URI of a stored photo, since updates of the app can move the document
 * directory.
 */
export function resolvePhotoUri(uri: string, documentFolder: string): string {
  const [name] = STORED_PATH.exec(uri) ?? [];
  return name ? toUri(documentFolder + name) : uri;
}
