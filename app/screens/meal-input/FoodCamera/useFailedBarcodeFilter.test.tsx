import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { makeRoot } from '@/tests/makeRoot';
import { useFailedBarcodeFilter } from './useFailedBarcodeFilter';

test('accepts a failed barcode again after it was out of view for a second', async () => {
  vi.useFakeTimers();
  let shouldIgnoreBarcode: (value: string) => boolean = () => false;
  function Scanner({ isRunning }: { isRunning: boolean }) {
    shouldIgnoreBarcode = useFailedBarcodeFilter('4006381333931', isRunning);
    return null;
  }
  const root = makeRoot();
  await act(async () => root.render(<Scanner isRunning={false} />));
  // The camera can start long after the screen has opened.
  vi.advanceTimersByTime(5000);
  await act(async () => root.render(<Scanner isRunning />));

  expect(shouldIgnoreBarcode('96385074')).toBe(false);
  for (let frame = 0; frame < 40; frame++) {
    vi.advanceTimersByTime(300);
    expect(shouldIgnoreBarcode('4006381333931')).toBe(true);
  }
  vi.advanceTimersByTime(1100);
  expect(shouldIgnoreBarcode('4006381333931')).toBe(false);
});
