import { requireOptionalNativeModule } from 'expo';
import * as Haptics from 'expo-haptics';
import { Vibration } from 'react-native';
import { createHapticModule } from './createHapticModule';
import { type HapticEvent, type HapticModule } from './haptics.types';
import { isAndroid } from '@/platform/os';

const TAP_INTERVAL_MS = 60;

const { ImpactFeedbackStyle: Style } = Haptics;

let tapTimer: ReturnType<typeof setInterval> | undefined;
let stopTimer: ReturnType<typeof setTimeout> | undefined;

function tap({ parameters }: HapticEvent) {
  const intensity = parameters.find(p => p.parameterID.rawValue === 'HapticIntensity')?.value ?? 1;
  const style = intensity < 0.4 ? Style.Light : intensity < 0.8 ? Style.Medium : Style.Heavy;
  // Haptic feedback is optional, so errors are ignored.
  Haptics.impactAsync(style).catch(() => {});
}

function stopTaps() {
  clearInterval(tapTimer);
  clearTimeout(stopTimer);
}

function cancel() {
  stopTaps();
  Vibration.cancel();
}

function play(event: HapticEvent) {
  if (event.eventType === 'transient') {
    tap(event);
  } else if (isAndroid()) {
    Vibration.vibrate(event.durationMs);
  } else {
    // iOS can't vibrate for a given duration, so a series of taps replaces it.
    stopTaps();
    tapTimer = setInterval(() => tap(event), TAP_INTERVAL_MS);
    stopTimer = setTimeout(stopTaps, event.durationMs);
  }
}

// This native module isn't part of the repository. Builds without it use the functions above.
export const hapticModule: HapticModule =
  requireOptionalNativeModule<HapticModule>('HapticEngine') ??
  createHapticModule({ isSupported: true, play, cancel });
