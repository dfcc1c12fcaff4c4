import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

function once(isActive: boolean, then: () => void) {
  const listener = AppState.addEventListener('change', state => {
    if ((state === 'active') !== isActive) return;
    listener.remove();
    then();
  });
  return () => listener.remove();
}

/** Resolves when the app comes to the foreground the next time. */
export const waitForForeground = () => new Promise<void>(resolve => void once(true, resolve));

/** Calls once when the app is put away, closed or loaded anew; the result calls that off. */
export const onNextBackground = (then: () => void) => once(false, then);
