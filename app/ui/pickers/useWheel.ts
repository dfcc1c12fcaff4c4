import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedReaction, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TIMING_CONFIG = { duration: 1000, easing: Easing.bezier(0.35, 1, 0.35, 1) };

/** What is left of the finger's way beyond either end. */
const RUBBER_BAND = 0.15;
/** Seconds for which a flicked wheel would go on at its speed. */
const FLICK = 0.2;

interface WheelMotion {
  itemsCount: number;
  itemHeight: number;
  initialIndex: number;
  /** Where the wheel belongs, if its owner says so. */
  ownedIndex?: number;
  onSelected: (index: number) => void;
}

/** Turns a wheel by finger, and by steps; it always comes to rest on an item. */
export function useWheel({
  itemsCount,
  itemHeight,
  initialIndex,
  ownedIndex,
  onSelected,
}: WheelMotion) {
  const lastIndex = itemsCount - 1;
  /** In items: halfway between the second and the third it is 1.5. */
  const position = useSharedValue(initialIndex);
  const positionAtStart = useSharedValue(initialIndex);
  // A new object for each choice: the same one made twice may have to be taken back twice.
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

  const selected = ownedIndex ?? choice.index;
  const turnTo = (index: number) => position.set(withTiming(index, TIMING_CONFIG));

  useEffect(() => {
    if (ownedIndex === undefined || ownedIndex === choice.index) return;
    position.set(withTiming(ownedIndex, TIMING_CONFIG));
  }, [ownedIndex, choice, position]);

  const pan = Gesture.Pan()
    // Sooner than the sheet around the wheel, which would follow the finger too.
    .activeOffsetY([-4, 4])
    .onStart(() => positionAtStart.set(position.get()))
    .onUpdate(({ translationY }) => {
      const aim = positionAtStart.get() - translationY / itemHeight;
      const inside = Math.min(Math.max(aim, 0), lastIndex);
      position.set(inside + (aim - inside) * RUBBER_BAND);
    })
    .onEnd(({ velocityY }) => {
      const aim = position.get() - (velocityY * FLICK) / itemHeight;
      const index = Math.min(Math.max(Math.round(aim), 0), lastIndex);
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
