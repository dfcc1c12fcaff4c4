import { getDeviceLocale } from './deviceLocale';

const RIGHT_TO_LEFT = /^(ar|fa|he|iw|ur)\b/i;

/** Whether the browser's language runs from right to left. */
export const isRightToLeft = RIGHT_TO_LEFT.test(getDeviceLocale());

/** For the root view: all below it turns with its `dir`. */
export const directionProps = { dir: isRightToLeft ? 'rtl' : 'ltr' };
