import * as ScreenOrientation from 'expo-screen-orientation';

export const lockToPortrait = () =>
  ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP);

/** Hears when the interface turns; gives a function that stops it. */
export function onOrientationChange(listener: () => void): () => void {
  const subscription = ScreenOrientation.addOrientationChangeListener(listener);
  return () => subscription.remove();
}
