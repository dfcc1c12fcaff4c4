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

function saveIsInReview(isInReview: boolean) {
  store.dispatch(Actions.PbNonPersistent.update({ isRestrictedVersionForReview: isInReview }));
  Analytics.updateIsRestrictedVersionForReview(isInReview);
}

export const StoreVersion = {
  getReadableVersion,
  /** Removes the build number. */
  trimVersion,
  getResultOfCheckVersion,

  async haveUpdate(): Promise<boolean> {
    return (await getResultOfCheckVersion()).result === 'new';
  },

  /** A build that is newer than the store's is probably in review. Never rejects. */
  async checkStoreAndSetVersionForReview(): Promise<void> {
    try {
      const { result } = await getResultOfCheckVersion();
      saveIsInReview(result === 'old');
    } catch (error) {
      reportError(error, 'warning');
      // If the store can't be reached, the build doesn't count as newer.
      saveIsInReview(false);
    }
  },

  /** Whether the build is probably in review. Only for analytics and the developer menu. */
  isAppStoreReviewer: (): boolean =>
    !IS_TESTING_OR_DEV_VERSION &&
    Selectors.PbNonPersistentSelectors.getState(store.getState()).isRestrictedVersionForReview,
};
