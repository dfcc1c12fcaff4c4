import { cameraPermission } from '@/platform/camera/cameraPermission';
import { type CameraPermission } from '@/platform/camera/types';

let permission: CameraPermission | undefined;
let wasRequested = false;
let stopWatching: (() => void) | undefined;
const listeners = new Set<() => void>();

async function updatePermission(request: Promise<CameraPermission>) {
  permission = await request;
  listeners.forEach(listener => listener());
  return permission;
}

/** Camera permission shared by all screens, for `useSyncExternalStore`. */
export const cameraPermissionState = {
  isGranted: () => permission === 'granted',
  /** Before the first request, `denied` only means that the user hasn't been asked yet. */
  isDenied: () =>
    permission === 'blocked' ||
    permission === 'unavailable' ||
    (permission === 'denied' && wasRequested),
  check: () => updatePermission(cameraPermission.check()),
  async request() {
    const request = cameraPermission.request();
    await request;
    wasRequested = true;
    return updatePermission(request);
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
