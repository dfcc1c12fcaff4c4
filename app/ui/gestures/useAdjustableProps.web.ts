import { type KeyboardEvent, useEffect, useEffectEvent, useRef } from 'react';
import { type ViewProps } from 'react-native';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';

/** Up is more, as screen readers say of every slider, also where the larger number stands below. */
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

const LEVEL_STEPS_RIGHT_TO_LEFT = { ...STEPS, ArrowLeft: 1, ArrowRight: -1 };

/** Of a trackpad's many small movements; a mouse wheel's notch is longer. */
const STEP_LENGTH = 40;

/** How far a hand moves the mouse by turning its wheel. */
const TREMBLE = 16;

/**
 * Where the mouse has last scrolled the page. Until it moves on or presses something, it goes on scrolling
 * the page, whatever has come under it.
 */
let scrolledAt: MouseEvent | undefined;

const isWhereScrolled = ({ clientX, clientY }: MouseEvent) =>
  !!scrolledAt && Math.hypot(clientX - scrolledAt.clientX, clientY - scrolledAt.clientY) < TREMBLE;

// Tests load this without a window.
globalThis.window?.addEventListener('wheel', event => {
  if (!event.defaultPrevented) scrolledAt = event;
});
globalThis.window?.addEventListener('pointermove', event => {
  if (!isWhereScrolled(event)) scrolledAt = undefined;
});
globalThis.window?.addEventListener('pointerdown', () => {
  scrolledAt = undefined;
});

/**
 * Steps through values by the keyboard and the mouse's wheel, which scrolls the page over a slider that
 * lies flat.
 */
export function useAdjustableProps(step: (by: number) => void, { isHorizontal = false } = {}) {
  const ref = useRef<HTMLElement>(null);
  const scrolledBy = useRef(0);
  const isTurned = useIsRightToLeft() && isHorizontal;
  const steps: Record<string, number> = isTurned ? LEVEL_STEPS_RIGHT_TO_LEFT : STEPS;

  const turn = useEffectEvent((event: WheelEvent) => {
    if (isWhereScrolled(event)) return;
    event.preventDefault();
    scrolledBy.current += Math.min(Math.max(event.deltaY, -STEP_LENGTH), STEP_LENGTH);
    if (Math.abs(scrolledBy.current) < STEP_LENGTH) return;
    step(Math.sign(scrolledBy.current));
    scrolledBy.current = 0;
  });

  useEffect(() => {
    if (isHorizontal) return;
    const element = ref.current;
    const listener = (event: WheelEvent) => turn(event);
    // React's own listeners can't keep the page from scrolling along.
    element?.addEventListener('wheel', listener, { passive: false });
    return () => element?.removeEventListener('wheel', listener);
  }, [isHorizontal]);

  return {
    ref,
    onKeyDown(event: KeyboardEvent) {
      const by = steps[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
  } as ViewProps;
}
