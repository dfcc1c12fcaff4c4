import { type DependencyList, useEffect } from 'react';

/** Calls back once the dependencies have rested for that long; never after the screen has gone. */
export function useDebounce(callback: () => void, delayMs: number, dependencies: DependencyList) {
  useEffect(() => {
    const timer = setTimeout(callback, delayMs);
    return () => clearTimeout(timer);
    // The caller's dependencies alone restart the wait: the callback is another one at each draw.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, dependencies);
}
