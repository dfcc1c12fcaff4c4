import { type HapticEvent, type HapticModule, type HapticPattern } from './haptics.types';

interface Player {
  isSupported: boolean;
  play(event: HapticEvent): void;
  cancel(): void;
}

const MIN_LOOP_MS = 50;

const getDurationMs = ({ hapticEvents }: HapticPattern) =>
  Math.max(MIN_LOOP_MS, ...hapticEvents.map(({ durationMs }) => durationMs));

/** Plays haptic patterns on devices that only support single events. */
export function createHapticModule({ isSupported, play, cancel }: Player): HapticModule {
  let loopedPattern: HapticPattern | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;

  const stop = () => {
    clearInterval(timer);
    cancel();
  };
  const playOnce = ({ hapticEvents }: HapticPattern) => hapticEvents.forEach(play);
  const loop = (pattern: HapticPattern) => {
    stop();
    playOnce(pattern);
    timer = setInterval(() => playOnce(pattern), getDurationMs(pattern));
  };

  return {
    getDeviceCapabilities: async () => ({ supportsHaptics: isSupported }),
    vibrate: async pattern => playOnce(pattern),
    async vibrateInLoop(pattern) {
      loopedPattern = pattern;
      loop(pattern);
    },
    pauseVibration: async () => stop(),
    async resumeVibration() {
      if (loopedPattern) loop(loopedPattern);
    },
    async stopVibration() {
      loopedPattern = undefined;
      stop();
    },
  };
}
