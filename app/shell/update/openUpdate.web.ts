import { restartApp } from '@/platform/launch/restart';

/** A page that is loaded anew is the newest. */
export const openUpdate = () => void restartApp();
