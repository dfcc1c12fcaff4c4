import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface AppStateHandlers {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (state: AppStateStatus) => void;
}

/**
 * `onForeground` is only called after a return from the background, not for the initial state or
 * the `inactive` state of iOS, for example during a system prompt.
 */
export function useAppState({ onForeground, onBackground, onChange }: AppStateHandlers): void {
  const handleChange = useEffectEvent((state: AppStateStatus) => onChange?.(state));
  const handleForeground = useEffectEvent(() => onForeground?.());
  const handleBackground = useEffectEvent(() => onBackground?.());

  useEffect(() => {
    let last = AppState.currentState;
    let isInBackground = last === 'background';
    const subscription = AppState.addEventListener('change', state => {
      if (state === last) return;
      last = state;
      handleChange(state);
      if (state === 'background') {
        isInBackground = true;
        handleBackground();
      } else if (state === 'active' && isInBackground) {
        isInBackground = false;
        handleForeground();
      }
    });
    return () => subscription.remove();
  }, []);
}
