import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { DeepLinkQueue } from './DeepLinkQueue';
import { isAppLink } from './parseDeepLink';

const PARAMS = ['deep_link', 'deeplink', 'deepLink'];

function resolveLink(url: string) {
  const queryAt = url.indexOf('?');
  const query = new URLSearchParams(queryAt < 0 ? '' : url.slice(queryAt + 1).split('#', 1)[0]);
  return [...PARAMS.map(name => query.get(name)), url].find(link => link && isAppLink(link));
}

/** Handles the link that the user opened before installing the app. */
export function handleAdjustDeferredDeeplink(url: string) {
  const link = resolveLink(url);
  AnalyticsEvents.Web2App.adjustDeferredDeeplinkReceived({
    hasResolvedDeeplink: Boolean(link),
    resolvedScheme: link?.split(':', 1)[0],
  });
  if (link) DeepLinkQueue.enqueue(link, 'adjust_deferred');
}
