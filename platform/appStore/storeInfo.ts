import { requireOptionalNativeModule } from 'expo';
import { ISO2_BY_ISO3 } from '@/platform/device/countryCodes';
import { getDeviceRegion } from '@/platform/device/deviceRegion';
import { isIOS } from '@/platform/os';
import { type StoreInfoModule } from './storeInfo.types';

/** Where a build can't ask the store, the region that the phone is set to stands in. */
const deviceRegion: StoreInfoModule = {
  async getCountryCode() {
    const region = getDeviceRegion();
    if (!isIOS()) return region;
    return [...ISO2_BY_ISO3].find(([, iso2]) => iso2 === region)?.[0] ?? '';
  },
};

/** Asks for the country of the store account: three letters on iOS, two on Android. */
export const storeInfoModule: StoreInfoModule =
  requireOptionalNativeModule<StoreInfoModule>(isIOS() ? 'StoreInfo' : 'StoreInfoModule') ??
  deviceRegion;
