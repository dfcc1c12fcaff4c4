/*
 * Builds the event objects that haptic patterns consist of, with intensity and sharpness as
 * parameter entries.
 */
import { type HapticEvent } from '@/platform/haptics/haptics.types';

const parameter = (rawValue: string, value: number) => ({ parameterID: { rawValue }, value });

/** Creates haptic events. Intensity and sharpness range from 0 to 1. */
export const HapticUtils = {
  getTransientHaptic: (intensity: number, sharpness = 0.5, durationMs = 0): HapticEvent => ({
    eventType: 'transient',
    durationMs,
    parameters: [parameter('HapticIntensity', intensity), parameter('HapticSharpness', sharpness)],
  }),
  // Has no sharpness entry, unlike a transient event, where it defaults to 0.5.
  getContinuousHaptic: (durationMs: number, intensity: number): HapticEvent => ({
    eventType: 'continuous',
    durationMs,
    parameters: [parameter('HapticIntensity', intensity)],
  }),
};
