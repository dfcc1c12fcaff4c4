import { Linking } from 'react-native';

/** Browsers can't open the app's own deep links, so the app passes them on to its listeners. */
const APP_SCHEME = 'trivelon:';

const listeners = new Set<(url: string) => void>();

const isAppLink = (url: string) => url.toLowerCase().startsWith(APP_SCHEME);

export const canOpenLink = async (url: string): Promise<boolean> =>
  isAppLink(url) || /^(https?|mailto|tel):/i.test(url);

export async function openLink(url: string): Promise<void> {
  if (isAppLink(url)) listeners.forEach(listener => listener(url));
  else await Linking.openURL(url);
}

/** Subscribes to deep links that reach the running app. Returns a function that unsubscribes. */
export function onIncomingLink(listener: (url: string) => void): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
