import {
  SessionLaunchContext,
  SessionLaunchPromiseCase,
  SessionLaunchSource,
} from '@/framework/sessions/SessionLaunchContext';
import { reportError } from '@/platform/errors/errors';
import { getLaunchUrl } from '@/platform/launch/launchUrl';
import { onIncomingLink } from '@/platform/launch/links';
import { Selectors } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { PresentationQueue } from '@/app/ui/presentation/PresentationQueue';
import { isHardUpdateShown } from '../update/isHardUpdate';
import { findLinkTarget } from './findLinkTarget';
import { handleSmartLinks } from './handleSmartLinks';
import { type LinkSource } from './installLink';
import { isAppLink } from './parseDeepLink';

interface Item {
  url: string;
  source: LinkSource;
}

let queue: Item[] = [];
let isNavReady = false;
let isReduxReady = false;

const getLaunchContext = ({ url, source }: Item) => ({
  source: SessionLaunchSource.deeplink,
  payload: { source, url },
});

function open({ url, source }: Item) {
  // Links can't dismiss a required update.
  if (isHardUpdateShown()) return;
  if (handleSmartLinks(url, source)) return;
  const target = findLinkTarget(url);
  const isAppOpen = Selectors.Root.getState(store.getState()) === Root.app;
  if (target && (isAppOpen || !target.requiresCompletedOnboarding))
    navigationRef.dispatch(target.action);
}

function flush() {
  if (!isNavReady || !isReduxReady || !navigationRef.isReady()) return;
  const items = queue;
  queue = [];
  for (const item of items) {
    PresentationQueue.enqueue({
      id: `deeplink:${item.url}`,
      type: 'deeplink',
      run: async () => open(item),
    }).promise.catch(error => reportError(error));
  }
}

/** Queues links until the store and the navigation are ready, then opens them in order. */
export const DeepLinkQueue = {
  enqueue(url: string, source: LinkSource = 'linking') {
    if (!isAppLink(url)) return;
    const item = { url, source };
    SessionLaunchContext.setContext(getLaunchContext(item));
    queue.push(item);
    flush();
  },

  /** Queues links that the running app receives or opens itself. */
  initDeepLinkQueue: () => onIncomingLink(url => DeepLinkQueue.enqueue(url)),

  /** Queues the link that launched the app, if there is one. */
  async primeInitialUrl() {
    const url = await getLaunchUrl().catch(error => reportError(error));
    const item: Item | undefined =
      url && isAppLink(url) ? { url, source: 'initial_url' } : undefined;
    SessionLaunchContext.completeCase(
      SessionLaunchPromiseCase.Deeplink,
      item && getLaunchContext(item),
    );
    if (item) DeepLinkQueue.enqueue(item.url, item.source);
  },

  setNavReady() {
    isNavReady = true;
    flush();
  },

  setReduxReady() {
    isReduxReady = true;
    flush();
  },
};
