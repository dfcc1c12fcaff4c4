import { AppState } from 'react-native';

export const isInForeground = () => AppState.currentState === 'active';

function onNextStateChange(isActive: boolean, callback: () => void) {
  const listener = AppState.addEventListener('change', state => {
    if ((state === 'active') !== isActive) return;
    listener.remove();
    callback();
  });
  return () => listener.remove();
}

/** Resolves the next time the app becomes active. */
export const waitForForeground = () =>
  new Promise<void>(resolve => void onNextStateChange(true, resolve));

/** Also calls back when the app is closed or reloaded. Returns a function that cancels it. */
export const onNextBackground = (callback: () => void) => onNextStateChange(false, callback);
