import { useEffect } from 'react';
import {
  Easing,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HapticEngine } from '@/framework/haptics/HapticEngine';
import { HapticUtils } from '@/framework/haptics/HapticUtils';

const FULL_PROGRESS = 100;
const MS_PER_PERCENT = 10;

const linear = (duration: number) => ({ duration, easing: Easing.linear });

/** Animates the progress while the button isn't pressed. */
const pulse = (low: number, high: number, duration: number) =>
  withRepeat(
    withSequence(withTiming(high, linear(duration)), withTiming(low, linear(duration))),
    -1,
  );

const stopVibration = () => HapticEngine.stopVibration();

/** State of a hold-to-confirm button. Progress reverses if it is released early. */
export function useHoldToConfirm(onConfirm: () => void) {
  /** From 0 to 100. */
  const progress = useSharedValue(4);
  const isPressed = useSharedValue(false);

  useEffect(() => {
    progress.set(pulse(4, 7, 400));
    return stopVibration;
  }, [progress]);

  function press() {
    HapticEngine.vibrateInLoop({ hapticEvents: [HapticUtils.getContinuousHaptic(1000, 0.6)] });
    isPressed.set(true);
    const remaining = FULL_PROGRESS - progress.get();
    progress.set(
      withTiming(FULL_PROGRESS, linear(remaining * MS_PER_PERCENT), isFull => {
        if (isFull) scheduleOnRN(stopVibration);
      }),
    );
  }

  function release() {
    stopVibration();
    if (progress.get() === FULL_PROGRESS) {
      onConfirm();
      return;
    }
    isPressed.set(false);
    const reverse = withTiming(6, linear(progress.get() * MS_PER_PERCENT));
    progress.set(withSequence(reverse, pulse(6, 10, 450)));
  }

  /** For screen readers and keyboards, which can't hold the button. */
  function confirm() {
    if (progress.get() === FULL_PROGRESS) return;
    progress.set(FULL_PROGRESS);
    onConfirm();
  }

  return { progress, isPressed, press, release, confirm };
}
