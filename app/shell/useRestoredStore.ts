import { useEffect, useState } from 'react';
import { i18n } from '@/framework/i18n/i18n';
import { reportError } from '@/platform/errors/errors';
import { drafts } from '@/app/state/drafts';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { getPersistor, store } from '@/app/state/store';
import { syncLanguage } from './syncLanguage';
import { fontsLoaded } from './loadFonts';
import { OnboardingStack } from './stacks/lazyAppScreen';
import { runAfterRestore } from './afterRestore';

type Persistor = Awaited<ReturnType<typeof getPersistor>>;

const isClosed = (persistor: Persistor) => /unreadable|outdated/.test(persistor.getStatus());

/** Resolves once the store is restored, even after several attempts. */
const whenReadable = (persistor: Persistor) =>
  new Promise<void>(resolve => {
    const look = () => {
      if (isClosed(persistor)) return;
      stopLooking();
      resolve();
    };
    const stopLooking = persistor.subscribe(look);
    look();
  });

/** Restores the store. Returns the persistor as soon as the app can be rendered. */
export function useRestoredStore() {
  const [persistor, setPersistor] = useState<Persistor>();

  useEffect(() => {
    async function restore() {
      const restored = await getPersistor();
      if (isClosed(restored)) {
        await Promise.all([i18n.ready, fontsLoaded]);
        setPersistor(restored);
        await whenReadable(restored);
      }
      // The questionnaire can only restore its pages if its stack is rendered immediately.
      const isNew = Selectors.Root.getState(store.getState()) !== Root.app;
      const stackRead = isNew && OnboardingStack.preload().catch(error => reportError(error));
      await Promise.all([syncLanguage(), fontsLoaded, stackRead, drafts.ready]);
      drafts.guardRestore(Selectors.UserProperties.getState(store.getState()).dataId);
      runAfterRestore();
      setPersistor(restored);
    }
    restore().catch(error => reportError(error));
  }, []);

  return persistor;
}
