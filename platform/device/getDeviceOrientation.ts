/** How a phone is held: upright, or with its top to the left or to the right. */
export type DeviceOrientation = 'portrait' | 'landscapeLeft' | 'landscapeRight';

/** Of a whole g: a phone that leans halfway, lies flat or stands on its head tells nothing new. */
const CLEAR = 0.8;

/** Reads it from where up is, along the phone's width (to its right) and its height. */
export function getDeviceOrientation(x: number, y: number): DeviceOrientation | undefined {
  if (y > CLEAR) return 'portrait';
  if (x > CLEAR) return 'landscapeLeft';
  if (x < -CLEAR) return 'landscapeRight';
  return undefined;
}
