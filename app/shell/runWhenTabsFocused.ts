import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { subscribeNavState } from '@/app/ui/navigation/navState';
import { NavigationStack } from '@/app/ui/navigation/routes';

function areTabsFocused() {
  const topRoute = navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.at(-1)
    : undefined;
  return topRoute?.name === NavigationStack.App && topRoute.state?.routes.length === 1;
}

/** Runs the callback once no screen, e.g. a form, covers the tabs. Returns a cancel function. */
export function runWhenTabsFocused(callback: () => void): () => void {
  if (areTabsFocused()) {
    callback();
    return () => {};
  }
  const unsubscribe = subscribeNavState(() => {
    if (!areTabsFocused()) return;
    unsubscribe();
    callback();
  });
  return unsubscribe;
}
