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
  const heard: string[] = [];
  function Screen() {
    useAppState({
      onForeground: () => heard.push('came back'),
      onBackground: () => heard.push('left'),
    });
    return null;
  }
  await act(async () => makeRoot().render(<Screen />));

  const hear = (...states: AppStateStatus[]) => {
    states.forEach(state => change(state));
    return heard.splice(0);
  };
  expect(hear('inactive', 'active')).toEqual([]);
  expect(hear('inactive', 'background', 'active')).toEqual(['left', 'came back']);
  expect(hear('inactive', 'active')).toEqual([]);
});
