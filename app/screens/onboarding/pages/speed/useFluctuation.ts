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

const START_DELAY_MS = 1000;
const SWING = { duration: 600, easing: Easing.inOut(Easing.ease) };

/** Maximum deviation from the weight, in kilograms or pounds. */
const AMPLITUDE = { metric: 3, imperial: 6 };

/** Animates the text and the image of a fluctuating weight while the screen is focused. */
export function useFluctuation(weight: number, isMetric: boolean) {
  const animationRef = useRef<SceneAnimationHandle>(null);
  const isFocused = useIsFocused();
  const offset = useSharedValue(0);

  useEffect(() => {
    const animation = animationRef.current;
    if (!isFocused) return;
    const amplitude = isMetric ? AMPLITUDE.metric : AMPLITUDE.imperial;
    const timer = setTimeout(() => {
      animation?.play();
      offset.set(
        withRepeat(
          withSequence(
            withTiming(-amplitude, SWING),
            withTiming(0, SWING),
            withDelay(240, withTiming(amplitude, SWING)),
            withTiming(0, SWING),
            withTiming(0, { duration: 400 }),
          ),
          -1,
        ),
      );
    }, START_DELAY_MS);
    return () => {
      clearTimeout(timer);
      animation?.rewind();
      cancelAnimation(offset);
      offset.set(0);
    };
  }, [isFocused, isMetric, offset]);

  const text = useDerivedValue(() => {
    const currentWeight = weight + Math.round(offset.get());
    return isMetric ? String(Math.round(currentWeight)) : currentWeight.toFixed(1);
  });
  return { animationRef, text };
}
