import * as ScreenOrientation from 'expo-screen-orientation';
import { Accelerometer } from 'expo-sensors';
import { isIOS } from '../os';
import { type DeviceOrientation, getDeviceOrientation } from './getDeviceOrientation';

const { OrientationLock } = ScreenOrientation;

/** The interface turns against the phone: its top at the left is the interface's right. */
const LOCKS: Record<DeviceOrientation, ScreenOrientation.OrientationLock> = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscapeLeft: OrientationLock.LANDSCAPE_RIGHT,
  landscapeRight: OrientationLock.LANDSCAPE_LEFT,
};

/** Turns the interface so that it stands upright in a phone that is held so. */
export const lockOrientation = (hold: DeviceOrientation) =>
  ScreenOrientation.lockAsync(LOCKS[hold]);

export const lockToPortrait = () => lockOrientation('portrait');

/** Lets the interface follow the phone, though not upside down. */
export const unlockOrientation = () => ScreenOrientation.lockAsync(OrientationLock.DEFAULT);

/** Hears when the interface turns; gives a function that stops it. */
export function onOrientationChange(listener: () => void): () => void {
  const subscription = ScreenOrientation.addOrientationChangeListener(listener);
  return () => subscription.remove();
}

/** Hears when the phone itself is turned, also while the interface is locked. */
export function onDeviceOrientationChange(listener: (hold: DeviceOrientation) => void): () => void {
  let last: DeviceOrientation | undefined;
  Accelerometer.setUpdateInterval(250);
  const subscription = Accelerometer.addListener(({ x, y }) => {
    // iPhones measure where things fall, Androids what holds them.
    const hold = isIOS() ? getDeviceOrientation(-x, -y) : getDeviceOrientation(x, y);
    if (!hold || hold === last) return;
    // How it is held at first is no news.
    if (last) listener(hold);
    last = hold;
  });
  return () => subscription.remove();
}
