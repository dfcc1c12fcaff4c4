import { useIsFocused } from '@react-navigation/native';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { makeRoot } from '@/tests/makeRoot';
import { useDeferredCount } from './useDeferredCount';

vi.mock('@react-navigation/native', () => ({ useIsFocused: vi.fn() }));

test('updates the number when Home is visible and the streak screen has closed', async () => {
  vi.useFakeTimers();
  const root = makeRoot();
  let shown = 0;
  function Summary({ count, shouldDefer }: { count: number; shouldDefer: boolean }) {
    shown = useDeferredCount(count, shouldDefer);
    return null;
  }
  async function show(count: number, isFocused: boolean, shouldDefer = false) {
    vi.mocked(useIsFocused).mockReturnValue(isFocused);
    await act(async () => root.render(<Summary count={count} shouldDefer={shouldDefer} />));
    return shown;
  }

  expect(await show(2000, true)).toBe(2000);
  expect(await show(1500, true)).toBe(1500);
  expect(await show(1200, false)).toBe(1500);
  expect(await show(1200, true)).toBe(1200);

  expect(await show(700, true, true)).toBe(1200);
  expect(await show(700, false)).toBe(1200);
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(await show(700, true)).toBe(1200);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(shown).toBe(700);

  expect(await show(NaN, true)).toBeNaN();
});
