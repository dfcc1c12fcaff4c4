import { Platform } from 'react-native';
import { testHooks } from './testHooks';

export const isIOS = () => Platform.OS === 'ios' || testHooks?.playsIPhone === true;

/** The browser runs the app as its Android variant. */
export const isAndroid = () => !isIOS();
