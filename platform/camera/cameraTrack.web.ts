import { type FlashMode } from './types';

/** What only some browsers' cameras can do. */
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
    // Not every browser lets a page use the camera's own means.
    return false;
  }
}

/** Focuses at a point, given in shares of the picture's width and height. */
export const focusAt = (track: MediaStreamTrack, point: { x: number; y: number }) =>
  track.applyConstraints({ advanced: [{ focusMode: 'single-shot', pointsOfInterest: [point] }] });

/** A photo by the camera's own means, which alone can use its flash. */
export const takeWithFlash = (track: MediaStreamTrack, flash: FlashMode): Promise<Blob> =>
  new ImageCapture(track).takePhoto({ fillLightMode: flash === 'on' ? 'flash' : flash });
