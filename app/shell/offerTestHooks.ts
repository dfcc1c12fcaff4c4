import { CommonActions } from '@react-navigation/native';
import { testHooks } from '@/platform/testHooks';
import { seedTestingData } from '@/app/state/meals/seedTestingData';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { DeepLinkQueue } from './links/DeepLinkQueue';

/** Lets tests and the screenshots reach every route without a person's way there. */
export function offerTestHooks() {
  if (!testHooks) return;
  testHooks.navigate = (name, params) =>
    navigationRef.dispatch(CommonActions.navigate(name, params));
  testHooks.dispatch = action => void store.dispatch(action);
  testHooks.seed = days => seedTestingData(store.dispatch, days);
  testHooks.openLink = url => DeepLinkQueue.enqueue(url);
  testHooks.getRoute = () =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}
