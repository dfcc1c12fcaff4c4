import { type HapticEvent, type HapticModule, type HapticPattern } from './haptics.types';

interface Player {
  isSupported: boolean;
  play(event: HapticEvent): void;
  cancel(): void;
}

const SHORTEST_ROUND_MS = 50;

const roundMs = ({ hapticEvents }: HapticPattern) =>
  Math.max(SHORTEST_ROUND_MS, ...hapticEvents.map(({ durationMs }) => durationMs));

/** Plays haptic patterns on devices that only support single events. */
export function createHapticModule({ isSupported, play, cancel }: Player): HapticModule {
  let looped: HapticPattern | undefined;
  let timer: ReturnType<typeof setInterval> | undefined;

  const halt = () => {
    clearInterval(timer);
    cancel();
  };
  const playOnce = ({ hapticEvents }: HapticPattern) => hapticEvents.forEach(play);
  const loop = (pattern: HapticPattern) => {
    halt();
    playOnce(pattern);
    timer = setInterval(() => playOnce(pattern), roundMs(pattern));
  };

  return {
    getDeviceCapabilities: async () => ({ supportsHaptics: isSupported }),
    vibrate: async pattern => playOnce(pattern),
    async vibrateInLoop(pattern) {
      looped = pattern;
      loop(pattern);
    },
    pauseVibration: async () => halt(),
    async resumeVibration() {
      if (looped) loop(looped);
    },
    async stopVibration() {
      looped = undefined;
      halt();
    },
  };
}
