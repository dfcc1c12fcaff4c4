import { type DependencyList, useEffect, useRef } from 'react';

/**
 * Calls back once the dependencies haven't changed for `delayMs`, unless the component unmounts.
 * The returned function runs a pending callback immediately.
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
    // Only the caller's dependencies restart the delay: the callback changes with each render.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, dependencies);

  return () => endWait.current?.();
}
