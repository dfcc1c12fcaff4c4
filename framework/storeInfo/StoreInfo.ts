import { reportError } from '@/platform/errors/errors';
import { isIOS } from '@/platform/os';
import { storeInfoModule } from '@/platform/appStore/storeInfo';
import { type StoreInfoModule } from '@/platform/appStore/storeInfo.types';
import { CountryCodeUtils } from './CountryCodeUtils';

const FAILED = 'cantGet';

class StoreInfoBase {
  constructor(readonly nativeModule: StoreInfoModule) {}
}

export class StoreInfoIOS extends StoreInfoBase {
  static readonly FAILURE = 'Cant get AppStore country code';
  private static cache?: string;

  async getCountryCode(): Promise<string | undefined> {
    if (StoreInfoIOS.cache === FAILED) throw new Error(StoreInfoIOS.FAILURE);
    if (StoreInfoIOS.cache) return StoreInfoIOS.cache;

    try {
      const code = await this.nativeModule.getCountryCode();
      // Empty if the native module is missing.
      StoreInfoIOS.cache = code && CountryCodeUtils.ISO3toISO2(code);
      return StoreInfoIOS.cache;
    } catch (error) {
      StoreInfoIOS.cache = FAILED;
      reportError(StoreInfoIOS.FAILURE);
      throw error;
    }
  }
}

export class StoreInfoAndroid extends StoreInfoBase {
  private static cache?: string;

  async getCountryCode(): Promise<string | undefined> {
    if (StoreInfoAndroid.cache === FAILED) throw new Error('Unable to get billing config|client');
    if (StoreInfoAndroid.cache) return StoreInfoAndroid.cache;

    try {
      StoreInfoAndroid.cache = await this.nativeModule.getCountryCode();
      return StoreInfoAndroid.cache;
    } catch (error) {
      StoreInfoAndroid.cache = FAILED;
      throw error;
    }
  }
}

export const StoreInfo = isIOS()
  ? new StoreInfoIOS(storeInfoModule)
  : new StoreInfoAndroid(storeInfoModule);
