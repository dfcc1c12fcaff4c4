import { startTransition, useEffect, useState } from 'react';

/** Waits until a wheel picker stops, since every new value changes the next page. */
const STILLNESS_MS = 100;

/** Whether the next page is rendered in advance, so that it opens without a delay. */
export function useIsNextPagePrerendered(aheadId: number) {
  const [drawnId, setDrawnId] = useState<number>();

  useEffect(() => {
    const draw = () => startTransition(() => setDrawnId(aheadId));
    const timer = setTimeout(draw, STILLNESS_MS);
    return () => clearTimeout(timer);
  }, [aheadId]);

  return drawnId === aheadId;
}
