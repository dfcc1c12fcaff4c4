import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type HealthStore, type Workout } from '@/platform/health/healthStore.types';
import { Actions, Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { HealthSync } from './HealthSync';

const HOUR_MS = 3_600_000;

/** Mock of the phone's health store, with steps by timestamp. */
const phone = vi.hoisted(() => ({
  steps: new Map<number, number>(),
  workouts: [] as Workout[],
  completeSince: 0,
  /** Where the steps were taken, if the store filters and groups them by their local time. */
  stepsTimeZone: undefined as string | undefined,
  isResponsive: true,
  failingHour: 0,
  reads: 0,
  onRead: () => {},
}));

/** The Swedish date format is also that of the health store. */
const formatTime = (time: number | Date, timeZone?: string) =>
  new Date(time).toLocaleString('sv-SE', { timeZone });

vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('@/platform/health/healthStore', () => {
  const read = (from: Date, to: Date) => {
    phone.reads++;
    phone.onRead();
    const isFailing = phone.failingHour >= from.getTime() && phone.failingHour < to.getTime();
    if (!phone.isResponsive || isFailing) throw new Error('No answer');
    return (moment: number) => moment >= from.getTime() && moment < to.getTime();
  };
  const healthStore: HealthStore = {
    isSupported: () => true,
    onSupportChange: () => () => {},
    getPermission: async () => 'granted',
    openSettings: async () => {},
    async readSteps(from, to) {
      const isInPeriod = read(from, to);
      const { stepsTimeZone: timeZone } = phone;
      const [start, end] = [formatTime(from), formatTime(to)];
      const isInLocalPeriod = (moment: number) => {
        const date = formatTime(moment, timeZone);
        return date >= start && date < end;
      };
      const hours = new Map<number, number>();
      for (const [moment, count] of [...phone.steps].sort(([a], [b]) => a - b)) {
        if (!(timeZone ? isInLocalPeriod : isInPeriod)(moment)) continue;
        const hour = moment - (moment % HOUR_MS);
        hours.set(hour, (hours.get(hour) ?? 0) + count);
      }
      return [...hours].map(([startsAt, count]) => ({
        date: formatTime(startsAt, timeZone),
        startsAt: timeZone ? undefined : startsAt,
        count,
      }));
    },
    async readWorkouts(from, to) {
      const isInPeriod = read(from, to);
      const { stepsTimeZone: timeZone } = phone;
      return phone.workouts
        .filter(({ startsAt }) => isInPeriod(startsAt))
        .map(workout => ({
          ...workout,
          timeZoneShift:
            Date.parse(formatTime(workout.startsAt, timeZone)) -
            Date.parse(formatTime(workout.startsAt)),
        }));
    },
    getCompleteWorkoutsStart: async () =>
      phone.workouts.length > 0 ? phone.completeSince : Infinity,
    isResponsive: async () => phone.isResponsive,
  };
  return { healthStore };
});

const toTimestamp = (localTime: string) => dayjs(localTime).valueOf();
const getSteps = (day: string) => Selectors.Steps.selectStepsByDate(store.getState(), day).count;
const getWorkouts = (day: string) =>
  Selectors.PhysicalActivities.selectActivitiesByDate(store.getState(), day).activities;
const getRecords = () =>
  JSON.stringify([store.getState().steps, store.getState().physicalActivities]);

function makeRun(start: string, minutes: number, kcal = 300): Workout {
  const startsAt = toTimestamp(start);
  const endsAt = startsAt + minutes * 60_000;
  return { type: 56, key: 56, title: 'Run', startsAt, endsAt, kcal };
}

async function syncAt(localTime: string) {
  vi.setSystemTime(toTimestamp(localTime));
  await HealthSync.sync();
}

function setFirstLaunch(date: string) {
  store.dispatch(
    Actions.Feedback.update({ firstLaunchDate: new Date(toTimestamp(date)).toISOString() }),
  );
  store.dispatch(Actions.UserProperties.update({ healthEnabled: true }));
}

beforeEach(() => {
  process.env.TZ = 'Europe/Berlin';
  vi.useFakeTimers({ toFake: ['Date'] });
  Object.assign(phone, {
    steps: new Map(),
    workouts: [],
    completeSince: 0,
    stepsTimeZone: undefined,
  });
  Object.assign(phone, { isResponsive: true, failingHour: 0, reads: 0 });
  phone.onRead = () => {};
  store.dispatch(Actions.Global.clearAllData());
  setFirstLaunch('2026-03-10 15:00');
});

afterEach(() => vi.useRealTimers());

it('imports a year in monthly batches from the first launch, and changes nothing on the next sync', async () => {
  setFirstLaunch('2025-03-10 15:00');
  for (
    let hour = toTimestamp('2025-03-01');
    hour < toTimestamp('2026-03-20 12:00');
    hour += 6 * HOUR_MS
  ) {
    phone.steps.set(hour, 100);
  }
  phone.workouts = [makeRun('2025-03-09 10:00', 30), makeRun('2025-08-01 10:00', 30)];
  await syncAt('2026-03-20 12:30');
  // Daylight saving time ended on 2025-10-26, which had 25 hours.
  expect(['2025-03-09', '2025-03-10', '2025-10-26', '2026-03-20'].map(getSteps)).toEqual([
    0, 400, 400, 200,
  ]);
  expect(getWorkouts('2025-03-09')).toHaveLength(0);
  expect(getWorkouts('2025-08-01')).toMatchObject([
    { id: '2025-08-01 10:00:00 / 56', durationInMinutes: 30, caloriesBurned: 300 },
  ]);
  const before = getRecords();
  phone.reads = 0;
  await syncAt('2026-03-20 12:40');
  expect(getRecords()).toBe(before);
  expect(phone.reads).toBe(2);
});

it('imports workouts and steps that are recorded after the last sync', async () => {
  phone.steps.set(toTimestamp('2026-03-12 18:00'), 400);
  await syncAt('2026-03-12 18:30');
  phone.workouts = [makeRun('2026-03-12 18:00', 60)];
  // Hourly totals can be fractional.
  phone.steps.set(toTimestamp('2026-03-12 18:00'), 5000).set(toTimestamp('2026-03-12 21:00'), 0.4);
  await syncAt('2026-03-13 09:00');
  expect(getSteps('2026-03-12')).toBe(5000);
  expect(getWorkouts('2026-03-12')).toHaveLength(1);
});

it('imports steps that a watch delivers weeks later', async () => {
  phone.steps.set(toTimestamp('2026-03-12 18:00'), 400);
  await syncAt('2026-04-03 18:30');
  phone.steps.set(toTimestamp('2026-03-12 10:00'), 5000);
  await syncAt('2026-04-04 09:00');
  expect(getSteps('2026-03-12')).toBe(5400);
});

it.each([undefined, 'Europe/Berlin'])(
  'counts each day once after the clock was a year ahead (store’s time zone: %s)',
  async stepsTimeZone => {
    phone.stepsTimeZone = stepsTimeZone;
    const days = Array.from({ length: 60 }, (_, day) =>
      dayjs('2026-03-10').add(day, 'days').format('YYYY-MM-DD'),
    );
    for (const day of days)
      for (const hour of [10, 12]) phone.steps.set(toTimestamp(`${day} ${hour}:00`), 250);
    for (const now of ['2026-05-09 12:00', '2027-05-09 12:00', '2026-05-09 13:00']) {
      await syncAt(now);
      expect(new Set(days.map(getSteps))).toEqual(new Set([500]));
    }
  },
);

it('stops if the health store is unavailable, and catches up on the next sync', async () => {
  phone.steps.set(toTimestamp('2026-03-11 10:00'), 700);
  phone.isResponsive = false;
  await syncAt('2026-03-12 12:00');
  expect(phone.reads).toBe(1);
  expect(store.getState().userProperties.healthSyncedUntil).toBeUndefined();
  phone.isResponsive = true;
  await syncAt('2026-03-12 13:00');
  expect(getSteps('2026-03-11')).toBe(700);
});

it('skips an hour that can’t be read, and keeps its stored steps', async () => {
  for (const hour of [9, 10, 11]) phone.steps.set(toTimestamp(`2026-03-11 ${hour}:00`), 100);
  await syncAt('2026-03-11 12:00');
  phone.failingHour = toTimestamp('2026-03-11 10:00');
  phone.steps.set(toTimestamp('2026-03-11 11:00'), 250);
  await syncAt('2026-03-11 13:00');
  expect(getSteps('2026-03-11')).toBe(450);
});

it('keeps stored records if the health store returns nothing', async () => {
  phone.steps.set(toTimestamp('2026-03-11 10:00'), 700);
  phone.workouts = [makeRun('2026-03-11 10:00', 30)];
  await syncAt('2026-03-11 12:00');
  const before = getRecords();
  Object.assign(phone, { steps: new Map(), workouts: [] });
  await syncAt('2026-03-11 13:00');
  expect(getRecords()).toBe(before);
});

it('counts each hour and workout once when travelling across time zones and back', async () => {
  phone.steps.set(toTimestamp('2026-03-12 10:00'), 1000);
  phone.workouts = [makeRun('2026-03-12 10:00', 30)];
  await syncAt('2026-03-12 11:00');
  process.env.TZ = 'America/New_York';
  // The same local time again, after flying west.
  phone.steps.set(toTimestamp('2026-03-12 10:00'), 300);
  phone.workouts.push(makeRun('2026-03-12 10:05', 20));
  await syncAt('2026-03-12 11:00');
  await syncAt('2026-03-13 11:00');
  process.env.TZ = 'Europe/Berlin';
  await syncAt('2026-03-14 20:00');
  expect(getSteps('2026-03-12')).toBe(1300);
  expect(getWorkouts('2026-03-12').map(({ id }) => id)).toEqual([
    '2026-03-12 10:05:00 / 56',
    '2026-03-12 10:00:00 / 56',
  ]);
});

it('counts the steps of both days after crossing the date line to the east', async () => {
  setFirstLaunch('2026-12-20');
  process.env.TZ = 'Pacific/Auckland';
  phone.steps.set(toTimestamp('2026-12-26 10:00'), 1000);
  await syncAt('2026-12-26 19:00');
  process.env.TZ = 'America/Los_Angeles';
  phone.steps.set(toTimestamp('2026-12-26 10:00'), 300);
  for (let day = 0; day < 32; day++) {
    vi.setSystemTime(dayjs('2026-12-26 12:00').add(day, 'days').valueOf());
    await HealthSync.sync();
    expect(getSteps('2026-12-26')).toBe(1300);
  }
});

it('keeps the steps of a journey if the store returns only their local time', async () => {
  phone.stepsTimeZone = process.env.TZ = 'Asia/Tokyo';
  for (const hour of ['03', '12']) phone.steps.set(toTimestamp(`2026-03-12 ${hour}:00`), 500);
  await syncAt('2026-03-12 13:00');
  process.env.TZ = 'Europe/Berlin';
  await syncAt('2026-03-12 20:00');
  await syncAt('2026-03-19 20:00');
  await syncAt('2026-03-19 21:00');
  expect(getSteps('2026-03-12')).toBe(1000);
});

it('counts the calories of runs once after a journey if steps are read by local time', async () => {
  phone.stepsTimeZone = process.env.TZ = 'Asia/Tokyo';
  // The first run was on the day before in Berlin.
  for (const start of ['2026-03-12 03:00', '2026-03-12 18:00']) {
    phone.steps.set(toTimestamp(start), 5000);
    phone.workouts.push(makeRun(start, 30));
  }
  await syncAt('2026-03-12 20:00');
  process.env.TZ = 'Europe/Berlin';
  // The last import starts on the day of the runs.
  for (const now of ['2026-03-13 20:00', '2026-04-09 20:00', '2026-04-10 20:00']) {
    await syncAt(now);
    expect(Selectors.Global.selectBurnedCaloriesByDate('2026-03-12')(store.getState())).toBe(600);
  }
});

it('replaces single samples stored by older versions', async () => {
  const oldSample = { count: 400, caloriesBurned: 20 };
  const dates = ['2026-03-11 10:12:31', '2026-03-11 10:00:00'];
  store.dispatch(Actions.Steps.upsertMany(dates.map(date => ({ date, ...oldSample }))));
  phone.steps.set(toTimestamp('2026-03-11 10:00'), 800);
  await syncAt('2026-03-11 12:00');
  expect(getSteps('2026-03-11')).toBe(800);
});

it('counts a workout recorded by several apps once, as long as the longest with calories', async () => {
  phone.workouts = [
    makeRun('2026-03-11 10:05', 20),
    makeRun('2026-03-11 10:00', 30),
    makeRun('2026-03-11 17:00', 20),
  ];
  await syncAt('2026-03-11 18:00');
  phone.workouts.push(makeRun('2026-03-11 16:58', 40));
  // Some apps record no calories.
  phone.workouts.push(makeRun('2026-03-11 16:55', 50, 0));
  await syncAt('2026-03-11 19:00');
  expect(getWorkouts('2026-03-11').map(({ durationInMinutes }) => durationInMinutes)).toEqual([
    40, 30,
  ]);
});

it('doesn’t count the calories of steps taken during a workout twice', async () => {
  const getBurnedKcal = () =>
    Selectors.Global.selectBurnedCaloriesByDate('2026-03-11')(store.getState());
  phone.steps.set(toTimestamp('2026-03-11 10:10'), 1000).set(toTimestamp('2026-03-11 10:40'), 4000);
  phone.steps.set(toTimestamp('2026-03-11 11:20'), 5000).set(toTimestamp('2026-03-11 11:50'), 600);
  phone.workouts = [makeRun('2026-03-11 10:30', 60, 0)];
  await syncAt('2026-03-11 12:00');
  // A workout without calories doesn't reduce those of the steps.
  expect(getBurnedKcal()).toBe(530);

  // The workouts overlap: both include the steps at 10:40.
  phone.workouts = [
    makeRun('2026-03-11 10:30', 60, 700),
    { ...makeRun('2026-03-11 10:00', 45, 100), type: 8 },
  ];
  await syncAt('2026-03-11 13:00');
  expect(getSteps('2026-03-11')).toBe(10_600);
  expect(getBurnedKcal()).toBe(700 + 100 + 30);
});

it('removes missing workouts only where the health store returns all of them', async () => {
  const days = ['2026-03-11', '2026-03-12', '2026-03-13'];
  phone.workouts = days.map(day => makeRun(`${day} 10:00`, 30));
  await syncAt('2026-03-13 12:00');
  const getRemainingDays = () => days.filter(day => getWorkouts(day).length > 0);

  phone.workouts = phone.workouts.slice(2);
  phone.completeSince = toTimestamp('2026-03-12');
  await syncAt('2026-03-28 12:00');
  expect(getRemainingDays()).toEqual(['2026-03-11', '2026-03-13']);
  phone.workouts = [];
  await syncAt('2026-03-29 13:00');
  expect(getRemainingDays()).toEqual(['2026-03-11', '2026-03-13']);
});

it('cancels the import when all data is deleted', async () => {
  phone.steps.set(toTimestamp('2026-03-11 10:00'), 700);
  phone.onRead = () => {
    phone.onRead = () => {};
    store.dispatch(Actions.Global.clearAllData());
    setFirstLaunch('2026-03-12 09:00');
  };
  await syncAt('2026-03-12 12:00');
  expect(getSteps('2026-03-11')).toBe(0);
  expect(store.getState().userProperties.healthSyncedUntil).toBeUndefined();
  phone.steps.set(toTimestamp('2026-03-12 10:00'), 50);
  await HealthSync.sync();
  expect(getSteps('2026-03-12')).toBe(50);
});

it.each([
  ['Europe/Berlin', '2026-10-25', '2026-10-25T00:30Z'],
  ['America/Santiago', '2026-04-04', '2026-04-05T02:30Z'],
])('imports a workout in the repeated hour of %s', async (timeZone, day, start) => {
  process.env.TZ = timeZone;
  setFirstLaunch(day);
  const startsAt = Date.parse(start);
  phone.steps.set(startsAt, 500).set(startsAt + HOUR_MS, 700);
  const endsAt = startsAt + 1.5 * HOUR_MS;
  phone.workouts = [{ type: 56, key: 56, title: 'Run', startsAt, endsAt, kcal: 300 }];
  vi.setSystemTime(startsAt + 12 * HOUR_MS);
  await HealthSync.sync();
  expect(getSteps(day)).toBe(1200);
  expect(Selectors.Global.selectBurnedCaloriesByDate(day)(store.getState())).toBe(300);
});
