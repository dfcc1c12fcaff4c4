import { type KeyboardEvent, useLayoutEffect, useRef } from 'react';
import { type ViewProps } from 'react-native';
import { getFocusable } from '@/platform/device/setAccessibilityFocus.web';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { type MonthNumber } from './months';

const MONTH_STEPS = new Map([
  ['ArrowUp', -1],
  ['ArrowDown', 1],
  ['PageUp', -1],
  ['PageDown', 1],
]);

/** Page keys change the month, and so do arrow keys at its edges. */
export function useMonthKeyboardNavigation(month: MonthNumber, step: (by: number) => void) {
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
      const by = horizontalStep ?? MONTH_STEPS.get(event.key);
      // `defaultPrevented`: the arrow key has already moved the focus within the month.
      if (!by || event.defaultPrevented) return;
      event.preventDefault();
      pendingStep.current = { targetMonth: month + by, by };
      step(by);
    },
  } as ViewProps;
}
