/*
 * Wraps the native haptic module so that callers can ask for vibration without checking the
 * device. The first request reads the capabilities and waits for them; later ones use the stored
 * answer and run at once or do nothing. A failed read stores nothing, so the next request tries
 * again.
 */
import { reportError } from '@/platform/errors/errors';
import { hapticModule } from '@/platform/haptics/haptics';
import { type HapticModule, type HapticPattern } from '@/platform/haptics/haptics.types';

type HapticAction = (module: HapticModule) => Promise<void>;

/** Plays haptic patterns if the device supports them. Errors while playing are only reported. */
export class HapticPlayer {
  /** Undefined until the device's capabilities have been read. */
  private isDeviceCanVibrate?: boolean;

  constructor(private readonly nativeModule: HapticModule) {}

  async getIsDeviceCanVibrate(): Promise<boolean> {
    try {
      const { supportsHaptics } = await this.nativeModule.getDeviceCapabilities();
      this.isDeviceCanVibrate = supportsHaptics;
      return supportsHaptics;
    } catch (error) {
      reportError(error);
      // Passed on for direct callers; `makeVibroActionIfDeviceCan` ignores it, as it is already
      // reported.
      throw error;
    }
  }

  vibrate(pattern: HapticPattern): void {
    this.makeVibroActionIfDeviceCan(module => module.vibrate(pattern));
  }

  vibrateInLoop(pattern: HapticPattern): void {
    this.makeVibroActionIfDeviceCan(module => module.vibrateInLoop(pattern));
  }

  pauseVibration(): void {
    this.makeVibroActionIfDeviceCan(module => module.pauseVibration());
  }

  resumeVibration(): void {
    this.makeVibroActionIfDeviceCan(module => module.resumeVibration());
  }

  stopVibration(): void {
    this.makeVibroActionIfDeviceCan(module => module.stopVibration());
  }

  private makeVibroActionIfDeviceCan(action: HapticAction): void {
    const run = () => action(this.nativeModule).catch(error => reportError(error));

    if (this.isDeviceCanVibrate) void run();
    // A known answer ends here, whether the action ran or the device has no haptics.
    if (this.isDeviceCanVibrate !== undefined) return;
    // Requests made before the first answer each read the capabilities and play on their own.
    this.getIsDeviceCanVibrate().then(
      canVibrate => {
        if (canVibrate) void run();
      },
      () => {},
    );
  }
}

/**
 * One shared instance, so the stored answer serves all its callers.
 */
export const HapticEngine = new HapticPlayer(hapticModule);
