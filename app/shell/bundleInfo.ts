export const ANDROID_PACKAGE_NAME = 'com.quorvane.trivelon';
