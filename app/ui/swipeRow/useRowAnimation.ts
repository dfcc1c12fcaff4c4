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
import { type RowSwipeState } from './rowSwipeState';
import { MAX_OFFSET, OPEN_OFFSET } from './useSwipeGesture';

/** Offset up to which the delete button is invisible. */
const HIDDEN_OFFSET = 32;

export interface RowLayout {
  height: number | 'auto';
  deleteButtonSize: number;
  maxDeleteAreaWidth: number;
  /** Distance between the delete button's area and the row's end. */
  deleteAreaEnd: number;
}

export function useRowAnimation(
  { swipeOffset, collapse }: RowSwipeState,
  { height, deleteButtonSize, maxDeleteAreaWidth }: RowLayout,
) {
  const direction = useIsRightToLeft() ? 1 : -1;
  const [isSwiped, setSwiped] = useState(() => swipeOffset.get() > 0);
  const position = useDerivedValue(() => withSpring(swipeOffset.get()));
  const measuredHeight = useSharedValue(0);

  useAnimatedReaction(
    () => position.get() !== 0,
    (isNow, wasBefore) => {
      if (isNow !== (wasBefore ?? false)) scheduleOnRN(setSwiped, isNow);
    },
  );

  return {
    /** Whether the row is moved, so that the delete button has to be rendered. */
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
      opacity: interpolate(
        position.get(),
        [HIDDEN_OFFSET, OPEN_OFFSET],
        [0, 1],
        Extrapolation.CLAMP,
      ),
      width: interpolate(
        position.get(),
        [OPEN_OFFSET, MAX_OFFSET],
        [deleteButtonSize, maxDeleteAreaWidth],
        Extrapolation.CLAMP,
      ),
    })),
  };
}
