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

const isUnavailable = (persistor: Persistor) => /unreadable|outdated/.test(persistor.status.get());

const waitUntilRestored = (persistor: Persistor) =>
  new Promise<void>(resolve => {
    const check = () => {
      if (isUnavailable(persistor)) return;
      unsubscribe();
      resolve();
    };
    const unsubscribe = persistor.status.subscribe(check);
    check();
  });

/** Restores the store. Returns the persistor as soon as the app can be rendered. */
export function useRestoredStore() {
  const [persistor, setPersistor] = useState<Persistor>();

  useEffect(() => {
    async function restore() {
      const restored = await getPersistor();
      if (isUnavailable(restored)) {
        await Promise.all([i18n.ready, fontsLoaded]);
        setPersistor(restored);
        await waitUntilRestored(restored);
      }
      // The questionnaire can only restore its pages if its stack is rendered immediately.
      const isOnboarding = Selectors.Root.getState(store.getState()) !== Root.app;
      const stackLoaded =
        isOnboarding && OnboardingStack.preload().catch(error => reportError(error));
      await Promise.all([syncLanguage(), fontsLoaded, stackLoaded, drafts.ready]);
      drafts.guardRestore(Selectors.UserProperties.getState(store.getState()).dataId);
      runAfterRestore();
      setPersistor(restored);
    }
    restore().catch(error => reportError(error));
  }, []);

  return persistor;
}
