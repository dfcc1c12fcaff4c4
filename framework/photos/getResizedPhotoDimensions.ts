import { type PhotoSize } from '@/platform/photos/types';

/** Fits the photo into a square of `maxSide` without enlarging it. */
export function getResizedPhotoDimensions({ width, height }: PhotoSize, maxSide: number) {
  const factor = Math.min(1, maxSide / width, maxSide / height);
  const fit = (side: number) => Math.max(1, Math.round(side * factor));
  return { width: fit(width), height: fit(height) };
}
