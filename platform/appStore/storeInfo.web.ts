import { getDeviceRegion } from '@/platform/device/deviceRegion';
import { type StoreInfoModule } from './storeInfo.types';

/** A browser has no store account: the region that it is set to stands in. */
export const storeInfoModule: StoreInfoModule = { getCountryCode: async () => getDeviceRegion() };
