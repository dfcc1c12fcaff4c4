import { requireOptionalNativeModule } from 'expo';
import { isIOS } from '@/platform/os';
import { type StoreInfoModule } from './storeInfo.types';

/** Country code of the store account: three letters on iOS, two on Android. */
export const storeInfoModule: StoreInfoModule = requireOptionalNativeModule<StoreInfoModule>(
  isIOS() ? 'StoreInfo' : 'StoreInfoModule',
) ?? {
  // Fallback for builds without the native module.
  getCountryCode: async () => '',
};
