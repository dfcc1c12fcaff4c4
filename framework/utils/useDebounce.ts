import { type DependencyList, useEffect, useRef } from 'react';

/**
 * Calls back once the dependencies have rested for that long; never after the screen has gone. What
 * it returns ends the wait at once, if there is one.
 */
export function useDebounce(callback: () => void, delayMs: number, dependencies: DependencyList) {
  const endWait = useRef<() => void>(undefined);

  useEffect(() => {
    const stopWaiting = () => {
      clearTimeout(timer);
      endWait.current = undefined;
    };
    const end = () => {
      stopWaiting();
      callback();
    };
    const timer = setTimeout(end, delayMs);
    endWait.current = end;
    return stopWaiting;
    // The caller's dependencies alone restart the wait: the callback is another one at each draw.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, dependencies);

  return () => endWait.current?.();
}
