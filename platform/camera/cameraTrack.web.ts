import { type FlashMode } from './types';

/** Only supported by some browsers and missing in TypeScript's DOM types. */
declare global {
  interface MediaTrackCapabilities {
    focusMode?: string[];
    pointsOfInterest?: unknown;
  }
  interface MediaTrackConstraintSet {
    focusMode?: string;
    pointsOfInterest?: { x: number; y: number }[];
  }
}

export function canFocus(track: MediaStreamTrack): boolean {
  const { focusMode = [], pointsOfInterest } = track.getCapabilities?.() ?? {};
  return focusMode.includes('single-shot') && pointsOfInterest !== undefined;
}

export async function hasFlash(track: MediaStreamTrack): Promise<boolean> {
  try {
    const { fillLightMode = [] } = await new ImageCapture(track).getPhotoCapabilities();
    return fillLightMode.includes('flash');
  } catch {
    // Some browsers don't support `ImageCapture`.
    return false;
  }
}

/** Focuses at a point, given as fractions of the frame's width and height. */
export const focusAt = (track: MediaStreamTrack, point: { x: number; y: number }) =>
  track.applyConstraints({ advanced: [{ focusMode: 'single-shot', pointsOfInterest: [point] }] });

/** Uses `ImageCapture`, the only API that can fire the flash. */
export const takePhotoWithFlash = (track: MediaStreamTrack, flash: FlashMode): Promise<Blob> =>
  new ImageCapture(track).takePhoto({ fillLightMode: flash === 'on' ? 'flash' : flash });
