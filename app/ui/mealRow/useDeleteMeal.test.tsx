import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { type AlertOptions } from '@/platform/alerts/alert.types';
import { type RowSwipeState } from '@/app/ui/swipeRow';
import { makeRoot } from '@/tests/makeRoot';
import { useDeleteMeal } from './useDeleteMeal';

const showAlert = vi.hoisted(() => vi.fn());
vi.mock('@/platform/alerts/alert', () => ({ showAlert }));
vi.mock('react-native-reanimated', () => ({ withTiming: (value: number) => value }));
vi.mock('@/app/ui/swipeRow', () => ({ collapseRow() {} }));

test('resets the row and can ask again after another alert replaces the confirmation', async () => {
  const pulled = { set: vi.fn() };
  let deletion: ReturnType<typeof useDeleteMeal> | undefined;
  function Row() {
    deletion = useDeleteMeal(
      { swipeOffset: pulled } as unknown as RowSwipeState,
      'main.deleteAlert',
      () => {},
    );
    return null;
  }
  await act(async () => makeRoot().render(<Row />));

  deletion?.ask();
  deletion?.ask();
  expect(showAlert).toHaveBeenCalledTimes(1);
  // Android calls `onDismiss` when another alert replaces this one.
  (showAlert.mock.lastCall?.[3] as AlertOptions).onDismiss?.();
  expect(pulled.set).toHaveBeenCalledOnce();
  deletion?.ask();
  expect(showAlert).toHaveBeenCalledTimes(2);
});
