/** The name that the store file, the session and the notification channels are kept under. */
export const APP_NAME = 'trivelon';

export const ANDROID_PACKAGE_NAME = 'com.quorvane.trivelon';
