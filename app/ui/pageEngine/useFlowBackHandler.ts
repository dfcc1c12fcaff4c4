import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Makes the back button open the previous page. On the first page, it does nothing. */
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

/** Only browsers need this. On phones, `BackHandler` calls the latest handler first. */
export const installPopStateHandler = () => {};
