import { type KeyboardEvent, type WheelEvent } from 'react';
import { type ViewProps } from 'react-native';

const STEPS: Record<string, number> = {
  ...{ ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 },
  ...{ Home: -Infinity, End: Infinity },
};

/** Of a trackpad's many small movements; a mouse wheel's notch is longer. */
const STEP_LENGTH = 40;
let travelled = 0;

/** Steps a wheel by the keyboard and the mouse's wheel. */
export const stepEvents = (step: (by: number) => void) =>
  ({
    onKeyDown(event: KeyboardEvent) {
      const by = STEPS[event.key];
      if (!by) return;
      event.preventDefault();
      step(by);
    },
    onWheel({ deltaY }: WheelEvent) {
      travelled += Math.min(Math.max(deltaY, -STEP_LENGTH), STEP_LENGTH);
      if (Math.abs(travelled) < STEP_LENGTH) return;
      step(Math.sign(travelled));
      travelled = 0;
    },
  }) as ViewProps;
