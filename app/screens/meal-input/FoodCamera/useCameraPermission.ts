interface CameraPermissionOptions {
  onCancelPermission?: () => void;
  needRequest?: boolean;
}

export function useCameraPermission(_: CameraPermissionOptions = {}) {
  return { hasPermission: false, requestPermission: () => Promise.resolve(false) };
}
