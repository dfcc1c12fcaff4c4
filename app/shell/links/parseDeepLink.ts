const APP_SCHEME = 'trivelon://';

interface DeepLink {
  segments: string[];
  query: URLSearchParams;
}

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export const isAppLink = (url: string) => url.toLowerCase().startsWith(APP_SCHEME);

/** Parses a deep link. The `URL` classes of the platforms differ for custom schemes. */
export function parseDeepLink(url: string): DeepLink | undefined {
  if (!isAppLink(url)) return undefined;
  const [address = ''] = url.slice(APP_SCHEME.length).split('#', 1);
  const queryAt = address.indexOf('?');
  const path = queryAt < 0 ? address : address.slice(0, queryAt);
  return {
    segments: path.split('/').filter(Boolean).map(decode),
    query: new URLSearchParams(queryAt < 0 ? '' : address.slice(queryAt + 1)),
  };
}
