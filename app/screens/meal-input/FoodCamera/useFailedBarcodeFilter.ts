import { useEffect, useRef } from 'react';

/** A started camera needs this long to detect its first barcode. */
const START_MS = 1500;
const GONE_MS = 1000;

/**
 * Ignores a barcode that has just failed, so that the reopened camera doesn't scan it again at
 * once. It is accepted after a second out of view.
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
