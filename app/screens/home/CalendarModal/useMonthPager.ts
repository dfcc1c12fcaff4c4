import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';

const TRANSITION = { duration: 280, easing: Easing.out(Easing.cubic) };

/** In points per second. Faster swipes change the month, however short they are. */
const FLICK_VELOCITY = 300;

/** Share of the page width from which a slow swipe changes the month. */
const SWIPE_THRESHOLD = 1 / 3;

interface MonthPages {
  initialMonth: number;
  firstMonth: number;
  lastMonth: number;
  pageWidth: number;
}

/** Pager for months, controlled by swipes and by `step`. */
export function useMonthPager({ initialMonth, firstMonth, lastMonth, pageWidth }: MonthPages) {
  const direction = useIsRightToLeft() ? -1 : 1;
  /** The visible month, or the target of the running animation. */
  const month = useSharedValue(initialMonth);
  /** In months, with fractions while pages move. */
  const position = useSharedValue(initialMonth);
  const isSwipe = useSharedValue(false);
  const [visibleMonth, setVisibleMonth] = useState(initialMonth);

  useAnimatedReaction(
    () => Math.round(position.get()),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setVisibleMonth, now);
    },
  );

  function goToMonth(target: number) {
    'worklet';
    month.set(Math.min(Math.max(target, firstMonth), lastMonth));
    position.set(withTiming(month.get(), TRANSITION));
  }

  const pan = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-10, 10])
    .onBegin(() => isSwipe.set(false))
    .onStart(() => isSwipe.set(true))
    .onUpdate(({ translationX }) => {
      const target = month.get() - (translationX * direction) / pageWidth;
      position.set(Math.min(Math.max(target, firstMonth), lastMonth));
    })
    .onEnd(({ translationX, velocityX }) => {
      const isFlick = Math.abs(velocityX) > FLICK_VELOCITY;
      const isFar = Math.abs(translationX) > pageWidth * SWIPE_THRESHOLD;
      const movement = isFlick ? velocityX : translationX;
      goToMonth(month.get() - (isFlick || isFar ? Math.sign(movement) * direction : 0));
    });

  const pagesStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: (initialMonth - position.get()) * pageWidth * direction }],
  }));

  /** Browsers report a press if a swipe ends on the day where it started. */
  function consumeSwipe() {
    const wasSwipe = isSwipe.get();
    isSwipe.set(false);
    return wasSwipe;
  }

  return {
    visibleMonth,
    pan,
    pagesStyle,
    step: (by: number) => goToMonth(month.get() + by),
    consumeSwipe,
  };
}
