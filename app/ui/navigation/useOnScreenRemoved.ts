import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls back when the screen closes, but not when the error boundary only remounts it. */
export function useOnScreenRemoved(callback: () => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = () => navigation.getState()?.routes.some(route => route.key === key);
  const handleUnmount = useEffectEvent(() => void (isOpen() || callback()));

  useEffect(() => () => handleUnmount(), []);
}
