import { type KeyboardEvent, useEffect, useEffectEvent, useRef } from 'react';
import { type ViewProps } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';

/** Arrow up always increases the value, even if larger numbers are further down. */
const STEPS: Record<string, number> = {
  ArrowUp: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
  ArrowRight: 1,
  PageUp: 5,
  PageDown: -5,
  Home: -Infinity,
  End: Infinity,
};

const HORIZONTAL_STEPS_RTL = { ...STEPS, ArrowLeft: 1, ArrowRight: -1 };

/** Wheel distance per step, made up of many small deltas on trackpads. */
const STEP_LENGTH = 40;

/** Whether the mouse wheel scrolls the element or one of its ancestors. */
const canScroll = (element: Element | null): boolean =>
  !!element &&
  ((element.scrollHeight > element.clientHeight &&
    /auto|scroll/.test(getComputedStyle(element).overflowY)) ||
    canScroll(element.parentElement));

/** Makes an element adjustable by keyboard and, unless it is horizontal, by mouse wheel. */
export function useAdjustableProps(step: (change: number) => void, { isHorizontal = false } = {}) {
  const ref = useRef<HTMLElement>(null);
  const wheelDelta = useRef(0);
  const isMirrored = useIsRightToLeft() && isHorizontal;
  const steps: Record<string, number> = isMirrored ? HORIZONTAL_STEPS_RTL : STEPS;

  const handleWheel = useEffectEvent((event: WheelEvent) => {
    // Scrolling the page must not change a picker that moves under the pointer.
    if (document.activeElement !== ref.current && canScroll(ref.current)) return;
    event.preventDefault();
    wheelDelta.current += Math.min(Math.max(event.deltaY, -STEP_LENGTH), STEP_LENGTH);
    if (Math.abs(wheelDelta.current) < STEP_LENGTH) return;
    step(Math.sign(wheelDelta.current));
    wheelDelta.current = 0;
  });

  useEffect(() => {
    if (isHorizontal) return;
    const element = ref.current;
    const listener = (event: WheelEvent) => handleWheel(event);
    // React's wheel listeners are passive and can't prevent scrolling.
    element?.addEventListener('wheel', listener, { passive: false });
    return () => element?.removeEventListener('wheel', listener);
  }, [isHorizontal]);

  return {
    ref,
    onKeyDown(event: KeyboardEvent) {
      const change = steps[event.key];
      if (!change) return;
      event.preventDefault();
      step(change);
    },
  } as ViewProps;
}
