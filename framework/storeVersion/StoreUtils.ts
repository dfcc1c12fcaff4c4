import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { isIOS } from '@/platform/os';
import { storePages } from '@/platform/appStore/storePages';

export const StoreUtils = {
  /** Opens the app's page in the device's store, if its ID is given. */
  openAppInStore({ appStoreId, playStoreId }: { appStoreId?: string; playStoreId?: string }): void {
    if (isIOS() && appStoreId) LinkingUtils.openUrl(storePages.appStore(appStoreId));
    if (!isIOS() && playStoreId) LinkingUtils.openUrl(storePages.playStore(playStoreId));
  },
};
