import { PBLifecycle } from '@/framework/PBLifecycle';
import { PushService } from '@/framework/push/PushService';
import { defaultRemoteConfig } from '@/framework/remoteConfig/ConfigNames';
import { SessionManager } from '@/framework/sessions/SessionManager';
import { reportError } from '@/platform/errors/errors';
import { syncHealthSilently } from '@/app/screens/wellness';
import { Selectors } from '@/app/state/redux';
import { getPersistor, store } from '@/app/state/store';
import { runAfterStartup } from '@/app/state/runAfterStartup';
import { DeepLinkQueue } from './links/DeepLinkQueue';

/** What is new joins years of hours: their text is in memory by then. */
const syncHealth = () =>
  runAfterStartup(async () => {
    const persistor = await getPersistor();
    // Whoever reads it first reports a failure.
    await persistor.loadArchive().catch(() => {});
    await syncHealthSilently();
  });

/** Starts what needs the stored data. A step that fails is reported and holds back no other. */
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
