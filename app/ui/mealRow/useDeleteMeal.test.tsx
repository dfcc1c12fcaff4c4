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

test('a question that another one has replaced brings the row back, and can be asked again', async () => {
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
  // Android has room for one dialog, and tells the replaced one this.
  (showAlert.mock.lastCall?.[3] as AlertOptions).onDismiss?.();
  expect(pulled.set).toHaveBeenCalledOnce();
  deletion?.ask();
  expect(showAlert).toHaveBeenCalledTimes(2);
});
