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

/** The app's version followed by its build number. */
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
  /** Leaves the build number out. */
  trimVersion,
  getResultOfCheckVersion,

  async haveUpdate(): Promise<boolean> {
    return (await getResultOfCheckVersion()).result === 'new';
  },

  /** Notes whether this build is newer than the store's. Nothing waits for the answer. */
  async checkStoreAndSetVersionForReview(): Promise<void> {
    try {
      const { result } = await getResultOfCheckVersion();
      setRestricted(result === 'old');
    } catch (error) {
      reportError(error, 'warning');
      // An unreachable store says nothing about this build.
      setRestricted(false);
    }
  },

  /** Whether this build seems to be in the store's review. Reported and shown; hides nothing. */
  isAppStoreReviewer: (): boolean =>
    !IS_TESTING_OR_DEV_VERSION &&
    Selectors.PbNonPersistentSelectors.getState(store.getState()).isRestrictedVersionForReview,
};
