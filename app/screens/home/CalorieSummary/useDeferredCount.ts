import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** By then a screen that was closed over Home has gone. */
const TRANSITION_DURATION = 500;

/**
 * The number as the person last saw it: it changes only while Home is in sight, and after a screen
 * that celebrates the change has closed.
 */
export function useDeferredCount(count: number, shouldDefer: boolean) {
  const isFocused = useIsFocused();
  const [shown, setShown] = useState(count);
  const [isDeferred, setDeferred] = useState(false);

  if (shouldDefer && !isDeferred) setDeferred(true);
  // By `Object.is`, since a damaged goal makes the count NaN, which equals nothing.
  const isNew = !Object.is(shown, count);
  if (isFocused && !shouldDefer && !isDeferred && isNew) setShown(count);

  useEffect(() => {
    if (!isDeferred || !isFocused || shouldDefer) return;
    const timer = setTimeout(() => setDeferred(false), TRANSITION_DURATION);
    return () => clearTimeout(timer);
  }, [isDeferred, isFocused, shouldDefer]);

  return shown;
}
