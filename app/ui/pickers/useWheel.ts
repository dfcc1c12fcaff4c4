import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { applyRubberBand, getSnapIndex, readClock } from './wheelMotion';

const TIMING_CONFIG = { duration: 1000, easing: Easing.bezier(0.35, 1, 0.35, 1) };

/** Releases after a longer pause aren't flicks, even if browsers report a velocity. */
const FLICK_WITHIN = 60;

interface WheelMotion {
  itemsCount: number;
  itemHeight: number;
  initialIndex: number;
  /** Makes the wheel controlled. */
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
}: WheelMotion) {
  const lastIndex = itemsCount - 1;
  /** Scroll position in items: 1.5 is halfway between the second and the third. */
  const position = useSharedValue(initialIndex);
  const positionAtStart = useSharedValue(initialIndex);
  const movedAt = useSharedValue(0);
  // A new object on each selection, so that the effect runs again for the same item.
  const [choice, setChoice] = useState({ index: initialIndex });
  const [centre, setCentre] = useState(initialIndex);

  useAnimatedReaction(
    () => Math.round(position.get()),
    (index, before) => {
      if (before !== null && index !== before) scheduleOnRN(setCentre, index);
    },
  );

  function select(index: number) {
    setChoice({ index });
    onSelected(index);
  }

  const selected = controlledIndex ?? choice.index;
  const turnTo = (index: number) => position.set(withTiming(index, TIMING_CONFIG));

  useEffect(() => {
    if (controlledIndex === undefined || controlledIndex === choice.index) return;
    position.set(withTiming(controlledIndex, TIMING_CONFIG));
  }, [controlledIndex, choice, position]);

  const pan = Gesture.Pan()
    // Activates before the gesture of the surrounding sheet.
    .activeOffsetY([-4, 4])
    .onStart(() => positionAtStart.set(position.get()))
    .onUpdate(({ translationY }) => {
      movedAt.set(readClock());
      position.set(applyRubberBand(positionAtStart.get() - translationY / itemHeight, lastIndex));
    })
    .onEnd(({ velocityY }) => {
      const isFlick = readClock() - movedAt.get() < FLICK_WITHIN;
      const speed = isFlick ? -velocityY / itemHeight : 0;
      const index = getSnapIndex(position.get(), speed, lastIndex);
      position.set(withTiming(index, TIMING_CONFIG));
      scheduleOnRN(select, index);
    });

  return {
    position,
    selected,
    centre,
    pan,
    step(by: number) {
      const index = Math.min(Math.max(selected + by, 0), lastIndex);
      if (index === selected) return;
      turnTo(index);
      select(index);
    },
  };
}
