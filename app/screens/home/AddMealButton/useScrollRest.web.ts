import { type RefObject, useEffect, useEffectEvent } from 'react';
import { type NativeScrollEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import { type ScrollMeasure } from './useScrollRest';

/** For browsers that don't tell the end of a scroll. */
const QUIET_MS = 150;

function listenForQuiet(node: HTMLElement, onRest: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  let isTouched = false;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(() => (isTouched ? wait() : onRest()), QUIET_MS);
  };
  const handleTouch = ({ touches }: TouchEvent) => {
    isTouched = touches.length > 0;
  };
  const touchEvents = ['touchstart', 'touchend', 'touchcancel'] as const;
  touchEvents.forEach(name => node.addEventListener(name, handleTouch, { passive: true }));
  node.addEventListener('scroll', wait, { passive: true });
  return () => {
    clearTimeout(timer);
    touchEvents.forEach(name => node.removeEventListener(name, handleTouch));
    node.removeEventListener('scroll', wait);
  };
}

function listenForRest(node: HTMLElement, onRest: () => void) {
  if (!('onscrollend' in window)) return listenForQuiet(node, onRest);
  node.addEventListener('scrollend', onRest);
  return () => node.removeEventListener('scrollend', onRest);
}

/** Browsers send no drag and momentum events: this tells when fingers, wheel and momentum are done. */
export function useScrollRest(
  scrollView: RefObject<Animated.ScrollView | null>,
  onRest: (event: Pick<NativeScrollEvent, ScrollMeasure>) => void,
) {
  const report = useEffectEvent((node: HTMLElement) =>
    onRest({
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
    }),
  );

  useEffect(() => {
    const node = scrollView.current?.getScrollableNode() as HTMLElement | undefined;
    return node && listenForRest(node, () => report(node));
  }, [scrollView]);
}
