/** Part of stored names, such as that of the store file: don't change it. */
export const APP_NAME = 'trivelon';

export const ANDROID_PACKAGE_NAME = 'com.quorvane.trivelon';
