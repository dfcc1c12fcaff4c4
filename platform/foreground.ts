import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

/** Resolves when the app comes to the foreground the next time. */
export const nextForeground = () =>
  new Promise<void>(resolve => {
    const listener = AppState.addEventListener('change', state => {
      if (state !== 'active') return;
      listener.remove();
      resolve();
    });
  });

/** Calls once when the app is put away, closed or loaded anew; the result calls that off. */
export function onceLeft(then: () => void) {
  const listener = AppState.addEventListener('change', state => {
    if (state === 'active') return;
    listener.remove();
    then();
  });
  return () => listener.remove();
}
