import { requireOptionalNativeModule } from 'expo';
import { isIOS } from '@/platform/os';
import { type StoreInfoModule } from './storeInfo.types';

/** Asks for the country of the store account: three letters on iOS, two on Android. */
export const storeInfoModule: StoreInfoModule = requireOptionalNativeModule<StoreInfoModule>(
  isIOS() ? 'StoreInfo' : 'StoreInfoModule',
) ?? {
  // A build without the module can't ask.
  getCountryCode: async () => '',
};
