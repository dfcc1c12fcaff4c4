import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { reportError } from '@/platform/errors/errors';
import {
  unlockOrientation,
  lockToPortrait,
  onDeviceOrientationChange,
  lockOrientation,
} from '@/platform/device/orientation';
import { type DeviceOrientation } from '@/platform/device/getDeviceOrientation';

const orReport = (turning: Promise<unknown>) => void turning.catch(error => reportError(error));

/** Lets this screen turn with the phone and by a button; all others stand upright. */
export function usePlayerOrientation() {
  const { width, height } = useWindowDimensions();
  const isLandscape = width > height;
  /** Until the phone or the button turns it, the system does. */
  const chosen = useRef<DeviceOrientation>(undefined);

  function turn(hold: DeviceOrientation) {
    chosen.current = hold;
    orReport(lockOrientation(hold));
  }

  useFocusEffect(
    // The screen regains the focus only with a new function.
    useCallback(() => {
      orReport(chosen.current ? lockOrientation(chosen.current) : unlockOrientation());
      const stop = onDeviceOrientationChange(hold => {
        chosen.current = hold;
        orReport(lockOrientation(hold));
      });
      return () => {
        stop();
        orReport(lockToPortrait());
      };
    }, []),
  );

  return { isLandscape, rotate: () => turn(isLandscape ? 'portrait' : 'landscapeLeft') };
}
