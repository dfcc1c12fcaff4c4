import { StoreUtils } from '@/framework/storeVersion/StoreUtils';
import { settings } from '@/platform/settings';
import { ANDROID_PACKAGE_NAME } from '../bundleInfo';

export const openUpdate = () =>
  StoreUtils.openAppInStore({
    appStoreId: settings.IOS_APP_STORE_ID,
    playStoreId: ANDROID_PACKAGE_NAME,
  });
