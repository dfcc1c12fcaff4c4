import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { subscribeNavState } from '@/app/ui/navigation/navState';
import { NavigationStack } from '@/app/ui/navigation/routes';

function isAtTabs() {
  const front = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
  return front?.name === NavigationStack.App && front.state?.routes.length === 1;
}

/** Runs the callback once no meal, form or other screen covers the tabs. Returns its canceller. */
export function runWhenTabsFocused(act: () => void): () => void {
  if (isAtTabs()) {
    act();
    return () => {};
  }
  const stopListening = subscribeNavState(() => {
    if (!isAtTabs()) return;
    stopListening();
    act();
  });
  return stopListening;
}
