import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/**
 * Gives the system's back button to a flow of pages while its screen is in front. `goBack` answers
 * whether it went to the page before.
 */
export function useFlowBackHandler(_page: number, goBack: () => boolean) {
  const isFocused = useIsFocused();
  const handlePress = useEffectEvent(() => {
    goBack();
    return true;
  });

  useEffect(() => {
    if (!isFocused) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => handlePress());
    return () => subscription.remove();
  }, [isFocused]);
}

/** Phones ask the screen in front by themselves. */
export const installPopStateHandler = () => {};
