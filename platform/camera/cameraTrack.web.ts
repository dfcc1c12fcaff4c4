import { type CameraFeatures, type FlashMode } from './types';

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

async function hasFlash(track: MediaStreamTrack) {
  const { fillLightMode = [] } = await new ImageCapture(track).getPhotoCapabilities();
  return fillLightMode.includes('flash');
}

export async function getCameraFeatures(track: MediaStreamTrack): Promise<CameraFeatures> {
  const { focusMode = [], pointsOfInterest } = track.getCapabilities?.() ?? {};
  return {
    // Not every browser lets a page use the camera's own means.
    hasFlash: await hasFlash(track).catch(() => false),
    canFocus: focusMode.includes('single-shot') && pointsOfInterest !== undefined,
  };
}

/** Focuses at a point, given in shares of the picture's width and height. */
export const focusAt = (track: MediaStreamTrack, point: { x: number; y: number }) =>
  track.applyConstraints({ advanced: [{ focusMode: 'single-shot', pointsOfInterest: [point] }] });

/** A photo by the camera's own means, which alone can use its flash. */
export const takeWithFlash = (track: MediaStreamTrack, flash: FlashMode): Promise<Blob> =>
  new ImageCapture(track).takePhoto({ fillLightMode: flash === 'on' ? 'flash' : flash });
