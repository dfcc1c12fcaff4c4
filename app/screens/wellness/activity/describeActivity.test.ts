import { expect, it, vi } from 'vitest';
import { describeActivity } from './describeActivity';

vi.mock('@/app/ui/icons', () => ({ Icons: { px32: {} } }));

const record = { id: 'a', date: '2026-03-02 08:00:00', durationInMinutes: 30, caloriesBurned: 9 };

it.each([
  [{ key: 0 }, 'physicalActivities.coreTraining'],
  [{ key: 0, title: 'Kitesurfing', fromHealthApp: true }, 'Kitesurfing'],
  [{ key: 56, title: 'Morning run', fromHealthApp: true }, 'physicalActivities.running'],
  [{ key: 73, title: 'SWIMMING_OPEN_WATER', fromHealthApp: true }, 'Swimming Open Water'],
  [{ title: 'TableTennis', fromHealthApp: true }, 'Table Tennis'],
  [{ key: 76, title: 'HIIT with Ann', fromHealthApp: true }, 'HIIT with Ann'],
  // "steps" is also a translation key, but must not be translated here.
  [{ titleKey: 'steps' }, 'steps'],
])('%o is named %s', (activity, title) => {
  const { titleKey, name } = describeActivity({ ...record, ...activity });
  expect(titleKey ?? name).toBe(title);
});
