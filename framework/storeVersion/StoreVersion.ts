import { Analytics } from '@/framework/analytics/Analytics';
import { PBRedux } from '@/framework/redux/PBRedux';
import {
  ANDROID_PACKAGE_NAME,
  IOS_BUNDLE_ID,
  IS_TESTING_OR_DEV_VERSION,
  store,
} from '@/framework/shared';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { reportError } from '@/platform/errors/errors';
import { checkStoreVersion } from '@/platform/appStore/storeVersion';
import { type StoreVersionCheck } from '@/platform/appStore/storeVersion.types';

const { Actions, Selectors } = PBRedux;

/** Version and build number, for example `1.4.0.27`. */
const getReadableVersion = () => `${deviceInfo.appVersion}.${deviceInfo.buildNumber}`;

const trimVersion = (version: string) => version.split('.').slice(0, 3).join('.');

const getResultOfCheckVersion = (): Promise<StoreVersionCheck> =>
  checkStoreVersion({
    version: trimVersion(getReadableVersion()),
    appStoreId: IOS_BUNDLE_ID,
    packageName: ANDROID_PACKAGE_NAME,
  });

function setRestricted(isRestrictedVersionForReview: boolean) {
  store.dispatch(Actions.PbNonPersistent.update({ isRestrictedVersionForReview }));
  Analytics.updateIsRestrictedVersionForReview(isRestrictedVersionForReview);
}

export const StoreVersion = {
  getReadableVersion,
  /** Removes the build number. */
  trimVersion,
  getResultOfCheckVersion,

  async haveUpdate(): Promise<boolean> {
    return (await getResultOfCheckVersion()).result === 'new';
  },

  /** Saves whether this build is newer than the store's. Never rejects. */
  async checkStoreAndSetVersionForReview(): Promise<void> {
    try {
      const { result } = await getResultOfCheckVersion();
      setRestricted(result === 'old');
    } catch (error) {
      reportError(error, 'warning');
      // If the store can't be reached, the build doesn't count as newer.
      setRestricted(false);
    }
  },

  /** Whether this build is probably being reviewed by the store. It has the same features then. */
  isAppStoreReviewer: (): boolean =>
    !IS_TESTING_OR_DEV_VERSION &&
    Selectors.PbNonPersistentSelectors.getState(store.getState()).isRestrictedVersionForReview,
};
