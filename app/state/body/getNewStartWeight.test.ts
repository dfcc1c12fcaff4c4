import { expect, test } from 'vitest';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

const FIRST_DAY = '2026-12-01';

test.each<[string, { start?: number; changes: (string | [string, number])[]; expected: number }]>([
  ['correcting the first day', { changes: [[FIRST_DAY, 82]], expected: 82 }],
  ['logging a later day', { changes: [['2026-12-02', 82]], expected: 55 }],
  [
    'correcting the first day when no entry has the start weight',
    { start: 60, changes: [[FIRST_DAY, 82]], expected: 60 },
  ],
  ['deleting the only day', { changes: [FIRST_DAY], expected: 55 }],
  ['re-creating the first day', { changes: [FIRST_DAY, [FIRST_DAY, 82]], expected: 82 }],
  [
    'logging another day after deleting the first',
    { changes: [FIRST_DAY, ['2026-12-05', 81]], expected: 81 },
  ],
  [
    'deleting the first day when others exist',
    {
      changes: [['2026-12-03', 81], ['2026-12-02', 83], ['2026-11-01', 90], FIRST_DAY],
      expected: 83,
    },
  ],
  [
    're-creating the first day when others exist',
    { changes: [['2026-12-02', 83], FIRST_DAY, [FIRST_DAY, 82]], expected: 82 },
  ],
  [
    'deleting another day of the same weight',
    { changes: [['2026-12-02', 55], ['2026-12-03', 54], '2026-12-02'], expected: 55 },
  ],
])('keeps or updates the start weight after %s', (_, { start = 55, changes, expected }) => {
  store.dispatch(Actions.Weights.removeAll());
  store.dispatch(Actions.Weights.upsertOne({ date: FIRST_DAY, value: 55 }));
  store.dispatch(
    Actions.UserProperties.update({
      weight: start,
      completeOnboardingDate: `${FIRST_DAY} 23:30:00`,
    }),
  );
  // An entry without a weight is deleted.
  for (const entry of changes) {
    store.dispatch(
      typeof entry === 'string'
        ? Actions.Weights.removeOne(entry)
        : Actions.Weights.upsertOne({ date: entry[0], value: entry[1] }),
    );
  }
  expect(Selectors.UserProperties.getState(store.getState()).weight).toBe(expected);
});
