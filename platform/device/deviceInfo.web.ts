import Constants from 'expo-constants';
import { type DeviceInfo } from './deviceInfo.types';

const [, system = 'unknown'] = /\(([^)]*)\)/.exec(globalThis.navigator?.userAgent ?? '') ?? [];

export const deviceInfo: DeviceInfo = {
  appVersion: Constants.expoConfig?.version ?? '0.0.0',
  buildNumber: '0',
  brand: 'Browser',
  model: globalThis.navigator?.userAgent.split(' ').at(-1) ?? 'unknown',
  systemName: 'Web',
  systemVersion: system,
};
