const FILE = 'file://';
const STORED = /\/(?:meal|weight)\/\d+(?:_thumb)?\.jpg$/;

const NAMES = /\b(?:meal|weight)\/\d+(?=(?:_thumb)?\.jpg)/g;

/** What stored photos are called whose paths stand in a text, as in "meal/1772444400000". */
export const findPhotoNames = (text: string): string[] => text.match(NAMES) ?? [];

export const toPath = (uri: string) => (uri.startsWith(FILE) ? uri.slice(FILE.length) : uri);

export const toUri = (path: string) => (path.startsWith(FILE) ? path : FILE + path);

/** The place of a stored photo today: an update of the app can move its documents. */
export function resolvePhotoUri(uri: string, documentFolder: string): string {
  const [name] = STORED.exec(uri) ?? [];
  return name ? toUri(documentFolder + name) : uri;
}
