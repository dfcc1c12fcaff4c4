/** Physical orientation: upright, or with the top edge to the left or right. */
export type DeviceOrientation = 'portrait' | 'landscapeLeft' | 'landscapeRight';

/** In g. With less, the phone is tilted, flat or upside down, and keeps its last orientation. */
const CLEAR = 0.8;

/** `x` and `y` point upwards, in g, along the phone's width (to the right) and height. */
export function getDeviceOrientation(x: number, y: number): DeviceOrientation | undefined {
  if (y > CLEAR) return 'portrait';
  if (x > CLEAR) return 'landscapeLeft';
  if (x < -CLEAR) return 'landscapeRight';
  return undefined;
}
