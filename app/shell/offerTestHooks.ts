import { CommonActions } from '@react-navigation/native';
import { testHooks } from '@/platform/testHooks';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { DeepLinkQueue } from './links/DeepLinkQueue';

/** Lets tests and the screenshots reach every route without a person's way there. */
export function offerTestHooks() {
  if (!testHooks) return;
  testHooks.navigate = (name, params) =>
    navigationRef.dispatch(CommonActions.navigate(name, params));
  testHooks.openLink = url => DeepLinkQueue.enqueue(url);
  testHooks.getRoute = () =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}
