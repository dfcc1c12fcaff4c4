/*
 * Runs actions through a complete store and checks their effects on other slices: recorded fasts,
 * daily goals, reported drinks and what remains after clearing all data. Each test gets a new
 * store and a clock that stands at 8:00 on a Monday, so weekdays, "today" and durations are fixed.
 * Most steps build on the ones before them within a test, so their order matters. The IndexedDB
 * import comes first, so that its global exists when the store's modules load.
 */
import 'fake-indexeddb/auto';
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { AnalyticsWaterAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { createStore } from './createStore';
import { FastingModeKey, FastingStatus } from './fasting/types';
import { Actions, Selectors } from './redux';
import { Root } from './root';
import { Gender, UsageTarget } from './userProperties/enums';
import { OnboardingEatingDisorder, OnboardingWeekends } from './userProperties/onboardingAnswers';
import { userProperties } from './userProperties/userProperties';

let store: ReturnType<typeof createStore>;

beforeEach(() => {
  // A Monday.
  vi.useFakeTimers({ now: new Date(2026, 2, 30, 8) });
  // Created after the clock is faked, so that initial state that depends on the time uses the
  // fixed one.
  store = createStore();
});

// Without this, the faked clock would stay in place after a test.
afterEach(() => vi.useRealTimers());

const HOUR = 3_600_000;

describe('a fast', () => {
  const start = new Date(2026, 2, 30, 8).getTime();
  const { toggle, update } = Actions.Fasting;

  // The default mode plans a fast of 16 hours from the moment of the toggle.
  it('lasts as long as planned, as does the eating window', () => {
    store.dispatch(toggle());
    const fast = {
      status: FastingStatus.fasting,
      startDate: start,
      plannedEndDate: start + 16 * HOUR,
    };
    expect(store.getState().fasting).toMatchObject(fast);
    store.dispatch(update({ modeKey: FastingModeKey.sixOne }));
    // The fast ends four hours later than planned. The eating window counts from this actual end
    // and lasts 144 hours, or six days, in the new mode: 20 + 144 = 164.
    store.dispatch(toggle({ customEndDate: start + 20 * HOUR }));
    expect(store.getState().fasting).toMatchObject({
      status: FastingStatus.eating,
      startDate: start + 20 * HOUR,
      plannedEndDate: start + 164 * HOUR,
    });
  });

  // A fast of exactly nine hours is recorded, but one that is a millisecond shorter isn't, nor is
  // one that ends before it starts.
  test.each([
    [9 * HOUR, [{ id: 'mine', fastingStartDate: start, fastingDuration: 9 * HOUR }]],
    [9 * HOUR - 1, []],
    [-HOUR, []],
  ])('of %d ms creates the records %o', (duration, records) => {
    store.dispatch(toggle({ customEndDate: start }));
    const end = { customEndDate: start + duration, newFastingHistoryId: 'mine' };
    store.dispatch(toggle(end));
    // Ends the eating window, which isn't recorded.
    store.dispatch(toggle({ customEndDate: start + 48 * HOUR }));
    // `toMatchObject` ignores additional fields such as the mode, but the lengths of the arrays
    // must be equal, so an empty list proves that nothing was recorded.
    expect(Selectors.FastingHistory.selectAll(store.getState())).toMatchObject(records);
    expect(Selectors.FastingHistory.selectTotal(store.getState())).toBe(records.length);
  });
});

describe('the daily goal', () => {
  // Lists only days that have a diary record, so comparing the whole list also proves that no
  // other day was created.
  const getGoals = () =>
    Selectors.MealsDiary.selectAll(store.getState()).map(day => [day.date, day.kcalNorm]);
  const activity = (id: string, date: string, caloriesBurned: number) => ({
    id,
    date: `${date} 12:00:00`,
    caloriesBurned,
    durationInMinutes: 30,
  });
  const { addOne, removeOne, upsertMany, removeAll } = Actions.PhysicalActivities;
  const setAddBurnedCalories = (addBurnedCalories: boolean) =>
    store.dispatch(Actions.UserProperties.update({ addBurnedCalories }));

  it('ignores burned calories while they are disabled; enabling them only changes today', () => {
    // Gives the past day a record with a fixed goal, which the run on the same day must not
    // change.
    store.dispatch(Actions.MealsDiary.updateKcalNorm({ date: '2026-03-27', kcalNorm: 2400 }));
    store.dispatch(addOne(activity('run', '2026-03-27', 300)));
    store.dispatch(addOne(activity('swim', '2026-03-30', 200)));
    expect(getGoals()).toEqual([['2026-03-27', 2400]]);
    setAddBurnedCalories(true);
    // Today gets the default goal of 1500 plus 200 for swimming. The run isn't added to the past
    // day afterwards.
    expect(getGoals()).toEqual([
      ['2026-03-27', 2400],
      ['2026-03-30', 1700],
    ]);
  });

  it('follows the calorie goal of the profile once onboarding is completed', () => {
    const setGoal = (calorieNorm: number) =>
      store.dispatch(Actions.UserProperties.update({ calorieNorm }));
    setGoal(1800);
    // During onboarding, a new calorie goal doesn't create a diary day.
    expect(getGoals()).toEqual([]);
    store.dispatch(Actions.Root.update(Root.app));
    store.dispatch(Actions.MealsDiary.updateKcalNorm({ date: '2026-03-27', kcalNorm: 1800 }));
    // The profile already has this value, so today still gets no record.
    setGoal(1800);
    expect(getGoals()).toEqual([['2026-03-27', 1800]]);
    // Only a different value creates today's goal, and the past day keeps its 1800.
    setGoal(2000);
    expect(getGoals()).toEqual([
      ['2026-03-27', 1800],
      ['2026-03-30', 2000],
    ]);
  });

  it('of a past day only changes with its burned calories, not with the profile', () => {
    setAddBurnedCalories(true);
    for (const date of ['2026-03-26', '2026-03-27']) {
      store.dispatch(Actions.MealsDiary.updateKcalNorm({ date, kcalNorm: 2400 }));
    }
    store.dispatch(addOne(activity('run', '2026-03-26', 300)));
    // Must not affect the past days. Today isn't updated either, because the root is still that of
    // onboarding, so it keeps 1500 until the end.
    store.dispatch(Actions.UserProperties.update({ calorieNorm: 9000 }));
    // Moves the run to the next day.
    store.dispatch(upsertMany([activity('run', '2026-03-27', 350)]));
    // The first day goes from 2400 to 2700 with the run and back to 2400 when it moves away, and
    // the second gets 2400 + 350. Today comes third and is left out here.
    expect(getGoals().slice(0, 2)).toEqual([
      ['2026-03-26', 2400],
      ['2026-03-27', 2750],
    ]);
    store.dispatch(removeOne('run'));
    // This date has no diary record, and neither adding nor removing its activity may create one.
    store.dispatch(addOne(activity('swim', '2026-01-01', 300)));
    store.dispatch(removeAll());
    expect(getGoals()).toEqual([
      ['2026-03-26', 2400],
      ['2026-03-27', 2400],
      ['2026-03-30', 1500],
    ]);
  });

  it('of a past day isn’t reduced by burned calories that it never included', () => {
    const date = '2026-03-27';
    store.dispatch(addOne(activity('run', date, 2100)));
    // Burned calories are still disabled, so the day is stored with 0 of them included, although
    // the run already exists.
    store.dispatch(Actions.MealsDiary.updateKcalNorm({ date, kcalNorm: 1800 }));
    setAddBurnedCalories(true);
    store.dispatch(addOne(activity('swim', date, 200)));
    // Only the difference that swimming makes is added: 2300 - 2100 = 200, which gives 2000.
    expect(getGoals()[0]).toEqual([date, 2000]);
    store.dispatch(removeOne('swim'));
    // Subtracting the run would give 0 - 2100. The included calories stop at 0 instead, so the
    // goal stays at 1800.
    store.dispatch(removeOne('run'));
    expect(getGoals()[0]).toEqual([date, 1800]);
  });

  it('includes today’s steps and the cheat meal days', () => {
    store.dispatch(
      Actions.UserProperties.update({
        addBurnedCalories: true,
        speed: 0.7,
        weekends: 'Yes, on Fridays and Saturdays',
      }),
    );
    const sample = { date: '2026-03-30 07:00:00', count: 5000, caloriesBurned: 250 };
    store.dispatch(Actions.Steps.upsertMany([sample]));
    // The default 1500 plus the 250 burned by walking.
    expect(getGoals()).toEqual([['2026-03-30', 1750]]);
    const goalOn = (date: string) => Selectors.Global.selectDCIForDate(store.getState(), date);
    // A Friday has a higher goal than a Sunday, and a date-time gives the goal of its calendar
    // day. These days have no record, so their goals are calculated from the profile.
    expect(['2026-03-27', '2026-03-29', '2026-03-27 23:00:00'].map(goalOn)).toEqual([
      2400, 1500, 2400,
    ]);
  });
});

const { loseWeight, maintainCurrentWeight } = UsageTarget;
const { saturdaysSundays, fridaysSaturdays, fridaysSaturdaysSundays } = OnboardingWeekends;
const withEatingDisorder = { eatingDisorder: OnboardingEatingDisorder.yes };

// The user's TDEE is 2,174 kcal.
it.each([
  [
    'loses weight',
    1800,
    loseWeight,
    fridaysSaturdaysSundays,
    {},
    '1800 1800 1800 1800 2200 2200 2200',
  ],
  [
    'maintains their weight',
    2174,
    maintainCurrentWeight,
    saturdaysSundays,
    {},
    '1974 1974 1974 1974 1974 2674 2674',
  ],
  [
    'eats less by choice',
    2074,
    maintainCurrentWeight,
    fridaysSaturdays,
    {},
    '2014 2014 2014 2014 2574 2574 2014',
  ],
  [
    'shouldn’t lose weight',
    2174,
    loseWeight,
    saturdaysSundays,
    withEatingDisorder,
    '2174 2174 2174 2174 2174 2174 2174',
  ],
  [
    'has a deficit although they shouldn’t',
    1800,
    loseWeight,
    saturdaysSundays,
    withEatingDisorder,
    '1800 1800 1800 1800 1800 2300 2300',
  ],
])(
  'calculates the goals of a week for a user who %s',
  (_, calorieNorm, usageTarget, weekends, onboardingData, goals) => {
    const body = { gender: Gender.male, birthYear: 1985, height: 165, weight: 75 };
    const profile = { ...body, activityLevel: 'Low active', usageTarget, weekends, onboardingData };
    store.dispatch(Actions.UserProperties.update({ ...profile, calorieNorm }));
    // Monday to Sunday, the order of the expected goals. For the user who maintains their weight,
    // five days of 1974 and two of 2674 add up to 15,218, which is 7 × 2174, so the higher days
    // are balanced by the others.
    const week = [23, 24, 25, 26, 27, 28, 29].map(day =>
      Selectors.Global.selectDCIForDate(store.getState(), `2026-03-${day}`),
    );
    expect(week.join(' ')).toBe(goals);
  },
);

it('only reports the drink that reaches the daily goal', () => {
  const report = vi.spyOn(AnalyticsEvents.Wellness.Water, 'action').mockImplementation(() => {});
  const date = '2026-03-30';
  // If the first drink is 2600, the later ones must not report anything. If it is 100, the sums
  // are 100, 2300, 2499, 2500 and 2700, and only one step may cross the goal.
  const reports = [2600, 100].map(firstVolume => {
    for (const volume of [firstVolume, 2200, 199, 1, 200]) {
      const waterItem = { volume, datetime: `${date} 08:00:00` };
      store.dispatch(Actions.Water.addWater({ date, waterItem }));
    }
    // The second round needs a day without drinks.
    store = createStore();
    // Returns the calls of this round and empties the list, so that they don't count in the next
    // one.
    return report.mock.calls.splice(0);
  });
  // The first drink of a day is never reported, since the day has no record yet.
  expect(reports).toEqual([[], [[AnalyticsWaterAction.complete]]]);
});

it('keeps the install ID when all data is cleared', () => {
  const { uuid } = store.getState().userProperties;
  expect(uuid).toMatch(/^[\w-]{21}$/);
  store.dispatch(Actions.UserProperties.update({ birthYear: 1990, calorieNorm: 2000 }));
  store.dispatch(Actions.Global.clearAllData());
  // Everything else is back to its initial value. Only the type of `dataId` is checked, since its
  // value may differ from the initial one.
  expect(store.getState().userProperties).toEqual({
    ...userProperties.getInitialState(),
    uuid,
    dataId: expect.any(String),
  });
});
