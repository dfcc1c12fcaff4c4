import { HapticEngine } from '@/framework/haptics/HapticEngine';
import { HapticUtils } from '@/framework/haptics/HapticUtils';
import { isIOS } from '@/platform/os';

const vibrateOnce = (intensity: number) =>
  HapticEngine.vibrate({ hapticEvents: [HapticUtils.getTransientHaptic(intensity)] });

/** Haptic feedback for presses. Call it before the action. */
export const Haptics = {
  /** Android vibrates only if `androidIntensity` is given. */
  tap(iosIntensity = 0.5, androidIntensity?: number) {
    const intensity = isIOS() ? iosIntensity : androidIntensity;
    if (intensity !== undefined) vibrateOnce(intensity);
  },
  strongTap() {
    if (isIOS()) vibrateOnce(1);
  },
  /** Repeats a vibration pattern until the duration is over. */
  startLoopVibration(durationMs = 1800, intensity = 0.7) {
    HapticEngine.vibrateInLoop({
      hapticEvents: [HapticUtils.getTransientHaptic(intensity, 1, 100)],
    });
    setTimeout(() => HapticEngine.stopVibration(), durationMs);
  },
};

export const withHapticTap = (onPress: () => void) => () => {
  Haptics.tap();
  onPress();
};
