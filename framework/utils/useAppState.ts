import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface AppStateHandlers {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (state: AppStateStatus) => void;
}

/** Hears when the app comes to the foreground and leaves it; the state at the start is no news. */
export function useAppState({ onForeground, onBackground, onChange }: AppStateHandlers): void {
  const handle = useEffectEvent((state: AppStateStatus) => {
    onChange?.(state);
    if (state === 'active') onForeground?.();
    if (state === 'background') onBackground?.();
  });

  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', state => {
      if (state === last) return;
      last = state;
      handle(state);
    });
    return () => subscription.remove();
  }, []);
}
