import { useEffect } from 'react';
import { reportError } from '@/platform/errors/errors';
import { lockToPortrait, onOrientationChange } from '@/platform/device/orientation';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

function lock() {
  const isVideoOpen = navigationRef.getCurrentRoute()?.name === NavigatorScreens.YogaPlayer;
  if (!isVideoOpen) lockToPortrait().catch(error => reportError(error));
}

/** Only the video player supports landscape orientation. */
export function usePortraitLock() {
  useEffect(() => {
    lock();
    return onOrientationChange(lock);
  }, []);
}
