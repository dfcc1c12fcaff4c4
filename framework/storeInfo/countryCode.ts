import { getDeviceRegion } from '@/platform/device/deviceRegion';
import { StoreInfo } from './StoreInfo';

/** The country that the device is set to. */
export const DEVICE_COUNTRY_CODE = getDeviceRegion();

/** The country of the store account: empty until the store answers, nothing when it's unknown. */
export let STORE_COUNTRY_CODE: string | undefined = '';

/** Starts asking the store; without an answer the country stays empty. */
export function initializeCountryCode(): void {
  StoreInfo.getCountryCode().then(
    code => {
      STORE_COUNTRY_CODE = code;
    },
    () => {},
  );
}
