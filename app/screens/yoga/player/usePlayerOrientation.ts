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

const reportFailure = (request: Promise<unknown>) =>
  void request.catch(error => reportError(error));

/** Rotates with the device or by a button. All other screens are locked to portrait. */
export function usePlayerOrientation() {
  const { width, height } = useWindowDimensions();
  const isLandscape = width > height;
  /** Undefined until the device or the button rotates the player. */
  const lockedOrientation = useRef<DeviceOrientation>(undefined);

  function rotateTo(orientation: DeviceOrientation) {
    lockedOrientation.current = orientation;
    reportFailure(lockOrientation(orientation));
  }

  useFocusEffect(
    // Memoized: `useFocusEffect` runs again whenever its callback changes.
    useCallback(() => {
      reportFailure(
        lockedOrientation.current
          ? lockOrientation(lockedOrientation.current)
          : unlockOrientation(),
      );
      const unsubscribe = onDeviceOrientationChange(orientation => {
        lockedOrientation.current = orientation;
        reportFailure(lockOrientation(orientation));
      });
      return () => {
        unsubscribe();
        reportFailure(lockToPortrait());
      };
    }, []),
  );

  return { isLandscape, rotate: () => rotateTo(isLandscape ? 'portrait' : 'landscapeLeft') };
}
