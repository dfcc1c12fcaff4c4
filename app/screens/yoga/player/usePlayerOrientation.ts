import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { reportError } from '@/platform/errors/errors';
import { followPhone, lockToPortrait, onHoldChange, turnTo } from '@/platform/device/orientation';
import { type Hold } from '@/platform/device/readHold';

const orReport = (turning: Promise<unknown>) => void turning.catch(error => reportError(error));

/** Lets this screen turn with the phone and by a button; all others stand upright. */
export function usePlayerOrientation() {
  const { width, height } = useWindowDimensions();
  const isLandscape = width > height;
  /** Until the phone or the button turns it, the system does. */
  const chosen = useRef<Hold>(undefined);

  function turn(hold: Hold) {
    chosen.current = hold;
    orReport(turnTo(hold));
  }

  useFocusEffect(
    // The screen regains the focus only with a new function.
    useCallback(() => {
      orReport(chosen.current ? turnTo(chosen.current) : followPhone());
      const stop = onHoldChange(hold => {
        chosen.current = hold;
        orReport(turnTo(hold));
      });
      return () => {
        stop();
        orReport(lockToPortrait());
      };
    }, []),
  );

  return { isLandscape, rotate: () => turn(isLandscape ? 'portrait' : 'landscapeLeft') };
}
