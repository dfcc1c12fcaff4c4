import { expect, test } from 'vitest';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

const FIRST_DAY = '2026-12-01';

test.each<[string, { start?: number; logged: (string | [string, number])[]; started: number }]>([
  ['correcting the first day', { logged: [[FIRST_DAY, 82]], started: 82 }],
  ['logging a later day', { logged: [['2026-12-02', 82]], started: 55 }],
  [
    'setting it manually and correcting the first day',
    { start: 60, logged: [[FIRST_DAY, 82]], started: 60 },
  ],
  ['deleting the only day', { logged: [FIRST_DAY], started: 55 }],
  ['re-creating the first day', { logged: [FIRST_DAY, [FIRST_DAY, 82]], started: 82 }],
  [
    'logging another day after deleting the first',
    { logged: [FIRST_DAY, ['2026-12-05', 81]], started: 81 },
  ],
  [
    'deleting the first day when others exist',
    {
      logged: [['2026-12-03', 81], ['2026-12-02', 83], ['2026-11-01', 90], FIRST_DAY],
      started: 83,
    },
  ],
  [
    're-creating the first day when others exist',
    { logged: [['2026-12-02', 83], FIRST_DAY, [FIRST_DAY, 82]], started: 82 },
  ],
  [
    'deleting another day of the same weight',
    { logged: [['2026-12-02', 55], ['2026-12-03', 54], '2026-12-02'], started: 55 },
  ],
])('sets the start weight after %s', (_, { start = 55, logged, started }) => {
  store.dispatch(Actions.Weights.removeAll());
  store.dispatch(Actions.Weights.upsertOne({ date: FIRST_DAY, value: 55 }));
  store.dispatch(
    Actions.UserProperties.update({
      weight: start,
      completeOnboardingDate: `${FIRST_DAY} 23:30:00`,
    }),
  );
  for (const entry of logged) {
    store.dispatch(
      typeof entry === 'string'
        ? Actions.Weights.removeOne(entry)
        : Actions.Weights.upsertOne({ date: entry[0], value: entry[1] }),
    );
  }
  expect(Selectors.UserProperties.getState(store.getState()).weight).toBe(started);
});
