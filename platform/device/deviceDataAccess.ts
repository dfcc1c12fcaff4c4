import { requireOptionalNativeModule } from 'expo';
import { reportError } from '@/platform/errors/errors';
import { isAndroid } from '@/platform/os';

interface DataAvailabilityChecker {
  isDeviceDataAccessible(): Promise<boolean>;
}

/** The app's native part on iOS. A build without it learns of a locked phone when reading fails. */
const checker = requireOptionalNativeModule<DataAvailabilityChecker>('DataAvailabilityChecker');

export const DeviceDataAccess = {
  /** Whether files that a locked phone protects can be read now; nothing when it can't be told. */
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
