import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

/** Scroll offset at which the title is hidden. */
const TITLE_HEIGHT = 40;

export function useHeaderMotion() {
  const offset = useSharedValue(0);
  const interpolateOffset = (currentOffset: number, from: number, to: number) => {
    'worklet';
    return interpolate(currentOffset, [0, TITLE_HEIGHT], [from, to], Extrapolation.CLAMP);
  };

  return {
    separatorStyle: useAnimatedStyle(() => ({ opacity: interpolateOffset(offset.get(), 0, 1) })),
    titleStyle: useAnimatedStyle(() => ({ opacity: interpolateOffset(offset.get(), 1, 0) })),
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      offset.set(nativeEvent.contentOffset.y),
  };
}
