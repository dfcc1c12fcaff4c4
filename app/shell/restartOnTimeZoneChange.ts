import { AppState } from 'react-native';
import { reportError } from '@/platform/errors/errors';
import { hasTimeZoneChanged, restartApp } from '@/platform/launch/restart';
import { getPersistor } from '@/app/state/store';
import { runWhenTabsFocused } from './runWhenTabsFocused';

async function restart() {
  await (await getPersistor()).flush();
  await restartApp();
}

/** Restarts the app if it is reopened in another time zone, once no unsaved screen is open. */
export function restartOnTimeZoneChange() {
  let forget = () => {};
  AppState.addEventListener('change', state => {
    if (state !== 'active') return;
    forget();
    if (hasTimeZoneChanged())
      forget = runWhenTabsFocused(() => void restart().catch(error => reportError(error)));
  });
}
