import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { type RowSwipeState } from './rowSwipeState';

const DELETE_BUTTON_WIDTH = 48;

/** Offset of an open row with a visible delete button. */
export const OPEN_OFFSET = 2 * DELETE_BUTTON_WIDTH;
/** Offset from which releasing the row deletes it. */
const DELETE_THRESHOLD = DELETE_BUTTON_WIDTH + 50;
export const MAX_OFFSET = 300;

/** Offset after the release: off-screen to delete the row, open or closed. */
function getReleaseOffset(offset: number, distance: number, windowWidth: number) {
  'worklet';
  if (offset > DELETE_THRESHOLD) return windowWidth;
  return distance > 0 ? OPEN_OFFSET : 0;
}

/** Swipe gesture towards the start edge. */
export function useSwipeGesture({ swipeOffset, isSwipe }: RowSwipeState, onFullSwipe: () => void) {
  const { width } = useWindowDimensions();
  const direction = useIsRightToLeft() ? 1 : -1;
  const startOffset = useSharedValue(0);

  return Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .cancelsTouchesInView(false)
    .onBegin(() => isSwipe.set(false))
    .onStart(() => {
      startOffset.set(swipeOffset.get());
      isSwipe.set(true);
    })
    .onUpdate(({ translationX }) => {
      const target = startOffset.get() + translationX * direction;
      swipeOffset.set(Math.min(Math.max(target, 0), MAX_OFFSET));
    })
    .onEnd(({ translationX }) => {
      const next = getReleaseOffset(swipeOffset.get(), translationX * direction, width);
      swipeOffset.set(next);
      if (next === width) scheduleOnRN(onFullSwipe);
    });
}
