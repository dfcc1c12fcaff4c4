import { useEffect, useEffectEvent } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

interface AppStateHandlers {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (state: AppStateStatus) => void;
}

/**
 * Hears when the app goes to the background and comes back. The state at the start is no news, and
 * neither is what an iPhone calls "inactive" for a moment: a system prompt or a glance at the messages.
 */
export function useAppState({ onForeground, onBackground, onChange }: AppStateHandlers): void {
  const handleChange = useEffectEvent((state: AppStateStatus) => onChange?.(state));
  const handleForeground = useEffectEvent(() => onForeground?.());
  const handleBackground = useEffectEvent(() => onBackground?.());

  useEffect(() => {
    let last = AppState.currentState;
    let isAway = last === 'background';
    const subscription = AppState.addEventListener('change', state => {
      if (state === last) return;
      last = state;
      handleChange(state);
      if (state === 'background') {
        isAway = true;
        handleBackground();
      } else if (state === 'active' && isAway) {
        isAway = false;
        handleForeground();
      }
    });
    return () => subscription.remove();
  }, []);
}
