import { startTransition, useEffect, useState } from 'react';

/** A wheel that still turns would have the next page drawn at each number. */
const STILLNESS_MS = 100;

/** Whether the next page is drawn before it is seen, so that it is there at once. */
export function useIsNextPagePrerendered(aheadId: number) {
  const [drawnId, setDrawnId] = useState<number>();

  useEffect(() => {
    const draw = () => startTransition(() => setDrawnId(aheadId));
    const timer = setTimeout(draw, STILLNESS_MS);
    return () => clearTimeout(timer);
  }, [aheadId]);

  return drawnId === aheadId;
}
