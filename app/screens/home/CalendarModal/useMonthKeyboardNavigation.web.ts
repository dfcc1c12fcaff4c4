import { type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import { type ViewProps } from 'react-native';
import { getFocusable } from '@/platform/device/setAccessibilityFocus.web';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';

const STEPS = new Map([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
  ['PageUp', -1],
  ['PageDown', 1],
]);

/** Arrow keys continue in the adjacent month, and page keys change the month. */
export function useMonthKeyboardNavigation(month: number, step: (by: number) => void) {
  const ref = useRef<HTMLElement>(null);
  const pendingStep = useRef({ targetMonth: month, by: 0 });
  const direction = useIsRightToLeft() ? -1 : 1;

  useLayoutEffect(() => {
    const { targetMonth, by } = pendingStep.current;
    if (!by || targetMonth !== month || !ref.current) return;
    pendingStep.current.by = 0;
    const days = getFocusable(ref.current);
    days.at(by > 0 ? 0 : -1)?.focus({ preventScroll: true });
  }, [month]);

  return {
    ref,
    onKeyDown(event: KeyboardEvent) {
      const horizontalStep = { ArrowLeft: -direction, ArrowRight: direction }[event.key];
      const by = horizontalStep ?? STEPS.get(event.key);
      // The arrow key has already moved the focus to another day.
      if (!by || event.defaultPrevented) return;
      event.preventDefault();
      pendingStep.current = { targetMonth: month + by, by };
      step(by);
    },
  } as ViewProps;
}
