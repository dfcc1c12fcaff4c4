import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type MealInputEntryMode } from '@/app/ui/navigation/routeParams';

const FADE = { duration: 200 };

/** Shows the forms if `isInputMode`, else the camera. The last form stays visible while it fades. */
export function useInputLayerAnimation(mode: MealInputEntryMode, isInputMode: boolean) {
  const opacity = useSharedValue(isInputMode ? 1 : 0);
  const [lastMode, setLastMode] = useState<MealInputEntryMode>();
  if (isInputMode && lastMode !== mode) setLastMode(mode);

  useEffect(() => {
    const hideForm = () => setLastMode(undefined);
    opacity.set(
      withTiming(isInputMode ? 1 : 0, FADE, isFinished => {
        'worklet';
        if (isFinished && !isInputMode) scheduleOnRN(hideForm);
      }),
    );
  }, [isInputMode, opacity]);

  return {
    shownMode: isInputMode ? mode : lastMode,
    layerStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
}
