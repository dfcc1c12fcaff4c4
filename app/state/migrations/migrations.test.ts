import dayjs from 'dayjs';
import { expect, it } from 'vitest';
import { DATE_STRING_FORMAT } from '@/app/state/meals/types';
import { migrations } from './migrations';

type State = Record<string, unknown>;

const migrate = (state: State, from: number) =>
  [1, 2, 3, 4, 5, 6]
    .filter(version => version > from)
    .reduce((migrated, version) => migrations[version]?.(migrated) ?? {}, state);

const today = dayjs().format(DATE_STRING_FORMAT);

it('migrates the first version', () => {
  const item = {
    id: 'a',
    name: 'Soup',
    usefulness: 7,
    calories: 600,
    protein: 30,
    fats: 9,
    carbs: 3,
  };
  const day = {
    date: '2023-11-02',
    totalCalories: 600,
    totalProtein: 30,
    totalFats: 9,
    totalCarbs: 3,
  };
  const entities = {
    '2023-11-02': { ...day, calorieNorm: 1900, items: [item] },
    '2023-11-03': { ...day, date: '2023-11-03' },
  };
  const state = migrate(
    {
      userProperties: { uuid: 'me', onboardingData: { weight: 82, achieve: 'lose weight' } },
      nutritions: { days: { ids: Object.keys(entities), entities } },
    },
    1,
  );
  const macrosTotal = { kcal: 600, protein: 30, fats: 9, carbs: 3 };
  expect(state).toEqual({
    userProperties: {
      uuid: 'me',
      onboardingData: { weight: 82, achieve: 'lose weight' },
      dietType: 'Balanced',
      usageTarget: 'lose weight',
      healthEnabled: false,
    },
    weights: { ids: [today], entities: { [today]: { date: today, value: 82 } } },
    mealsDiary: {
      ids: ['2023-11-02', '2023-11-03'],
      entities: {
        '2023-11-02': {
          date: '2023-11-02',
          kcalNorm: 1900,
          macrosTotal,
          meals: [
            {
              id: 'a',
              name: 'Soup',
              usefulness: 7,
              datetime: '2023-11-02T00:00:00.000Z',
              displayMode: 'serving',
              units: 'g',
              amount: 300,
              amountPerServing: 300,
              macrosTotal,
              macrosPerUnit: { kcal: 2, protein: 0.1, fats: 0.03, carbs: 0.01 },
            },
          ],
        },
        '2023-11-03': { date: '2023-11-03', macrosTotal, meals: [] },
      },
    },
  });
});

it.each([
  {
    what: 'adds a default weight',
    from: 2,
    state: {},
    expected: { weights: { entities: { [today]: { value: 75 } } } },
  },
  {
    what: 'renames the source of activities and keeps user settings',
    from: 4,
    state: {
      userProperties: { healthEnabled: true },
      physicalActivities: {
        ids: ['run', 'walk'],
        entities: { run: { id: 'run', fromAppleHealth: true }, walk: { id: 'walk' } },
      },
    },
    expected: {
      userProperties: { healthEnabled: true },
      physicalActivities: {
        ids: ['run', 'walk'],
        entities: { run: { id: 'run', fromHealthApp: true }, walk: { id: 'walk' } },
      },
    },
  },
  {
    what: 'removes the data of the chat assistant',
    from: 5,
    state: {
      assistantChat: {},
      assistantChatHistory: {},
      userProperties: { uuid: 'me', dovuCoachModalWasShown: true },
      favoriteMeals: { meals: [{ id: 'a', wasAnalyzedByCoachChat: true }] },
      mealsDiary: {
        ids: ['x', 'y', 'z'],
        entities: { x: { meals: [{ id: 'b', wasAnalyzedByCoachChat: true }] }, y: {}, z: null },
      },
    },
    expected: {
      userProperties: { uuid: 'me' },
      favoriteMeals: { meals: [{ id: 'a' }] },
      mealsDiary: {
        ids: ['x', 'y', 'z'],
        entities: { x: { meals: [{ id: 'b' }] }, y: { meals: [] }, z: null },
      },
    },
  },
])('from version $from: $what', ({ from, state, expected }) => {
  const migrated = migrate(state, from);
  expect(migrated).toMatchObject(expected);
  // `toMatchObject` ignores fields that should have been removed.
  if (from === 5) expect(migrated).toEqual(expected);
  if (from === 4)
    expect(migrated).not.toHaveProperty('physicalActivities.entities.run.fromAppleHealth');
});

it('keeps an empty state empty', () => expect(migrate({}, 5)).toEqual({}));
