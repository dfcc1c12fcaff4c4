import { type RefObject, useEffect, useEffectEvent } from 'react';
import type Animated from 'react-native-reanimated';

/** Longer than the pause between two notches of a mouse's wheel, each of which is a scroll of its own. */
const SCROLL_END_DELAY_MS = 180;

const PASSIVE = { passive: true };

/** Calls back when nothing has moved for a moment and no finger lies on the element. */
function addScrollEndListener(node: HTMLElement, onScrollEnd: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  let isTouched = false;

  function wait() {
    clearTimeout(timer);
    timer = setTimeout(() => (isTouched ? wait() : onScrollEnd()), SCROLL_END_DELAY_MS);
  }
  function handleTouch({ touches }: TouchEvent) {
    isTouched = touches.length > 0;
  }

  node.addEventListener('scroll', wait, PASSIVE);
  node.addEventListener('touchstart', handleTouch, PASSIVE);
  node.addEventListener('touchend', handleTouch, PASSIVE);
  node.addEventListener('touchcancel', handleTouch, PASSIVE);
  return () => {
    clearTimeout(timer);
    node.removeEventListener('scroll', wait);
    node.removeEventListener('touchstart', handleTouch);
    node.removeEventListener('touchend', handleTouch);
    node.removeEventListener('touchcancel', handleTouch);
  };
}

/** Browsers send no drag and momentum events: this tells when fingers, wheel and momentum are done. */
export function useScrollEnd(
  scrollView: RefObject<Animated.ScrollView | null>,
  onScrollEnd: () => void,
) {
  const report = useEffectEvent(onScrollEnd);

  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    return node && addScrollEndListener(node, () => report());
  }, [scrollView]);
}
