import { I18nManager } from 'react-native';

/** Whether the phone's language runs from right to left. */
export const isRightToLeft = I18nManager.isRTL;

/** For the root view: phones turn their layouts by themselves. */
export const directionProps = {};
