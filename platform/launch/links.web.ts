import { Linking } from 'react-native';

/** No browser knows the app's own links: those that the app opens come straight back to it. */
const OWN_SCHEME = 'trivelon:';

const listeners = new Set<(url: string) => void>();

const isOwn = (url: string) => url.toLowerCase().startsWith(OWN_SCHEME);

export const canOpenLink = async (url: string): Promise<boolean> =>
  isOwn(url) || /^(https?|mailto|tel):/i.test(url);

export async function openLink(url: string): Promise<void> {
  if (isOwn(url)) listeners.forEach(listener => listener(url));
  else await Linking.openURL(url);
}

/** Hears the links that reach the running app; gives a function that stops it. */
export function onIncomingLink(listener: (url: string) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
