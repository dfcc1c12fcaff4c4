import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { applyRubberBand, getSnapIndex, getTimestamp } from './wheelPhysics';

const TIMING_CONFIG = { duration: 1000, easing: Easing.bezier(0.35, 1, 0.35, 1) };

/** Releases after a longer pause aren't flicks, even if browsers report a velocity. */
const FLICK_TIMEOUT_MS = 60;

interface WheelOptions {
  itemsCount: number;
  itemHeight: number;
  initialIndex: number;
  controlledIndex?: number;
  onSelected: (index: number) => void;
}

/** Gestures and animation of a wheel, which always snaps to an item. */
export function useWheel({
  itemsCount,
  itemHeight,
  initialIndex,
  controlledIndex,
  onSelected,
}: WheelOptions) {
  const lastIndex = itemsCount - 1;
  /** Scroll position in items: 1.5 is halfway between the second and the third. */
  const position = useSharedValue(initialIndex);
  const startPosition = useSharedValue(initialIndex);
  const lastMoveTime = useSharedValue(0);
  // A new object on each selection, so that the effect runs again for the same item.
  const [selection, setSelection] = useState({ index: initialIndex });
  const [centerIndex, setCenterIndex] = useState(initialIndex);

  useAnimatedReaction(
    () => Math.round(position.get()),
    (index, before) => {
      if (before !== null && index !== before) scheduleOnRN(setCenterIndex, index);
    },
  );

  function select(index: number) {
    setSelection({ index });
    onSelected(index);
  }

  const selected = controlledIndex ?? selection.index;
  const scrollTo = (index: number) => position.set(withTiming(index, TIMING_CONFIG));

  useEffect(() => {
    if (controlledIndex === undefined || controlledIndex === selection.index) return;
    position.set(withTiming(controlledIndex, TIMING_CONFIG));
  }, [controlledIndex, selection, position]);

  const pan = Gesture.Pan()
    // Activates before the gesture of the surrounding sheet.
    .activeOffsetY([-4, 4])
    .onStart(() => startPosition.set(position.get()))
    .onUpdate(({ translationY }) => {
      lastMoveTime.set(getTimestamp());
      position.set(applyRubberBand(startPosition.get() - translationY / itemHeight, lastIndex));
    })
    .onEnd(({ velocityY }) => {
      const isFlick = getTimestamp() - lastMoveTime.get() < FLICK_TIMEOUT_MS;
      const speed = isFlick ? -velocityY / itemHeight : 0;
      const index = getSnapIndex(position.get(), speed, lastIndex);
      position.set(withTiming(index, TIMING_CONFIG));
      scheduleOnRN(select, index);
    });

  return {
    position,
    selected,
    centerIndex,
    pan,
    step(change: number) {
      const index = Math.min(Math.max(selected + change, 0), lastIndex);
      if (index === selected) return;
      scrollTo(index);
      select(index);
    },
  };
}
