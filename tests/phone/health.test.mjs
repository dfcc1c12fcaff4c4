/*
 * Checks the Android and iOS health stores against simulated native health libraries. Both mocks
 * read their answers from one shared `phone` object when they are called, so a test sets up its
 * data there, calls a store and compares what comes back. The stores are imported after the mocks
 * are defined, and `beforeEach` puts the data back to empty before each test. Permissions,
 * background state and the oldest readable time decide whether the Health Connect mock answers or
 * throws.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/**
 * Vitest moves `vi.mock` calls to the top of the file, so the state that their factories use has
 * to be hoisted as well.
 */
const phone = vi.hoisted(() => ({
  grantedPermissions: [],
  isInBackground: false,
  sessions: [],
  steps: [],
  hourlySteps: [],
  // `beforeEach` doesn't reset this member, so a test that replaces it has to put it back.
  initialize: async () => true,
}));

vi.mock('react-native', () => ({
  AppState: {
    // A getter, so that a change of `isInBackground` in the middle of a test takes effect at the
    // next read.
    get currentState() {
      return phone.isInBackground ? 'background' : 'active';
    },
  },
  Linking: {},
}));

// Health Connect throws the same error without permission, in the background and for old data.
const checkPermission = (type, { startTime } = {}) => {
  const isGranted = phone.grantedPermissions.some(
    ({ accessType, recordType }) => accessType === 'read' && recordType === type,
  );
  // ISO strings in UTC sort by time, so they can be compared as text. Without a `startTime` the
  // comparison is false, and only the permission and the background state count.
  if (!isGranted || phone.isInBackground || startTime < phone.earliestReadable) {
    throw Object.assign(new Error('SecurityException'), { code: 'PERMISSION_ERROR' });
  }
};
/**
 * Small enough that three sessions already need a second page.
 */
const PAGE_SIZE = 2;
vi.mock('react-native-health-connect', () => ({
  ExerciseType: { RUNNING: 56, SWIMMING_OPEN_WATER: 73 },
  SdkAvailabilityStatus: {
    SDK_UNAVAILABLE: 1,
    SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED: 2,
    SDK_AVAILABLE: 3,
  },
  // Looks up the function at each call, because a test replaces it after this module has been
  // created.
  initialize: () => phone.initialize(),
  getSdkStatus: async () => 3,
  getGrantedPermissions: async () => phone.grantedPermissions,
  // The user denies the last permission.
  requestPermission: async permissions => (phone.grantedPermissions = permissions.slice(0, -1)),
  async aggregateGroupByDuration({ timeRangeFilter }) {
    checkPermission('Steps', timeRangeFilter);
    // Compares local wall-clock times, as the native aggregation by duration does. The Swedish
    // format puts the year first and pads each part, so its strings sort by time.
    const [start, end] = [timeRangeFilter.startTime, timeRangeFilter.endTime].map(time =>
      new Date(time).toLocaleString('sv-SE'),
    );
    // When clocks go back, two different instants can have the same local time. In Berlin, 00:00Z
    // and 01:00Z on 2026-10-25 are both 02:00, so a request for that hour ends up here.
    if (start >= end) throw new Error('end time needs be after start time');
    return phone.hourlySteps;
  },
  // Has its own permission, so workouts can be readable while their calories are not. No time
  // range is checked here.
  async aggregateRecord() {
    checkPermission('TotalCaloriesBurned');
    return { ENERGY_TOTAL: { inKilocalories: 120.4 } };
  },
  async readRecords(type, { pageToken = '0' }) {
    checkPermission(type);
    if (type === 'Steps') return { records: phone.steps };
    // The token is the index of the next record. With three sessions, the first call returns
    // records 0 and 1 with token '2', and the second returns record 2 with an empty token, which
    // ends the paging.
    const next = Number(pageToken) + PAGE_SIZE;
    return {
      records: phone.sessions.slice(Number(pageToken), next),
      pageToken: next < phone.sessions.length ? String(next) : '',
    };
  },
}));

// Shares `hourlySteps` and `sessions` with the other mock, so a test has to fill them in the shape
// of the library it is about to call.
vi.mock('@kingstinct/react-native-healthkit', () => ({
  AuthorizationStatus: { sharingAuthorized: 2 },
  WorkoutActivityType: { 77: 'cardioDance' },
  requestAuthorization: async () => true,
  authorizationStatusFor: () => 2,
  queryStatisticsCollectionForQuantity: async () => phone.hourlySteps,
  queryWorkoutSamples: async () => phone.sessions,
}));

/**
 * Full paths load both variants side by side, without the choice by platform that the app's
 * bundler makes.
 */
const { healthStore: healthConnect } = await import('../../platform/health/healthStore.ts');
const { healthStore: appleHealth } = await import('../../platform/health/healthStore.ios.ts');

const DAY = 86_400_000;
const FROM = new Date('2026-03-11T00:00:00Z');
const TO = new Date('2026-03-12T00:00:00Z');
const readPermissions = (...types) => types.map(recordType => ({ accessType: 'read', recordType }));
/**
 * Sessions last 30 minutes: 08:00:00 becomes 08:30:00. This needs a start on the full hour, as
 * otherwise nothing is replaced and the end equals the start.
 */
const createSession = (startTime, exerciseType, title) => ({
  startTime,
  endTime: startTime.replace(':00:', ':30:'),
  exerciseType,
  title,
});

// Creates new arrays each time, because a test may push into them.
beforeEach(() =>
  Object.assign(phone, {
    isInBackground: false,
    earliestReadable: '',
    grantedPermissions: [],
    steps: [],
    hourlySteps: [],
    sessions: [],
  }),
);

test('Health Connect is only connected with all permissions', async () => {
  expect(await healthConnect.getPermission(true)).toBe('denied');
  // The mock drops the last requested permission, so this also shows that calories are requested
  // last.
  expect(phone.grantedPermissions).toEqual(readPermissions('Steps', 'ExerciseSession'));
  phone.grantedPermissions.push(...readPermissions('TotalCaloriesBurned'));
  // If this call asked the user again, the mock would take away the last permission once more.
  expect(await healthConnect.getPermission(false)).toBe('granted');
});

test('Health Connect counts as not installed if it is unsupported or missing', async () => {
  const { initialize } = phone;
  for (const error of [
    Object.assign(new Error('Old Android version or work profile'), { code: 'SDK_VERSION_ERROR' }),
    new Error('Service not available'),
  ]) {
    phone.initialize = () => Promise.reject(error);
    expect(await healthConnect.getPermission(false)).toBe('notInstalled');
  }
  phone.initialize = initialize;
});

test('reads steps in the time zone where they were recorded, and workouts of all pages', async () => {
  phone.grantedPermissions = readPermissions('Steps', 'ExerciseSession');
  // 14:00 in UTC is 10:00 at an offset of -04:00. The hour without steps has to stay in the result
  // with a count of 0.
  phone.hourlySteps = [
    { startTime: '2026-03-11T14:00:00Z', zoneOffset: '-04:00', result: { COUNT_TOTAL: 300 } },
    { startTime: '2026-03-11T20:00:00Z', zoneOffset: 'Z', result: { COUNT_TOTAL: 0 } },
  ];
  expect(await healthConnect.readSteps(FROM, TO)).toEqual([
    { date: '2026-03-11 10:00:00', count: 300 },
    { date: '2026-03-11 20:00:00', count: 0 },
  ]);

  // The third session is on the second page. Its type 99 is missing from `ExerciseType`, hence the
  // title 'Unknown', while type 73 gets its title from the name of the constant.
  phone.sessions = [
    createSession('2026-03-11T08:00:00Z', 56, 'Morning run'),
    createSession('2026-03-11T12:00:00Z', 73),
    createSession('2026-03-11T18:00:00Z', 99),
  ];
  const workouts = await healthConnect.readWorkouts(FROM, TO);
  expect(workouts.map(({ title }) => title)).toEqual([
    ...['Morning run', 'Swimming Open Water', 'Unknown'],
  ]);
  // Calories aren't permitted here, so reading them throws, and the workout must still be returned
  // without them.
  expect(workouts[0]).toMatchObject({ key: 56, kcal: undefined });
});

test('compares the time zone of the steps during a workout with that of the phone', async () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  phone.grantedPermissions = readPermissions('Steps', 'ExerciseSession');
  const startTime = '2026-03-11T08:00:00Z';
  // Some apps set the wrong offset.
  const startZoneOffset = { id: 'Z', totalSeconds: 0 };
  phone.sessions = [{ ...createSession(startTime, 56), startZoneOffset }];
  const readShift = async () => (await healthConnect.readWorkouts(FROM, TO))[0].timeZoneShift;
  // Without steps there is nothing to compare with. Trusting the session's own offset would give a
  // shift of minus one hour, as Berlin is at UTC+1 in March.
  expect(await readShift()).toBe(0);
  phone.steps = [{ startTime, startZoneOffset: { id: '+09:00', totalSeconds: 9 * 3600 } }];
  // Steps at +09:00 against the phone's +01:00 make a shift of 8 hours, in milliseconds.
  expect(await readShift()).toBe(8 * 3_600_000);
  vi.unstubAllEnvs();
});

test('reads the hour before the clock is turned back', async () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  phone.grantedPermissions = readPermissions('Steps');
  const hour = [new Date('2026-10-25T00:00:00Z'), new Date('2026-10-25T01:00:00Z')];
  await expect(healthConnect.readSteps(...hour)).resolves.toEqual([]);
  vi.unstubAllEnvs();
});

test('skips data without permission, and stops reading in the background', async () => {
  phone.grantedPermissions = readPermissions('Steps');
  expect(await healthConnect.readWorkouts(FROM, TO)).toEqual([]);
  phone.isInBackground = true;
  // The permission is still granted here, so the error must reach the caller. An empty result
  // would look like a period without steps.
  await expect(healthConnect.readSteps(FROM, TO)).rejects.toThrow('SecurityException');
  expect(await healthConnect.isResponsive()).toBe(false);
});

test('returns data of the last 30 days if older data isn’t readable', async () => {
  phone.grantedPermissions = readPermissions('Steps');
  phone.hourlySteps = [
    { startTime: '2026-03-11T14:00:00Z', zoneOffset: 'Z', result: { COUNT_TOTAL: 300 } },
  ];
  phone.earliestReadable = new Date(Date.now() - 30 * DAY).toISOString();
  const daysAgo = days => new Date(Date.now() - days * DAY);
  expect(await healthConnect.readSteps(daysAgo(90), daysAgo(60))).toEqual([]);
  // The mock refuses a range that starts 60 days ago, so the hour can only come from a read with a
  // later start.
  expect(await healthConnect.readSteps(daysAgo(60), daysAgo(0))).toHaveLength(1);
});

test('Apple Health workouts have a `PhysicalActivityKey` as their key and title', async () => {
  expect(await appleHealth.getPermission(true)).toBe('granted');
  phone.hourlySteps = [{ startDate: FROM, sumQuantity: { quantity: 12.5 } }];
  // The count keeps its fraction, and `toMatchObject` allows further properties.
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
    // Infinity means that there is no period in which a missing workout proves a deletion.
    // HealthKit doesn't tell apps whether reading is permitted, so an empty answer isn't proof
    // either.
    expect(await store.getCompleteWorkoutsStart()).toBe(Infinity);
  }
  phone.grantedPermissions = readPermissions('ExerciseSession');
  phone.sessions = [createSession('2026-03-11T08:00:00Z', 56)];
  // The bounds leave room for a start slightly inside the 30 days that Health Connect lets apps
  // read.
  const readableDays = (Date.now() - (await healthConnect.getCompleteWorkoutsStart())) / DAY;
  expect(readableDays).toBeGreaterThan(28);
  expect(readableDays).toBeLessThan(30.1);
  expect(await appleHealth.getCompleteWorkoutsStart()).toBe(0);
});
