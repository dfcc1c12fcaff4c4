import { type CameraPermission, type CameraPermissions } from './types';

const CAMERA = { name: 'camera' } as unknown as PermissionDescriptor;

const PERMISSIONS: Record<PermissionState, CameraPermission> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

/** Some browsers report `prompt` again right after a one-time permission was granted. */
let wasGranted = false;

const query = () => navigator.permissions.query(CAMERA).catch(() => undefined);

export const cameraPermission: CameraPermissions = {
  async check() {
    // Only secure contexts have access to cameras.
    if (!navigator.mediaDevices) return 'unavailable';
    const status = await query();
    if (status?.state === 'denied') return 'blocked';
    return wasGranted ? 'granted' : PERMISSIONS[status?.state ?? 'prompt'];
  },

  async request() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      stream.getTracks().forEach(track => track.stop());
    } catch (error) {
      if (error instanceof Error && error.name === 'NotAllowedError') return 'blocked';
      // Other errors, such as a missing camera, are not a denied permission.
    }
    wasGranted = true;
    return 'granted';
  },

  subscribe(listener) {
    const controller = new AbortController();
    void query().then(status =>
      status?.addEventListener('change', listener, { signal: controller.signal }),
    );
    return () => controller.abort();
  },
};
