import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Closes a modal when its screen loses the focus, for example because a deep link opened another
 * one.
 */
export function useCloseOnBlur(close: () => void) {
  const navigation = use(NavigationContext);
  const handleLeave = useEffectEvent(close);

  useEffect(() => navigation?.addListener('blur', () => handleLeave()), [navigation]);
}
