const FILE = 'file://';
const STORED = /\/(?:meal|weight)\/\d+(?:_thumb)?\.jpg$/;

const NAMES = /\b(?:meal|weight)\/\d+(?=(?:_thumb)?\.jpg)/g;

/**
 * Finds the names of stored photos in a text that contains their paths, for example
 * `meal/1772444400000`.
 */
export const findPhotoNames = (text: string): string[] => text.match(NAMES) ?? [];

export const toPath = (uri: string) => (uri.startsWith(FILE) ? uri.slice(FILE.length) : uri);

export const toUri = (path: string) => (path.startsWith(FILE) ? path : FILE + path);

/**
 * Returns the current URI of a stored photo, since updates of the app can move the document
 * directory.
 */
export function resolvePhotoUri(uri: string, documentFolder: string): string {
  const [name] = STORED.exec(uri) ?? [];
  return name ? toUri(documentFolder + name) : uri;
}
