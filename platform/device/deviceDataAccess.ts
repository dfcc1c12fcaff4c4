import { requireOptionalNativeModule } from 'expo';
import { reportError } from '@/platform/errors/errors';
import { isAndroid } from '@/platform/os';

interface DataAvailabilityChecker {
  isDeviceDataAccessible(): Promise<boolean>;
}

/** iOS module outside this repository. Without it, only a failed read reveals a locked device. */
const checker = requireOptionalNativeModule<DataAvailabilityChecker>('DataAvailabilityChecker');

export const DeviceDataAccess = {
  /** Whether files that are encrypted by the device lock are readable, if known. */
  async isDeviceDataAccessible() {
    if (isAndroid() || !checker) return true;
    try {
      return await checker.isDeviceDataAccessible();
    } catch (error) {
      reportError(error);
      return undefined;
    }
  },
};
