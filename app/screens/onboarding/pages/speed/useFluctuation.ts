import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import {
  cancelAnimation,
  Easing,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { type SceneAnimationHandle } from '@/app/ui/animations';

const START_AFTER = 1000;
const MOVE = { duration: 600, easing: Easing.inOut(Easing.ease) };

/** How far a weight strays within days: kilograms or pounds. */
const SWING = { metric: 3, imperial: 6 };

/**
 * A weight's text that goes a little down and up again, for as long as the screen is in front, and the
 * picture that does so with it.
 */
export function useFluctuation(weight: number, isMetric: boolean) {
  const picture = useRef<SceneAnimationHandle>(null);
  const isFocused = useIsFocused();
  const strayed = useSharedValue(0);

  useEffect(() => {
    const shown = picture.current;
    if (!isFocused) return;
    const swing = isMetric ? SWING.metric : SWING.imperial;
    const timer = setTimeout(() => {
      shown?.play();
      strayed.set(
        withRepeat(
          withSequence(
            withTiming(-swing, MOVE),
            withTiming(0, MOVE),
            withDelay(240, withTiming(swing, MOVE)),
            withTiming(0, MOVE),
            withTiming(0, { duration: 400 }),
          ),
          -1,
        ),
      );
    }, START_AFTER);
    return () => {
      clearTimeout(timer);
      shown?.rewind();
      cancelAnimation(strayed);
      strayed.set(0);
    };
  }, [isFocused, isMetric, strayed]);

  const text = useDerivedValue(() => {
    const now = weight + Math.round(strayed.get());
    return isMetric ? String(Math.round(now)) : now.toFixed(1);
  });
  return { picture, text };
}
