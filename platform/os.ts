import { Platform } from 'react-native';

export const isIOS = () => Platform.OS === 'ios';

/** The browser runs the app as its Android variant. */
export const isAndroid = () => !isIOS();
