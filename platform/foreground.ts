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

/** Resolves the next time the app becomes active. */
export const waitForForeground = () => new Promise<void>(resolve => void once(true, resolve));

/**
 * Calls back once when the app goes to the background, is closed or reloaded. Returns a function
 * that cancels it.
 */
export const onNextBackground = (then: () => void) => once(false, then);
