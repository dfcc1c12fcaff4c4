import { useEffect, useRef } from 'react';

/** The camera's first look may take so long. */
const START_MS = 1500;
const GONE_MS = 1000;

/**
 * Tells a barcode that has just failed and is still in the picture, so that the reopened camera
 * doesn't take it at once. After a second out of the picture it counts as shown anew.
 */
export function useFailedBarcodeFilter(failed: string | undefined, isRunning: boolean) {
  const seenAt = useRef(0);

  useEffect(() => {
    if (isRunning) seenAt.current = Date.now() + START_MS;
  }, [isRunning]);

  return function shouldIgnoreBarcode(value: string): boolean {
    if (value !== failed) return false;
    const now = Date.now();
    if (now - seenAt.current > GONE_MS) return false;
    seenAt.current = Math.max(seenAt.current, now);
    return true;
  };
}
