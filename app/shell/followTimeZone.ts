import { AppState, Keyboard } from 'react-native';
import { reportError } from '@/platform/errors/errors';
import { isZoneStale, restartApp } from '@/platform/launch/restart';
import { getPersistor } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { subscribeNavState } from '@/app/ui/navigation/navState';
import { NavigationStack } from '@/app/ui/navigation/routes';

let isStale = false;

/** Over the tabs may lie a meal that isn't logged yet, or a form with what somebody has typed. */
function isAtTabs() {
  const front = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
  return (
    front?.name === NavigationStack.App && front.state?.routes.length === 1 && !Keyboard.isVisible()
  );
}

async function restart() {
  isStale = false;
  await (await getPersistor()).flush();
  await restartApp();
}

function restartWhenFree() {
  if (isStale && isAtTabs()) restart().catch(error => reportError(error));
}

/** Lets the app go by the clock of the place where it is opened again, once nothing is lost by it. */
export function followTimeZone() {
  AppState.addEventListener('change', state => {
    if (state !== 'active') return;
    isStale = isZoneStale();
    restartWhenFree();
  });
  subscribeNavState(restartWhenFree);
}
