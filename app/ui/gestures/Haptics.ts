import { HapticEngine } from '@/framework/haptics/HapticEngine';
import { HapticUtils } from '@/framework/haptics/HapticUtils';
import { isIOS } from '@/platform/os';

const vibrateOnce = (intensity: number) =>
  HapticEngine.vibrate({ hapticEvents: [HapticUtils.getTransientHaptic(intensity)] });

/** What a press feels like. Screens play it before they act. */
export const Haptics = {
  /** Felt on Android only where an intensity for it is given. */
  tap(iosIntensity = 0.5, androidIntensity?: number) {
    const intensity = isIOS() ? iosIntensity : androidIntensity;
    if (intensity !== undefined) vibrateOnce(intensity);
  },
  strongTap() {
    if (isIOS()) vibrateOnce(1);
  },
  /** Repeats a pattern and ends it by itself. */
  startLoopVibration(durationMs = 1800, intensity = 0.7) {
    HapticEngine.vibrateInLoop({
      hapticEvents: [HapticUtils.getTransientHaptic(intensity, 1, 100)],
    });
    setTimeout(() => HapticEngine.stopVibration(), durationMs);
  },
};

/** The press's haptic tap, then what it does. */
export const withHapticTap = (act: () => void) => () => {
  Haptics.tap();
  act();
};
