import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Closes a layer when its screen is left, by a link for one: it would stay above the next screen. */
export function useCloseOnBlur(close: () => void) {
  const navigation = use(NavigationContext);
  const handleLeave = useEffectEvent(close);

  useEffect(() => navigation?.addListener('blur', () => handleLeave()), [navigation]);
}
