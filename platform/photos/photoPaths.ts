const FILE_SCHEME = 'file://';
const STORED_PATH = /\/(?:meal|weight)\/\d+(?:_thumb)?\.jpg$/;

const PHOTO_NAMES = /\b(?:meal|weight)\/\d+(?=(?:_thumb)?\.jpg)/g;

/** Finds the names of all photos in a text, for example `meal/1772444400000`. */
export const findPhotoNames = (text: string): string[] => text.match(PHOTO_NAMES) ?? [];

export const toPath = (uri: string) =>
  uri.startsWith(FILE_SCHEME) ? uri.slice(FILE_SCHEME.length) : uri;

export const toUri = (path: string) => (path.startsWith(FILE_SCHEME) ? path : FILE_SCHEME + path);

/** Updates of the app can move the document directory, so stored URIs become outdated. */
export function resolvePhotoUri(uri: string, documentFolder: string): string {
  const [name] = STORED_PATH.exec(uri) ?? [];
  return name ? toUri(documentFolder + name) : uri;
}
