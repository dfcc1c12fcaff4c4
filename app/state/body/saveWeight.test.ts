import { expect, test } from 'vitest';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { saveWeight } from './saveWeight';

test.each([
  ['correcting the first day', '2026-12-01', 55, 82],
  ['weighing in later', '2026-12-02', 55, 55],
  ['a start that was set by hand', '2026-12-01', 60, 60],
])('%s', (_, date, weight, started) => {
  const answers = { weight, completeOnboardingDate: '2026-12-01 23:30:00' };
  store.dispatch(Actions.UserProperties.update(answers));
  store.dispatch(Actions.Weights.upsertOne({ date: '2026-12-01', value: 55 }));
  saveWeight({ date, value: 82 });
  expect(Selectors.Weights.selectById(store.getState(), date)?.value).toBe(82);
  expect(Selectors.UserProperties.getState(store.getState()).weight).toBe(started);
});
