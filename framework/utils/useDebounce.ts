import { type DependencyList, useEffect, useRef } from 'react';

/**
 * Calls back once the dependencies haven't changed for `delayMs`, unless the component unmounts.
 * The returned function runs a pending callback immediately.
 */
export function useDebounce(callback: () => void, delayMs: number, dependencies: DependencyList) {
  const flushRef = useRef<() => void>(undefined);

  useEffect(() => {
    const cancel = () => {
      clearTimeout(timer);
      flushRef.current = undefined;
    };
    const flush = () => {
      cancel();
      callback();
    };
    const timer = setTimeout(flush, delayMs);
    flushRef.current = flush;
    return cancel;
    // Only the caller's dependencies restart the delay: the callback changes with each render.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, dependencies);

  return () => flushRef.current?.();
}
