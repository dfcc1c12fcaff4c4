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
  const swipeOffset = { set: vi.fn() };
  let deletion: ReturnType<typeof useDeleteMeal> | undefined;
  function Row() {
    deletion = useDeleteMeal(
      { swipeOffset } as unknown as RowSwipeState,
      'main.deleteAlert',
      () => {},
    );
    return null;
  }
  await act(async () => makeRoot().render(<Row />));

  deletion?.confirmDelete();
  deletion?.confirmDelete();
  expect(showAlert).toHaveBeenCalledTimes(1);
  // Android calls `onDismiss` when another alert replaces this one.
  (showAlert.mock.lastCall?.[3] as AlertOptions).onDismiss?.();
  expect(swipeOffset.set).toHaveBeenCalledOnce();
  deletion?.confirmDelete();
  expect(showAlert).toHaveBeenCalledTimes(2);
});
