import { beforeEach, expect, test, vi } from 'vitest';

const phone = vi.hoisted(() => ({
  granted: [],
  isLeft: false,
  sessions: [],
  hours: [],
  shared: 2,
  initialize: async () => true,
}));

vi.mock('react-native', () => ({
  AppState: {
    get currentState() {
      return phone.isLeft ? 'background' : 'active';
    },
  },
  Linking: {},
}));

// Health Connect throws the same error without permission and in the background.
const allow = (type, { startTime } = {}) => {
  const isGranted = phone.granted.some(
    ({ accessType, recordType }) => accessType === 'read' && recordType === type,
  );
  if (!isGranted || phone.isLeft || startTime < phone.firstReadable) {
    throw Object.assign(new Error('SecurityException'), { code: 'PERMISSION_ERROR' });
  }
};
const PAGE = 2;
vi.mock('react-native-health-connect', () => ({
  ExerciseType: { RUNNING: 56, SWIMMING_OPEN_WATER: 73 },
  SdkAvailabilityStatus: {
    SDK_UNAVAILABLE: 1,
    SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED: 2,
    SDK_AVAILABLE: 3,
  },
  initialize: () => phone.initialize(),
  getSdkStatus: async () => 3,
  getGrantedPermissions: async () => phone.granted,
  requestPermission: async asked => (phone.granted = asked.slice(0, -1)),
  async aggregateGroupByDuration({ timeRangeFilter }) {
    allow('Steps', timeRangeFilter);
    return phone.hours;
  },
  async aggregateRecord() {
    allow('TotalCaloriesBurned');
    return { ENERGY_TOTAL: { inKilocalories: 120.4 } };
  },
  async readRecords(type, { pageToken = '0' }) {
    allow(type);
    const next = Number(pageToken) + PAGE;
    return {
      records: phone.sessions.slice(Number(pageToken), next),
      pageToken: next < phone.sessions.length ? String(next) : '',
    };
  },
}));

vi.mock('@kingstinct/react-native-healthkit', () => ({
  AuthorizationStatus: { sharingAuthorized: 2 },
  WorkoutActivityType: { 77: 'cardioDance' },
  requestAuthorization: async () => true,
  authorizationStatusFor: () => phone.shared,
  queryStatisticsCollectionForQuantity: async () => phone.hours,
  queryWorkoutSamples: async () => phone.sessions,
}));

const { healthStore: healthConnect } = await import('../../platform/health/healthStore.ts');
const { healthStore: appleHealth } = await import('../../platform/health/healthStore.ios.ts');

const DAY = 86_400_000;
const FROM = new Date('2026-03-11T00:00:00Z');
const TO = new Date('2026-03-12T00:00:00Z');
const read = (...types) => types.map(recordType => ({ accessType: 'read', recordType }));
const session = (startTime, exerciseType, title) => ({
  startTime,
  endTime: startTime.replace(':00:', ':30:'),
  exerciseType,
  title,
  metadata: { dataOrigin: 'com.watch' },
});

beforeEach(() =>
  Object.assign(phone, { isLeft: false, firstReadable: '', granted: [], hours: [], sessions: [] }),
);

test('Health Connect is only connected with all permissions', async () => {
  expect(await healthConnect.getPermission(true)).toBe('denied');
  expect(phone.granted).toEqual(read('Steps', 'ExerciseSession'));
  phone.granted.push(...read('TotalCaloriesBurned'));
  expect(await healthConnect.getPermission(false)).toBe('granted');
});

test('Health Connect counts as not installed where it can’t be, and before it is', async () => {
  const { initialize } = phone;
  for (const error of [
    Object.assign(new Error('Too old, or a profile'), { code: 'SDK_VERSION_ERROR' }),
    new Error('Service not available'),
  ]) {
    phone.initialize = () => Promise.reject(error);
    expect(await healthConnect.getPermission(false)).toBe('notInstalled');
  }
  phone.initialize = initialize;
});

test('reads steps in the time zone where they were recorded, and workouts of all pages', async () => {
  phone.granted = read('Steps', 'ExerciseSession');
  phone.hours = [
    { startTime: '2026-03-11T14:00:00Z', zoneOffset: '-04:00', result: { COUNT_TOTAL: 300 } },
    { startTime: '2026-03-11T20:00:00Z', zoneOffset: 'Z', result: { COUNT_TOTAL: 0 } },
  ];
  expect(await healthConnect.readSteps(FROM, TO)).toEqual([
    { date: '2026-03-11 10:00:00', count: 300 },
    { date: '2026-03-11 20:00:00', count: 0 },
  ]);

  phone.sessions = [
    session('2026-03-11T08:00:00Z', 56, 'Morning run'),
    session('2026-03-11T12:00:00Z', 73),
    session('2026-03-11T18:00:00Z', 99),
  ];
  const workouts = await healthConnect.readWorkouts(FROM, TO);
  expect(workouts.map(({ title }) => title)).toEqual([
    ...['Morning run', 'Swimming Open Water', 'Unknown'],
  ]);
  expect(workouts[0]).toMatchObject({ key: 56, kcal: undefined, source: 'com.watch' });
});

test('skips data without permission, and stops reading in the background', async () => {
  phone.granted = read('Steps');
  expect(await healthConnect.readWorkouts(FROM, TO)).toEqual([]);
  phone.isLeft = true;
  await expect(healthConnect.readSteps(FROM, TO)).rejects.toThrow('SecurityException');
  expect(await healthConnect.isResponsive()).toBe(false);
});

test('returns data of the last 30 days if older data isn’t readable', async () => {
  phone.granted = read('Steps');
  phone.hours = [
    { startTime: '2026-03-11T14:00:00Z', zoneOffset: 'Z', result: { COUNT_TOTAL: 300 } },
  ];
  phone.firstReadable = new Date(Date.now() - 30 * DAY).toISOString();
  const daysAgo = days => new Date(Date.now() - days * DAY);
  expect(await healthConnect.readSteps(daysAgo(90), daysAgo(60))).toEqual([]);
  expect(await healthConnect.readSteps(daysAgo(60), daysAgo(0))).toHaveLength(1);
});

test('Apple Health workouts have the names of the activity catalogue', async () => {
  expect(await appleHealth.getPermission(true)).toBe('granted');
  phone.hours = [{ startDate: FROM, sumQuantity: { quantity: 12.5 } }];
  expect(await appleHealth.readSteps(FROM, TO)).toMatchObject([
    { startsAt: FROM.getTime(), count: 12.5 },
  ]);
  phone.sessions = [{ workoutActivityType: 77, startDate: FROM, endDate: TO }];
  expect(await appleHealth.readWorkouts(FROM, TO)).toMatchObject([
    { type: 77, key: 'CardioDance', title: 'CardioDance' },
  ]);
});

test('a missing workout only counts as deleted within the readable period', async () => {
  for (const store of [healthConnect, appleHealth]) {
    expect(await store.getCompleteWorkoutsStart()).toBe(Infinity);
  }
  phone.granted = read('ExerciseSession');
  phone.sessions = [session('2026-03-11T08:00:00Z', 56)];
  const daysTold = (Date.now() - (await healthConnect.getCompleteWorkoutsStart())) / DAY;
  expect(daysTold).toBeGreaterThan(28);
  expect(daysTold).toBeLessThan(30.1);
  expect(await appleHealth.getCompleteWorkoutsStart()).toBe(0);
});
