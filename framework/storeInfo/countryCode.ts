import { getDeviceRegion } from '@/platform/device/deviceRegion';
import { StoreInfo } from './StoreInfo';

export const DEVICE_COUNTRY_CODE = getDeviceRegion();

/** Empty until the store has responded, undefined if its country is unknown. */
export let STORE_COUNTRY_CODE: string | undefined = '';

export function initializeCountryCode(): void {
  StoreInfo.getCountryCode().then(
    code => {
      STORE_COUNTRY_CODE = code;
    },
    () => {},
  );
}
