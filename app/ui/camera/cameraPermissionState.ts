import { cameraPermission } from '@/platform/camera/cameraPermission';
import { type CameraPermission } from '@/platform/camera/types';

let current: CameraPermission | undefined;
let wasAsked = false;
let stopWatching: (() => void) | undefined;
const listeners = new Set<() => void>();

async function learn(answer: Promise<CameraPermission>) {
  current = await answer;
  listeners.forEach(listener => listener());
  return current;
}

/** Camera permission shared by all screens, for `useSyncExternalStore`. */
export const cameraPermissionState = {
  isGranted: () => current === 'granted',
  /** The user has denied the permission, or the system can't ask for it. */
  isRefused: () =>
    current === 'blocked' || current === 'unavailable' || (current === 'denied' && wasAsked),
  check: () => learn(cameraPermission.check()),
  async request() {
    const answer = cameraPermission.request();
    await answer;
    wasAsked = true;
    return learn(answer);
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    if (!stopWatching) {
      const check = () => void cameraPermissionState.check().catch(() => {});
      stopWatching = cameraPermission.subscribe(check);
      check();
    }
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      stopWatching?.();
      stopWatching = undefined;
    };
  },
};
