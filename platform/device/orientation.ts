import * as ScreenOrientation from 'expo-screen-orientation';
import { Accelerometer } from 'expo-sensors';
import { isIOS } from '../os';
import { type Hold, readHold } from './readHold';

const { OrientationLock } = ScreenOrientation;

/** The interface turns against the phone: its top at the left is the interface's right. */
const LOCKS: Record<Hold, ScreenOrientation.OrientationLock> = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscapeLeft: OrientationLock.LANDSCAPE_RIGHT,
  landscapeRight: OrientationLock.LANDSCAPE_LEFT,
};

/** Turns the interface so that it stands upright in a phone that is held so. */
export const turnTo = (hold: Hold) => ScreenOrientation.lockAsync(LOCKS[hold]);

export const lockToPortrait = () => turnTo('portrait');

/** Lets the interface follow the phone, though not upside down. */
export const followPhone = () => ScreenOrientation.lockAsync(OrientationLock.DEFAULT);

/** Hears when the interface turns; gives a function that stops it. */
export function onOrientationChange(listener: () => void): () => void {
  const subscription = ScreenOrientation.addOrientationChangeListener(listener);
  return () => subscription.remove();
}

/** Hears when the phone itself is turned, also while the interface is locked. */
export function onHoldChange(listener: (hold: Hold) => void): () => void {
  let last: Hold | undefined;
  Accelerometer.setUpdateInterval(250);
  const subscription = Accelerometer.addListener(({ x, y }) => {
    // iPhones measure where things fall, Androids what holds them.
    const hold = isIOS() ? readHold(-x, -y) : readHold(x, y);
    if (!hold || hold === last) return;
    // How it is held at first is no news.
    if (last) listener(hold);
    last = hold;
  });
  return () => subscription.remove();
}
