import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { type DeviceInfo } from './deviceInfo.types';

const UNKNOWN = 'unknown';

export const deviceInfo: DeviceInfo = {
  appVersion: Application.nativeApplicationVersion ?? '0.0.0',
  buildNumber: Application.nativeBuildVersion ?? '0',
  brand: Device.brand ?? UNKNOWN,
  model: Device.modelName ?? UNKNOWN,
  systemName: Device.osName ?? UNKNOWN,
  systemVersion: Device.osVersion ?? UNKNOWN,
};
