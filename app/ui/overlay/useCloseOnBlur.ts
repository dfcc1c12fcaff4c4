import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/** Closes a modal when its screen loses focus, for example because of a deep link. */
export function useCloseOnBlur(close: () => void) {
  const navigation = use(NavigationContext);
  const handleBlur = useEffectEvent(close);

  useEffect(() => navigation?.addListener('blur', () => handleBlur()), [navigation]);
}
