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

const FULL = 100;
const MS_PER_UNIT = 10;

const linear = (duration: number) => ({ duration, easing: Easing.linear });

const pulse = (low: number, high: number, duration: number) =>
  withRepeat(
    withSequence(withTiming(high, linear(duration)), withTiming(low, linear(duration))),
    -1,
  );

const stopVibration = () => HapticEngine.stopVibration();

/** A button to hold until it is full. Let go before, it runs empty again; `onConfirm` hears the rest. */
export function useHold(onConfirm: () => void) {
  /** 0 to 100. */
  const held = useSharedValue(4);
  const isHeld = useSharedValue(false);

  useEffect(() => {
    held.set(pulse(4, 7, 400));
    return stopVibration;
  }, [held]);

  function press() {
    HapticEngine.vibrateInLoop({ hapticEvents: [HapticUtils.getContinuousHaptic(1000, 0.6)] });
    isHeld.set(true);
    const rest = FULL - held.get();
    held.set(
      withTiming(FULL, linear(rest * MS_PER_UNIT), isFull => {
        if (isFull) scheduleOnRN(stopVibration);
      }),
    );
  }

  function release() {
    stopVibration();
    if (held.get() === FULL) {
      onConfirm();
      return;
    }
    isHeld.set(false);
    const empty = withTiming(6, linear(held.get() * MS_PER_UNIT));
    held.set(withSequence(empty, pulse(6, 10, 450)));
  }

  /** For who can't hold it: a screen reader takes the finger for itself. */
  function fill() {
    if (held.get() === FULL) return;
    held.set(FULL);
    onConfirm();
  }

  return { held, isHeld, press, release, fill };
}
