import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Not called on unmount alone, since the error boundary may render the screen again. */
export function useOnScreenRemoved(callback: () => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = () => navigation.getState()?.routes.some(route => route.key === key);
  const handleUnmount = useEffectEvent(() => void (isOpen() || callback()));

  useEffect(() => () => handleUnmount(), []);
}
