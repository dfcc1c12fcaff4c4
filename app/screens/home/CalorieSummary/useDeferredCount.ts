import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** Duration of the transition back to Home, during which `isDeferred` remains true. */
const TRANSITION_DURATION = 500;

/** Keeps the last visible number until Home is focused and no celebration covers it. */
export function useDeferredCount(count: number, shouldDefer: boolean) {
  const isFocused = useIsFocused();
  const [displayedCount, setDisplayedCount] = useState(count);
  const [isDeferred, setDeferred] = useState(false);

  if (shouldDefer && !isDeferred) setDeferred(true);
  // `Object.is`, since a corrupted goal makes the count NaN, which isn't equal to itself.
  const hasChanged = !Object.is(displayedCount, count);
  if (isFocused && !shouldDefer && !isDeferred && hasChanged) setDisplayedCount(count);

  useEffect(() => {
    if (!isDeferred || !isFocused || shouldDefer) return;
    const timer = setTimeout(() => setDeferred(false), TRANSITION_DURATION);
    return () => clearTimeout(timer);
  }, [isDeferred, isFocused, shouldDefer]);

  return displayedCount;
}
