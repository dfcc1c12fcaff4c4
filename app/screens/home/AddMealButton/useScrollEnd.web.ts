import { type RefObject, useEffect, useEffectEvent } from 'react';
import type Animated from 'react-native-reanimated';

/** Longer than the pause between two steps of a mouse wheel. */
const SCROLL_END_DELAY_MS = 180;

const PASSIVE = { passive: true };

/** Calls `onScrollEnd` when the element has stopped scrolling and isn't touched. */
function addScrollEndListener(node: HTMLElement, onScrollEnd: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  let isTouched = false;

  function restartTimer() {
    clearTimeout(timer);
    timer = setTimeout(() => (isTouched ? restartTimer() : onScrollEnd()), SCROLL_END_DELAY_MS);
  }
  function handleTouch({ touches }: TouchEvent) {
    isTouched = touches.length > 0;
  }

  node.addEventListener('scroll', restartTimer, PASSIVE);
  node.addEventListener('touchstart', handleTouch, PASSIVE);
  node.addEventListener('touchend', handleTouch, PASSIVE);
  node.addEventListener('touchcancel', handleTouch, PASSIVE);
  return () => {
    clearTimeout(timer);
    node.removeEventListener('scroll', restartTimer);
    node.removeEventListener('touchstart', handleTouch);
    node.removeEventListener('touchend', handleTouch);
    node.removeEventListener('touchcancel', handleTouch);
  };
}

/** React Native Web never calls `onScrollEndDrag` and `onMomentumScrollEnd`. */
export function useScrollEnd(
  scrollView: RefObject<Animated.ScrollView | null>,
  onScrollEnd: () => void,
) {
  const handleScrollEnd = useEffectEvent(onScrollEnd);

  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    return node && addScrollEndListener(node, () => handleScrollEnd());
  }, [scrollView]);
}
