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

export const waitForForeground = () =>
  new Promise<void>(resolve => void onNextStateChange(true, resolve));

/** Calls back when the app becomes inactive, closes or reloads. Returns a function that cancels it. */
export const onNextBackground = (callback: () => void) => onNextStateChange(false, callback);
