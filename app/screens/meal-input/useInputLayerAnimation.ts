import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type MealInputEntryMode } from '@/app/ui/navigation/routeParams';

const FADE = { duration: 200 };

/** Fades the forms in and out. The last form stays mounted until it is invisible. */
export function useInputLayerAnimation(mode: MealInputEntryMode, isInputMode: boolean) {
  const presence = useSharedValue(isInputMode ? 1 : 0);
  const [lastInput, setLastInput] = useState<MealInputEntryMode>();
  if (isInputMode && lastInput !== mode) setLastInput(mode);

  useEffect(() => {
    const leave = () => setLastInput(undefined);
    presence.set(
      withTiming(isInputMode ? 1 : 0, FADE, isFinished => {
        'worklet';
        if (isFinished && !isInputMode) scheduleOnRN(leave);
      }),
    );
  }, [isInputMode, presence]);

  return {
    shownMode: isInputMode ? mode : lastInput,
    layerStyle: useAnimatedStyle(() => ({ opacity: presence.get() })),
  };
}
