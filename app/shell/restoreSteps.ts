import { PBLifecycle } from '@/framework/PBLifecycle';
import { PushService } from '@/framework/push/PushService';
import { defaultRemoteConfig } from '@/framework/remoteConfig/ConfigNames';
import { SessionManager } from '@/framework/sessions/SessionManager';
import { reportError } from '@/platform/errors/errors';
import { syncHealthSilently } from '@/app/screens/wellness';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { DeepLinkQueue } from './links/DeepLinkQueue';

/** Starts what needs the stored data. A step that fails is reported and holds back no other. */
export function runRestoreSteps() {
  const { uuid } = Selectors.UserProperties.getState(store.getState());
  const steps = [
    () => PBLifecycle.onReduxPersistCompleted({ installId: uuid, defaultRemoteConfig }),
    syncHealthSilently,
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
