import { useIsFocused } from '@react-navigation/native';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { makeRoot } from '@/tests/makeRoot';
import { useDeferredCount } from './useDeferredCount';

vi.mock('@react-navigation/native', () => ({ useIsFocused: vi.fn() }));

test('updates the number when Home is visible and the streak screen has closed', async () => {
  vi.useFakeTimers();
  const root = makeRoot();
  let displayedCount = 0;
  function Summary({ count, shouldDefer }: { count: number; shouldDefer: boolean }) {
    displayedCount = useDeferredCount(count, shouldDefer);
    return null;
  }
  async function renderSummary(count: number, isFocused: boolean, shouldDefer = false) {
    vi.mocked(useIsFocused).mockReturnValue(isFocused);
    await act(async () => root.render(<Summary count={count} shouldDefer={shouldDefer} />));
    return displayedCount;
  }

  expect(await renderSummary(2000, true)).toBe(2000);
  expect(await renderSummary(1500, true)).toBe(1500);
  expect(await renderSummary(1200, false)).toBe(1500);
  expect(await renderSummary(1200, true)).toBe(1200);

  expect(await renderSummary(700, true, true)).toBe(1200);
  expect(await renderSummary(700, false)).toBe(1200);
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(await renderSummary(700, true)).toBe(1200);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(displayedCount).toBe(700);

  expect(await renderSummary(NaN, true)).toBeNaN();
});
