import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** Whether the person has this screen before them. */
export function useIsWatched() {
  const isAppActive = useSyncExternalStore(subscribe, () => AppState.currentState === 'active');
  return useIsFocused() && isAppActive;
}
