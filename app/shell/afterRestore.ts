import { PBLifecycle } from '@/framework/PBLifecycle';
import { PushService } from '@/framework/push/PushService';
import { defaultRemoteConfig } from '@/framework/remoteConfig/ConfigNames';
import { SessionManager } from '@/framework/sessions/SessionManager';
import { reportError } from '@/platform/errors/errors';
import { syncHealthSilently } from '@/app/screens/wellness';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { runAfterStartup } from '@/app/state/runAfterStartup';
import { DeepLinkQueue } from './links/DeepLinkQueue';

const syncHealth = () => runAfterStartup(() => void syncHealthSilently());

/** Starts everything that needs the restored store. If a step throws, the others still run. */
export function runAfterRestore() {
  const { uuid } = Selectors.UserProperties.getState(store.getState());
  const steps = [
    () => PBLifecycle.onReduxPersistCompleted({ installId: uuid, defaultRemoteConfig }),
    syncHealth,
    () => PushService.login(uuid),
    DeepLinkQueue.setReduxReady,
    SessionManager.onColdStartSession,
  ];

  for (const step of steps) {
    try {
      void step();
    } catch (error) {
      reportError(new Error(`Error onReduxPersistCompleted: ${error}`, { cause: error }));
    }
  }
}
