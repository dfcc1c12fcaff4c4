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
import { type MonthNumber } from './months';

const TRANSITION = { duration: 280, easing: Easing.out(Easing.cubic) };

/** In points per second. Faster swipes change the month, however short they are. */
const FLICK_VELOCITY = 300;

/** Share of the page width from which a slow swipe changes the month. */
const SWIPE_THRESHOLD = 1 / 3;

interface MonthPagerOptions {
  initialMonth: MonthNumber;
  firstMonth: MonthNumber;
  lastMonth: MonthNumber;
  pageWidth: number;
}

/** Pager for months, controlled by swipes and by `step`. */
export function useMonthPager({
  initialMonth,
  firstMonth,
  lastMonth,
  pageWidth,
}: MonthPagerOptions) {
  const direction = useIsRightToLeft() ? -1 : 1;
  /** The visible month, or the target of the running animation. */
  const month = useSharedValue(initialMonth);
  /** In months, with fractions while pages move. */
  const position = useSharedValue(initialMonth);
  const isSwipe = useSharedValue(false);
  const [visibleMonth, setVisibleMonth] = useState(initialMonth);

  useAnimatedReaction(
    () => Math.round(position.get()),
    (current, previous) => {
      if (previous !== null && current !== previous) scheduleOnRN(setVisibleMonth, current);
    },
  );

  function goToMonth(target: number) {
    'worklet';
    month.set(Math.min(Math.max(target, firstMonth), lastMonth));
    position.set(withTiming(month.get(), TRANSITION));
  }

  const panGesture = Gesture.Pan()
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
      const isLongSwipe = Math.abs(translationX) > pageWidth * SWIPE_THRESHOLD;
      const movement = isFlick ? velocityX : translationX;
      goToMonth(month.get() - (isFlick || isLongSwipe ? Math.sign(movement) * direction : 0));
    });

  const pagesStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: (initialMonth - position.get()) * pageWidth * direction }],
  }));

  /** Whether a press was a swipe: browsers report both if it ends on the day where it started. */
  function consumeSwipe() {
    const wasSwipe = isSwipe.get();
    isSwipe.set(false);
    return wasSwipe;
  }

  return {
    visibleMonth,
    panGesture,
    pagesStyle,
    step: (by: number) => goToMonth(month.get() + by),
    consumeSwipe,
  };
}
