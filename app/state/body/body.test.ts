import { describe, expect, it } from 'vitest';
import { physicalActivities, physicalActivitiesSelectors } from './physicalActivities';
import { steps, stepsSelectors } from './steps';
import { type PhysicalActivity } from './types';
import { water, waterSelectors } from './water';
import { weights, weightsSelectors } from './weights';

const sample = (date: string, count = 1000) => ({ date, count, caloriesBurned: count / 20 });

const stepsAfter = (...actions: Parameters<typeof steps.reducer>[1][]) => ({
  steps: actions.reduce(steps.reducer, steps.getInitialState()),
});

describe('steps', () => {
  const state = stepsAfter(
    steps.actions.upsertMany([
      sample('2026-03-02 09:00:00'),
      sample('2026-03-03 00:00:00', 7),
      sample('2026-03-01 23:59:59', 9),
      sample('2026-03-02 18:00:00', 2500),
    ]),
    steps.actions.addOne(sample('2026-03-02 12:00:00', 20)),
  );

  it('are summed up by calendar day', () => {
    expect(stepsSelectors.selectIds(state).map(id => id.slice(8, 13))).toEqual([
      '03 00',
      '02 18',
      '02 12',
      '02 09',
      '01 23',
    ]);
    expect(stepsSelectors.selectStepsByDate(state, '2026-03-02')).toEqual({
      date: '2026-03-02 00:00:00',
      count: 3520,
      caloriesBurned: 176,
    });
    expect(stepsSelectors.selectStepsByDate(state, '2026-03-04 10:00:00').count).toBe(0);
  });

  it('don’t change when a sync reads the same samples again', () => {
    const repeatedSync = steps.actions.upsertMany([sample('2026-03-02 09:00:00')]);
    expect(steps.reducer(state.steps, repeatedSync)).toBe(state.steps);
  });

  it('become daily sums when they are old', () => {
    const after = { steps: steps.reducer(state.steps, steps.actions.sumDaysBefore('2026-03-03')) };
    expect(stepsSelectors.selectIds(after)).toHaveLength(3);
    for (const day of ['2026-03-01', '2026-03-02', '2026-03-03'])
      expect(stepsSelectors.selectStepsByDate(after, day)).toEqual(
        stepsSelectors.selectStepsByDate(state, day),
      );
    expect(steps.reducer(after.steps, steps.actions.sumDaysBefore('2026-03-03'))).toBe(after.steps);
  });

  it('keep the same summary object when another day changes', () => {
    const before = stepsSelectors.selectStepsByDate(state, '2026-03-02');
    const withAnotherDay = {
      steps: steps.reducer(state.steps, steps.actions.addOne(sample('2026-03-04 09:00:00'))),
    };
    expect(stepsSelectors.selectStepsByDate(withAnotherDay, '2026-03-02')).toBe(before);
  });
});

it('calculates the burned calories of a chart’s days', () => {
  const dates = ['03-01 23:59:59', '03-02 00:00:00', '03-02 09:00:00', '03-04 08:00:00'];
  const state = stepsAfter(steps.actions.upsertMany(dates.map(date => sample(`2026-${date}`))));
  expect(stepsSelectors.selectChartData(state, ['2026-03-02', '2026-03-03'])).toEqual({
    '2026-03-02': { date: '2026-03-02', kcal: 100 },
  });
});

describe('activities', () => {
  const activity = (id: string, date: string, caloriesBurned: number): PhysicalActivity => ({
    id,
    date,
    caloriesBurned,
    durationInMinutes: 10,
  });
  const { addOne, upsertMany } = physicalActivities.actions;
  const state = [
    addOne(activity('run', '2026-03-02 08:00:00', 120.4)),
    addOne(activity('swim', '2026-03-02 18:00:00', 80.4)),
    addOne(activity('walk', '2026-03-03 08:00:00', 30)),
  ].reduce(physicalActivities.reducer, physicalActivities.getInitialState());

  const onDay = (slice: typeof state, date: string) => {
    const { activities, totalCaloriesBurned } = physicalActivitiesSelectors.selectActivitiesByDate(
      { physicalActivities: slice },
      date,
    );
    return [activities.map(({ id }) => id), totalCaloriesBurned];
  };

  it('are found by day, newest first', () => {
    expect(onDay(state, '2026-03-02')).toEqual([['swim', 'run'], 201]);
    expect(onDay(state, '2026-03-05')).toEqual([[], 0]);
  });

  it('are moved to another day by a sync without duplicates', () => {
    const moved = activity('run', '2026-03-03 09:00:00', 100);
    const after = physicalActivities.reducer(state, upsertMany([moved, moved]));
    expect(onDay(after, '2026-03-02')).toEqual([['swim'], 80]);
    expect(onDay(after, '2026-03-03')).toEqual([['run', 'walk'], 130]);
  });
});

it('keeps one weight per day, and calculates the average of each month', () => {
  const { upsertOne } = weights.actions;
  const state = {
    weights: [
      upsertOne({ date: '2026-04-01', value: 68 }),
      upsertOne({ date: '2026-04-01', value: 69 }),
      upsertOne({ date: '2026-03-02', value: 70 }),
      upsertOne({ date: '2026-03-30', value: 71 }),
      upsertOne({ date: '2999-01-01', value: 60 }),
    ].reduce(weights.reducer, weights.getInitialState()),
  };
  expect(weightsSelectors.selectById(state, '2026-04-01')?.value).toBe(69);
  expect(weightsSelectors.selectMonthlyAverageWeights(state)).toEqual([
    { date: '2999-01', averageWeight: 60 },
    { date: '2026-04', averageWeight: 69 },
    { date: '2026-03', averageWeight: 70.5 },
  ]);
});

describe('the current weight', () => {
  it.each([
    ['today’s, even if there is one for tomorrow', ['04-01', '04-02'], '04-01'],
    ['tomorrow’s after a flight east over the date line', ['03-31', '04-02'], '04-02'],
    ['the latest', ['02-01', '03-01'], '03-01'],
    ['not one that a wrong clock dated two days ahead', ['03-01', '04-03'], '03-01'],
  ])('is %s', (_, days, current) => {
    const state = {
      weights: days
        .map(day => weights.actions.upsertOne({ date: `2026-${day}`, value: 70 }))
        .reduce(weights.reducer, weights.getInitialState()),
    };
    expect(weightsSelectors.selectCurrentWeight(state, '2026-04-01')?.date).toBe(`2026-${current}`);
  });
});

it('sums up the valid drinks of a day, and keeps a day without drinks', () => {
  const date = '2026-03-02';
  const drink = (volume: number) =>
    water.actions.addWater({ date, waterItem: { volume, datetime: `${date} 08:00:00` } });
  const withDrinks = [drink(250), drink(300), drink(NaN)].reduce(
    water.reducer,
    water.getInitialState(),
  );
  const day = waterSelectors.selectByDay({ water: withDrinks }, `${date} 10:00:00`);
  expect(day).toMatchObject({ volumeGoal: 2500, totalVolume: 550 });
  const emptied = day.items
    .map(({ id }) => water.actions.removeWater({ date, waterId: id }))
    .reduce(water.reducer, withDrinks);
  expect(emptied.entities[date]).toMatchObject({ totalVolume: 0, items: [] });

  // Fluid ounces convert to fractions of millilitres, whose sums have rounding errors.
  const ounces = [8, 12, 1].map(count => drink(count * 29.5735295625));
  const withOunces = ounces.reduce(water.reducer, water.getInitialState());
  const emptiedAgain = withOunces.entities[date]!.items.map(({ id }) =>
    water.actions.removeWater({ date, waterId: id }),
  ).reduce(water.reducer, withOunces);
  expect(emptiedAgain.entities[date]?.totalVolume).toBe(0);
});
