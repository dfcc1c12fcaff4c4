import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type MealInputEntryMode } from '@/app/ui/navigation/routeParams';

const FADE = { duration: 200 };

/** Fades the forms in and out. The last form stays visible until the fade has ended. */
export function useInputLayerAnimation(mode: MealInputEntryMode, isInputMode: boolean) {
  const visibility = useSharedValue(isInputMode ? 1 : 0);
  const [lastMode, setLastMode] = useState<MealInputEntryMode>();
  if (isInputMode && lastMode !== mode) setLastMode(mode);

  useEffect(() => {
    const unmountForm = () => setLastMode(undefined);
    visibility.set(
      withTiming(isInputMode ? 1 : 0, FADE, isFinished => {
        'worklet';
        if (isFinished && !isInputMode) scheduleOnRN(unmountForm);
      }),
    );
  }, [isInputMode, visibility]);

  return {
    shownMode: isInputMode ? mode : lastMode,
    layerStyle: useAnimatedStyle(() => ({ opacity: visibility.get() })),
  };
}
