import { Camera, type PermissionResponse } from 'expo-camera';
import { AppState } from 'react-native';
import { type CameraPermission, type CameraPermissions } from './types';

function toPermission({ granted, canAskAgain }: PermissionResponse): CameraPermission {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const cameraPermission: CameraPermissions = {
  check: async () => toPermission(await Camera.getCameraPermissionsAsync()),
  request: async () => toPermission(await Camera.requestCameraPermissionsAsync()),
  // Users change the permission in the settings and then return to the app.
  subscribe(listener) {
    const { remove } = AppState.addEventListener(
      'change',
      state => state === 'active' && listener(),
    );
    return remove;
  },
};
