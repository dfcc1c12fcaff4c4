export const APP_SCHEME = 'trivelon://';

export interface AppLink {
  /** Without slashes at its ends, as in "stories/sugar". */
  path: string;
  query: URLSearchParams;
}

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Takes a link of the app apart. The platforms' own URL readers differ on schemes like this one. */
export function readLink(url: string): AppLink | undefined {
  if (!url.toLowerCase().startsWith(APP_SCHEME)) return undefined;
  const [address = ''] = url.slice(APP_SCHEME.length).split('#', 1);
  const queryAt = address.indexOf('?');
  const path = queryAt < 0 ? address : address.slice(0, queryAt);
  return {
    path: path.split('/').filter(Boolean).map(decode).join('/'),
    query: new URLSearchParams(queryAt < 0 ? '' : address.slice(queryAt + 1)),
  };
}
