import { createHapticModule } from './createHapticModule';
import { type HapticEvent, type HapticModule } from './haptics.types';

const TAP_MS = 12;

/** Browsers log a warning if a page vibrates before the first user interaction. */
function vibrate(durationMs: number) {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate(durationMs);
}

export const hapticModule: HapticModule = createHapticModule({
  isSupported: typeof globalThis.navigator?.vibrate === 'function',
  play: ({ eventType, durationMs }: HapticEvent) =>
    vibrate(eventType === 'transient' ? TAP_MS : durationMs),
  cancel: () => vibrate(0),
});
