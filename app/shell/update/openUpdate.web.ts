import { restartApp } from '@/platform/launch/restart';

/** Reloading the page loads the latest version. */
export const openUpdate = () => void restartApp();
