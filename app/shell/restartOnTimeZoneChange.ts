import { AppState } from 'react-native';
import { reportError } from '@/platform/errors/errors';
import { hasTimeZoneChanged, restartApp } from '@/platform/launch/restart';
import { getPersistor } from '@/app/state/store';
import { runWhenTabsFocused } from './runWhenTabsFocused';

async function restart() {
  await (await getPersistor()).flush();
  await restartApp();
}

/** Restarts the app if it is reopened in another time zone, once no screen covers the tabs. */
export function restartOnTimeZoneChange() {
  let cancelRestart = () => {};
  AppState.addEventListener('change', state => {
    if (state !== 'active') return;
    cancelRestart();
    if (hasTimeZoneChanged())
      cancelRestart = runWhenTabsFocused(() => void restart().catch(error => reportError(error)));
  });
}
