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

/** Parses a deep link without `URL`, whose result for custom schemes depends on the platform. */
export function parseDeepLink(url: string): DeepLink | undefined {
  if (!isAppLink(url)) return undefined;
  const [address = ''] = url.slice(APP_SCHEME.length).split('#', 1);
  const queryIndex = address.indexOf('?');
  const path = queryIndex < 0 ? address : address.slice(0, queryIndex);
  return {
    segments: path.split('/').filter(Boolean).map(decode),
    query: new URLSearchParams(queryIndex < 0 ? '' : address.slice(queryIndex + 1)),
  };
}
