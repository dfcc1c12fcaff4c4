import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { DeepLinkQueue } from './DeepLinkQueue';
import { isAppLink } from './parseDeepLink';

const LINK_PARAMS = ['deep_link', 'deeplink', 'deepLink'];

/** The attribution service can deliver the app link inside a query parameter of another URL. */
function resolveLink(url: string) {
  const queryIndex = url.indexOf('?');
  const query = new URLSearchParams(
    queryIndex < 0 ? '' : url.slice(queryIndex + 1).split('#', 1)[0],
  );
  return [...LINK_PARAMS.map(name => query.get(name)), url].find(link => link && isAppLink(link));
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
