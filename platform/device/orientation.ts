import * as ScreenOrientation from 'expo-screen-orientation';
import { Accelerometer } from 'expo-sensors';
import { isIOS } from '../os';
import { type DeviceOrientation, getDeviceOrientation } from './getDeviceOrientation';

const { OrientationLock } = ScreenOrientation;

/** The interface rotates in the opposite direction of the device. */
const LOCKS: Record<DeviceOrientation, ScreenOrientation.OrientationLock> = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscapeLeft: OrientationLock.LANDSCAPE_RIGHT,
  landscapeRight: OrientationLock.LANDSCAPE_LEFT,
};

export const lockOrientation = (deviceOrientation: DeviceOrientation) =>
  ScreenOrientation.lockAsync(LOCKS[deviceOrientation]);

export const lockToPortrait = () => lockOrientation('portrait');

/** Follows the device's orientation, except upside down. */
export const unlockOrientation = () => ScreenOrientation.lockAsync(OrientationLock.DEFAULT);

/** Subscribes to rotations of the interface. Returns a function that unsubscribes. */
export function onOrientationChange(listener: () => void): () => void {
  const subscription = ScreenOrientation.addOrientationChangeListener(listener);
  return () => subscription.remove();
}

/** Reports the device's physical orientation, even while the interface is locked. */
export function onDeviceOrientationChange(
  listener: (deviceOrientation: DeviceOrientation) => void,
): () => void {
  let last: DeviceOrientation | undefined;
  Accelerometer.setUpdateInterval(250);
  const subscription = Accelerometer.addListener(({ x, y }) => {
    // iOS and Android report acceleration with opposite signs.
    const deviceOrientation = isIOS() ? getDeviceOrientation(-x, -y) : getDeviceOrientation(x, y);
    if (!deviceOrientation || deviceOrientation === last) return;
    // Only changes are reported, not the initial orientation.
    if (last) listener(deviceOrientation);
    last = deviceOrientation;
  });
  return () => subscription.remove();
}
