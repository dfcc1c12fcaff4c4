import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { type RowSwipeState } from './rowMotion';

const DELETE_BUTTON_WIDTH = 48;

/** Offset of an open row with a visible delete button. */
export const OPEN_PULL = 2 * DELETE_BUTTON_WIDTH;
/** Offset from which releasing the row deletes it. */
const DELETING_PULL = DELETE_BUTTON_WIDTH + 50;
export const FARTHEST_PULL = 300;

/** Offset after the release: off-screen to delete the row, open or closed. */
function getReleasedPull(pulled: number, moved: number, windowWidth: number) {
  'worklet';
  if (pulled > DELETING_PULL) return windowWidth;
  return moved > 0 ? OPEN_PULL : 0;
}

/** Swipe gesture towards the start edge. */
export function useSwipeGesture({ swipeOffset, isSwipe }: RowSwipeState, onFullSwipe: () => void) {
  const { width } = useWindowDimensions();
  const direction = useIsRightToLeft() ? 1 : -1;
  const pulledAtStart = useSharedValue(0);

  return Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .cancelsTouchesInView(false)
    .onBegin(() => isSwipe.set(false))
    .onStart(() => {
      pulledAtStart.set(swipeOffset.get());
      isSwipe.set(true);
    })
    .onUpdate(({ translationX }) => {
      const aim = pulledAtStart.get() + translationX * direction;
      swipeOffset.set(Math.min(Math.max(aim, 0), FARTHEST_PULL));
    })
    .onEnd(({ translationX }) => {
      const next = getReleasedPull(swipeOffset.get(), translationX * direction, width);
      swipeOffset.set(next);
      if (next === width) scheduleOnRN(onFullSwipe);
    });
}
