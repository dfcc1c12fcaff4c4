import { useState } from 'react';
import { type LayoutChangeEvent } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { type RowSwipeState } from './rowMotion';
import { FARTHEST_PULL, OPEN_PULL } from './useSwipeGesture';

/** Below this the delete button isn't seen. */
const HIDDEN_PULL = 32;

export interface RowLayout {
  /** Rows of a recycled list need a fixed height, others can be as high as their content. */
  height: number | 'auto';
  deleteButtonSize: number;
  /** As wide as the place of the delete button gets when the row is pulled farther. */
  widestDeleteArea: number;
  /** What the place of the delete button leaves free at the row's end. */
  deleteAreaEnd: number;
}

/** How a row looks while it is pulled aside and while it folds up. */
export function useRowAnimation(
  { swipeOffset, collapse }: RowSwipeState,
  { height, deleteButtonSize, widestDeleteArea }: RowLayout,
) {
  const direction = useIsRightToLeft() ? 1 : -1;
  const [isSwiped, setAside] = useState(() => swipeOffset.get() > 0);
  const position = useDerivedValue(() => withSpring(swipeOffset.get()));
  const measuredHeight = useSharedValue(0);

  useAnimatedReaction(
    () => position.get() !== 0,
    (isNow, wasBefore) => {
      if (isNow !== (wasBefore ?? false)) scheduleOnRN(setAside, isNow);
    },
  );

  return {
    /** The row doesn't stand in its place, so that what lies behind it can be seen. */
    isSwiped,
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      measuredHeight.set(nativeEvent.layout.height),
    rowStyle: useAnimatedStyle(() => ({
      height:
        collapse.get() === 0
          ? height
          : (height === 'auto' ? measuredHeight.get() : height) * (1 - collapse.get()),
      opacity: interpolate(collapse.get(), [0, 0.7], [1, 0], Extrapolation.CLAMP),
    })),
    translateStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: position.get() * direction }],
    })),
    deleteAreaStyle: useAnimatedStyle(() => ({
      opacity: interpolate(position.get(), [HIDDEN_PULL, OPEN_PULL], [0, 1], Extrapolation.CLAMP),
      width: interpolate(
        position.get(),
        [OPEN_PULL, FARTHEST_PULL],
        [deleteButtonSize, widestDeleteArea],
        Extrapolation.CLAMP,
      ),
    })),
  };
}
