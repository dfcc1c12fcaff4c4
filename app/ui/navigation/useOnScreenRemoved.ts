import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls once the screen is closed, and not when it only failed to be drawn: then it may come back. */
export function useOnScreenRemoved(then: () => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOpen = () => navigation.getState()?.routes.some(route => route.key === key);
  const leave = useEffectEvent(() => void (isOpen() || then()));

  useEffect(() => () => leave(), []);
}
