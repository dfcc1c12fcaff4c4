import { CommonActions } from '@react-navigation/native';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { testHooks } from '@/platform/testHooks';
import { seedTestingData } from '@/app/state/meals/seedTestingData';
import { store } from '@/app/state/store';
import { navigationRef } from '@/app/ui/navigation/navigationRef';

/** Lets e2e tests and screenshots open routes and links, dispatch actions and add sample data. */
export function installTestHooks() {
  if (!testHooks) return;
  testHooks.navigate = (name, params) =>
    navigationRef.dispatch(CommonActions.navigate(name, params));
  testHooks.dispatch = action => void store.dispatch(action);
  testHooks.seed = days => seedTestingData(store.dispatch, days);
  testHooks.openLink = LinkingUtils.openUrl;
  testHooks.getRoute = () =>
    navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
}
