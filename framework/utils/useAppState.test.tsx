import { act } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { expect, test, vi } from 'vitest';
import { makeRoot } from '@/tests/makeRoot';
import { useAppState } from './useAppState';

test('onForeground is only called after a return from the background', async () => {
  let change = (_: AppStateStatus) => {};
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove() {} };
  });
  const calls: string[] = [];
  function Screen() {
    useAppState({
      onForeground: () => calls.push('came back'),
      onBackground: () => calls.push('left'),
    });
    return null;
  }
  await act(async () => makeRoot().render(<Screen />));

  const changeStates = (...states: AppStateStatus[]) => {
    states.forEach(state => change(state));
    return calls.splice(0);
  };
  expect(changeStates('inactive', 'active')).toEqual([]);
  expect(changeStates('inactive', 'background', 'active')).toEqual(['left', 'came back']);
  expect(changeStates('inactive', 'active')).toEqual([]);
});
