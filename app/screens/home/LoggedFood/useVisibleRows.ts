import { startTransition, useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import { type SharedValue, useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Rows that come and go together, so that a scroll rarely changes them. */
const STEP = 4;
/** Rows kept ready beyond either edge of the window. */
const SPARE = 4;

/**
 * Which rows of a list, somewhere in a longer scroll view, are near enough to be drawn. The list
 * gives its layout within the scrolled content.
 */
export function useVisibleRows(scrollOffset: SharedValue<number>, rowHeight: number) {
  const { height } = useWindowDimensions();
  const stepHeight = STEP * rowHeight;
  // Until it is laid out, the list is taken to begin below the window.
  const listY = useSharedValue(height);
  const [topStep, setTopStep] = useState(() => Math.floor(-height / stepHeight));

  // There are spare rows, so the new ones needn't hold up the scroll.
  const moveTo = (step: number) => startTransition(() => setTopStep(step));

  useAnimatedReaction(
    () => Math.floor((scrollOffset.get() - listY.get()) / stepHeight),
    (step, lastStep) => {
      if (step !== lastStep) scheduleOnRN(moveTo, step);
    },
  );

  const top = topStep * STEP;
  return {
    start: Math.max(0, top - SPARE),
    end: Math.max(0, top + STEP + Math.ceil(height / rowHeight) + SPARE),
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => listY.set(nativeEvent.layout.y),
  };
}
