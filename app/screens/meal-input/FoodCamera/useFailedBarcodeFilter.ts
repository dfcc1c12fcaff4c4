import { useEffect, useRef } from 'react';

/** A started camera needs this long to detect its first barcode. */
const CAMERA_START_MS = 1500;
const OUT_OF_VIEW_MS = 1000;

/** Ignores a barcode that has just failed, until it was out of view for a second. */
export function useFailedBarcodeFilter(failedBarcode: string | undefined, isRunning: boolean) {
  const lastSeenAt = useRef(0);

  useEffect(() => {
    if (isRunning) lastSeenAt.current = Date.now() + CAMERA_START_MS;
  }, [isRunning]);

  return function shouldIgnoreBarcode(value: string): boolean {
    if (value !== failedBarcode) return false;
    const now = Date.now();
    if (now - lastSeenAt.current > OUT_OF_VIEW_MS) return false;
    lastSeenAt.current = Math.max(lastSeenAt.current, now);
    return true;
  };
}
