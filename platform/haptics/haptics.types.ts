/** Has the form of a Core Haptics parameter on iOS. */
interface HapticParameter {
  parameterID: { rawValue: string };
  /** From 0 to 1. */
  value: number;
}

export interface HapticEvent {
  eventType: 'transient' | 'continuous';
  /** For transient events, the time after which `vibrateInLoop` repeats them. */
  durationMs: number;
  parameters: HapticParameter[];
}

export interface HapticPattern {
  hapticEvents: HapticEvent[];
}

export interface HapticModule {
  getDeviceCapabilities(): Promise<{ supportsHaptics: boolean }>;
  vibrate(pattern: HapticPattern): Promise<void>;
  /** Repeats the pattern until `stopVibration` is called. */
  vibrateInLoop(pattern: HapticPattern): Promise<void>;
  pauseVibration(): Promise<void>;
  resumeVibration(): Promise<void>;
  stopVibration(): Promise<void>;
}
