/** Physical orientation: upright, or with the top edge to the left or right. */
export type DeviceOrientation = 'portrait' | 'landscapeLeft' | 'landscapeRight';

/** In g. With less, the phone is tilted, flat or upside down, and keeps its last orientation. */
const MIN_GRAVITY = 0.8;

/** The components of an upward force of 1 g along the phone's width (to the right) and height. */
export function getDeviceOrientation(x: number, y: number): DeviceOrientation | undefined {
  if (y > MIN_GRAVITY) return 'portrait';
  if (x > MIN_GRAVITY) return 'landscapeLeft';
  if (x < -MIN_GRAVITY) return 'landscapeRight';
  return undefined;
}
