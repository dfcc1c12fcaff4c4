import { Linking } from 'react-native';

/** Whether something on the phone opens such a link. */
export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openLink = (url: string): Promise<void> => Linking.openURL(url);

/** Hears the links that reach the running app; gives a function that stops it. */
export function onIncomingLink(listener: (url: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
