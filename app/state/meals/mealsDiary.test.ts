import { afterEach, describe, expect, it, test, vi } from 'vitest';
import { mealsDiary, type MealsDiaryState } from './mealsDiary';
import { mealsDiarySelectors as select } from './mealsDiarySelectors';
import { MealDisplayMode, MealUnits, type EditableMeal, type MealsDiaryDay } from './types';

const { addMeal, removeMeal, updateMeal, updateKcalNorm, upsertMany } = mealsDiary.actions;

type Action = Parameters<typeof mealsDiary.reducer>[1];

const stateAfter = (...actions: Action[]) => ({
  mealsDiary: actions.reduce(mealsDiary.reducer, mealsDiary.getInitialState()),
});

const noNutrients = { protein: 0, carbs: 0, fats: 0, fiber: 0, sugar: 0, water: 0, sodium: 0 };

const meal = (datetime: string, kcal = 100, name = datetime): EditableMeal => ({
  name,
  datetime,
  units: MealUnits.g,
  amount: 100,
  amountPerServing: 100,
  displayMode: MealDisplayMode.amount,
  macrosPerUnit: { ...noNutrients, kcal: kcal / 100 },
});

const add = (datetime: string, kcal?: number, name?: string) =>
  addMeal({
    date: datetime.slice(0, 10),
    editableMeal: meal(datetime, kcal, name),
    kcalNorm: 2000,
  });

const namesOn = (state: { mealsDiary: MealsDiaryState }, date: string) =>
  select.selectById(state, date)?.meals.map(({ name }) => name);

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

it('sorts the meals of a day by time, sums them up and keeps the first goal', () => {
  const noon = '2026-03-02 12:00:00';
  const state = stateAfter(
    add(noon, 300, 'soup'),
    add(noon, 50, 'bread'),
    add('2026-03-02 08:00:00', 200, 'oats'),
    add('2026-03-01 08:00:00'),
    addMeal({ date: '2026-03-02', editableMeal: meal(noon, 1, 'salt'), kcalNorm: 9 }),
  );
  expect(namesOn(state, '2026-03-02')).toEqual(['oats', 'soup', 'bread', 'salt']);
  expect(select.selectById(state, '2026-03-02')).toMatchObject({
    kcalNorm: 2000,
    macrosTotal: { kcal: 551 },
  });
  expect(select.selectAll(state).map(day => day.date)).toEqual(['2026-03-01', '2026-03-02']);
});

it('keeps the goal of a day without meals', () => {
  const state = stateAfter(add('2026-03-02 12:00:00'));
  const mealId = select.selectById(state, '2026-03-02')!.meals[0]!.id;
  const emptied = mealsDiary.reducer(state.mealsDiary, removeMeal({ date: '2026-03-02', mealId }));
  expect(emptied.entities['2026-03-02']).toEqual({
    date: '2026-03-02',
    kcalNorm: 2000,
    macrosTotal: { ...noNutrients, kcal: 0 },
    meals: [],
  });
  expect(mealsDiary.reducer(emptied, removeMeal({ date: '2026-03-02', mealId }))).toBe(emptied);
});

describe('an updated meal', () => {
  const change = (datetime: string, ...before: Action[]) => {
    const state = stateAfter(add('2026-03-02 23:30:00', 100, 'late'), ...before);
    const mealId = select.selectById(state, '2026-03-02')!.meals[0]!.id;
    const editableMeal = { ...meal(datetime, 70, 'changed'), id: 'another' };
    const action = updateMeal({
      mealWasInDate: '2026-03-02',
      mealId,
      editableMeal,
      kcalNorm: 1700,
    });
    const mealsDiaryAfter = mealsDiary.reducer(state.mealsDiary, action);
    return { state: { mealsDiary: mealsDiaryAfter }, mealId };
  };

  it('stays on its day if only its time has changed', () => {
    const { state, mealId } = change('2026-03-02 09:00:00', add('2026-03-02 23:40:00', 5, 'tea'));
    expect(namesOn(state, '2026-03-02')).toEqual(['changed', 'tea']);
    expect(select.selectById(state, '2026-03-02')?.macrosTotal.kcal).toBe(75);
    expect(select.getMealById(state, mealId, '2026-03-02')?.name).toBe('changed');
  });

  it('stays on its day if its new time is invalid', () => {
    const { state } = change('soon');
    expect(select.selectIds(state)).toEqual(['2026-03-02']);
    expect(namesOn(state, '2026-03-02')).toEqual(['changed']);
  });

  it('moves to the day of its new time', () => {
    const { state, mealId } = change('2026-03-03 00:10:00');
    expect(select.selectById(state, '2026-03-02')).toMatchObject({
      macrosTotal: { kcal: 0 },
      meals: [],
    });
    expect(select.selectById(state, '2026-03-03')).toMatchObject({
      kcalNorm: 1700,
      macrosTotal: { kcal: 70 },
      meals: [{ id: mealId }],
    });
  });

  it('stays on its day if its time is midnight UTC, which is the previous day locally', () => {
    vi.stubEnv('TZ', 'America/New_York');
    const datetime = '2023-11-02T00:00:00.000Z';
    expect(new Date(datetime).getDate()).toBe(1);
    const state = stateAfter(add(datetime), add('2023-11-02 07:00:00', 1, 'oats'));
    const [old] = select.selectById(state, '2023-11-02')!.meals;
    const editableMeal = { ...old!, name: 'renamed' };
    const date = '2023-11-02';
    const renamed = mealsDiary.reducer(
      state.mealsDiary,
      updateMeal({ mealWasInDate: date, mealId: old!.id, editableMeal, kcalNorm: 2000 }),
    );
    expect(renamed.ids).toEqual([date]);
    expect(namesOn({ mealsDiary: renamed }, date)).toEqual(['renamed', 'oats']);
  });
});

describe('streaks', () => {
  const days = ['2026-02-01', '2026-03-27', '2026-03-28', '2026-03-29', '2026-03-30'];
  // The last day has a goal but no meals.
  const state = stateAfter(
    ...days.slice(0, 4).map(day => add(`${day} 12:00:00`)),
    updateKcalNorm({ date: '2026-03-30', kcalNorm: 1 }),
  );

  test.each([
    ['2026-03-29', days.slice(1, 4)],
    ['2026-03-30', days.slice(1, 4)],
    ['2026-03-31', []],
  ])('on %s, the streak is %o', (today, streakDates) => {
    expect(select.selectStreaks(state, today)).toEqual({
      currentStreak: streakDates.length,
      longestStreak: 3,
      streakDates,
      sumDatesWithProducts: 4,
    });
  });

  it('are the same object until a day gets its first meal', () => {
    const today = '2026-03-29';
    const withSecondMeal = mealsDiary.reducer(state.mealsDiary, add('2026-03-29 13:00:00'));
    expect(select.selectStreaks({ mealsDiary: withSecondMeal }, today)).toBe(
      select.selectStreaks(state, today),
    );
  });
});

it('counts the days that reached their goal', () => {
  const day = (date: string, kcal: number, kcalNorm?: number): MealsDiaryDay => ({
    date,
    macrosTotal: { ...noNutrients, kcal },
    meals: [],
    kcalNorm,
  });
  const kcals = [1999, 2000, 2259, 2260, 5000];
  const state = stateAfter(
    upsertMany([
      ...kcals.map((kcal, index) => day(`2026-03-0${index + 1}`, kcal, 2000)),
      day('without goal', 2000),
    ]),
  );
  expect(select.getCompletedDaysCount(state)).toBe(4);
  expect(select.getSuccessfullyCompletedDaysCount(state)).toBe(2);
});

it('finds the latest meals across days', () => {
  const times = ['03-01 08', '03-01 12', '03-01 19', '03-02 08', '03-02 12'];
  const state = stateAfter(...times.map(time => add(`2026-${time}:00:00`, 1, time)));
  const selectLastThree = select.selectLastMeals(3);
  expect(selectLastThree(state).map(({ name }) => name)).toEqual([
    '03-02 12',
    '03-02 08',
    '03-01 19',
  ]);
  expect(selectLastThree({ ...state })).toBe(selectLastThree(state));
});

describe('a day stays valid', () => {
  const date = '2026-03-02';
  const expectValidDay = (diary: MealsDiaryState) => {
    // Simulates a restart.
    const state = { mealsDiary: JSON.parse(JSON.stringify(diary)) as MealsDiaryState };
    const day = select.selectById(state, date)!;
    const numbers = [day, ...day.meals].flatMap(({ macrosTotal }) => Object.values(macrosTotal));
    expect(numbers).toHaveLength(8 * (day.meals.length + 1));
    expect(numbers.every(Number.isFinite)).toBe(true);
    expect(day.meals.every(({ amount }) => Number.isFinite(amount))).toBe(true);
    expect(select.selectEntities(state)[date]).toBe(day);
    return day;
  };

  test.each([
    ['NaN as its amount', { amount: NaN }],
    ['absurd amounts', { amount: 1e308, macrosPerUnit: { ...noNutrients, kcal: 1e308 } }],
    ['negative amounts', { amount: -100 }],
    ['no nutrients', { macrosPerUnit: undefined }],
    ['unknown units', { units: 'cups', displayMode: 'bowls' }],
    ['an invalid time', { datetime: 'yesterday' }],
  ])('when a meal has %s', (_, damage) => {
    const damaged = { ...meal(`${date} 12:00:00`), ...damage } as EditableMeal;
    const state = stateAfter(
      add(`${date} 08:00:00`, 300, 'oats'),
      addMeal({ date, editableMeal: damaged, kcalNorm: NaN }),
      add(`${date} 19:00:00`, 200, 'soup'),
    );
    const day = expectValidDay(state.mealsDiary);
    expect(day.meals.map(({ name }) => name)).toEqual(expect.arrayContaining(['oats', 'soup']));
    expect(day.meals).toHaveLength(3);
    expect(day.meals.every(({ units }) => units in MealUnits)).toBe(true);
  });

  test.each([
    ['no meals', { date }],
    ['a gap in its meals', { date, meals: [null, meal(date)], kcalNorm: null }],
    [
      'four nutrients',
      { date, macrosTotal: { kcal: 1, protein: 1, fats: 1, carbs: 1 }, meals: [] },
    ],
  ])('when an old file has %s, and accepts new meals', (_, day) => {
    // The first ID has no record.
    const stored = { ids: ['2020-01-01', date], entities: { [date]: day } };
    const diary = stored as unknown as MealsDiaryState;
    expectValidDay(diary);
    const dayWithTea = expectValidDay(mealsDiary.reducer(diary, add(`${date} 12:00:00`, 7, 'tea')));
    expect(dayWithTea.meals.map(({ name }) => name)).toContain('tea');
    expect(select.getCompletedDaysCount({ mealsDiary: diary })).toBe(0);
  });
});
