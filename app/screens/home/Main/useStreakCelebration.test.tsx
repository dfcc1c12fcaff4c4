import { act, useState } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { createMeal } from '@/tests/diaryHistory';
import { makeRoot } from '@/tests/makeRoot';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { useStreakCelebration } from './useStreakCelebration';

const dateSetters = vi.hoisted(() => new Set<(day: string) => void>());

vi.mock('@/platform/isAppFocused', () => ({ isAppFocused: () => true }));
vi.mock('@/app/ui/dates/useTodayDate', () => ({
  useTodayDate() {
    const [day, setDay] = useState('2026-03-28');
    dateSetters.add(setDay);
    return day;
  },
}));

const logMeal = (date: string) =>
  store.dispatch(
    Actions.MealsDiary.addMeal({
      date,
      editableMeal: createMeal(`${date} 12:00:00`),
      kcalNorm: 2000,
    }),
  );

test('celebrates a streak after a new meal, but not when the date changes', async () => {
  vi.useFakeTimers();
  // The last meal was logged before a flight west.
  ['2026-03-27', '2026-03-28', '2026-03-29'].forEach(logMeal);
  const navigate = vi.fn();
  const navigation = { navigate, addListener: () => () => {} } as never;
  function Home() {
    useStreakCelebration(navigation);
    return null;
  }
  await act(async () =>
    makeRoot().render(
      <Provider store={store}>
        <Home />
      </Provider>,
    ),
  );
  // Each `useTodayDate` updates separately, so the streak and the date must come from the same one.
  for (const day of ['2026-03-29', '2026-03-30'])
    for (const setDay of dateSetters) await act(async () => setDay(day));
  vi.runAllTimers();
  expect(navigate).not.toHaveBeenCalled();

  await act(async () => logMeal('2026-03-30'));
  vi.runAllTimers();
  expect(navigate).toHaveBeenCalledTimes(1);
});
