import { type Dispatch, type UnknownAction } from '@reduxjs/toolkit';
import { type PBState } from './redux/PBRedux';

/** The fields of the app's state that analytics reads. */
interface ProfileState {
  userProperties?: { successfulScans?: number; onboardingData?: object };
}

/** The parts of the app's store that the framework uses. */
export interface FrameworkStore {
  getState(): PBState & ProfileState;
  dispatch: Dispatch<UnknownAction>;
  subscribe(listener: () => void): () => void;
}

interface SharedValues {
  APP_NAME: string;
  IOS_BUNDLE_ID: string;
  ANDROID_PACKAGE_NAME: string;
  IS_TESTING_OR_DEV_VERSION: boolean;
  store: FrameworkStore;
  INSTALL_ID: string;
  REMOTE_CONFIG_KEYS: readonly string[];
}

export let APP_NAME = '';
/** Numeric app ID in the App Store. */
export let IOS_BUNDLE_ID = '';
export let ANDROID_PACKAGE_NAME = '';
export let IS_TESTING_OR_DEV_VERSION = false;
/** Undefined until `PBLifecycle.init` is called. */
export let store: FrameworkStore;
/** Empty until the store is restored. */
export let INSTALL_ID = '';
export let REMOTE_CONFIG_KEYS: readonly string[] = [];

/** Only for `PBLifecycle` and tests. */
export function setSharedValues(values: Partial<SharedValues>): void {
  APP_NAME = values.APP_NAME ?? APP_NAME;
  IOS_BUNDLE_ID = values.IOS_BUNDLE_ID ?? IOS_BUNDLE_ID;
  ANDROID_PACKAGE_NAME = values.ANDROID_PACKAGE_NAME ?? ANDROID_PACKAGE_NAME;
  IS_TESTING_OR_DEV_VERSION = values.IS_TESTING_OR_DEV_VERSION ?? IS_TESTING_OR_DEV_VERSION;
  store = values.store ?? store;
  INSTALL_ID = values.INSTALL_ID ?? INSTALL_ID;
  REMOTE_CONFIG_KEYS = values.REMOTE_CONFIG_KEYS ?? REMOTE_CONFIG_KEYS;
}
