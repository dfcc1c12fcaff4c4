import { startTransition, useEffect, useState } from 'react';

/** Waits until a wheel picker stops, since every new value changes the next page. */
const IDLE_MS = 100;

/** Whether the next page is rendered in advance, so that it opens without a delay. */
export function useIsNextPagePrerendered(nextPageId: number) {
  const [renderedId, setRenderedId] = useState<number>();

  useEffect(() => {
    const render = () => startTransition(() => setRenderedId(nextPageId));
    const timer = setTimeout(render, IDLE_MS);
    return () => clearTimeout(timer);
  }, [nextPageId]);

  return renderedId === nextPageId;
}
