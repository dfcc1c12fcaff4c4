import { Platform } from 'react-native';
import { testHooks } from './testHooks';

export const isIOS = () => Platform.OS === 'ios' || testHooks?.playsIPhone === true;

/** The browser version uses the Android variant. */
export const isAndroid = () => !isIOS();
