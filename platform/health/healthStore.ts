import dayjs from 'dayjs';
import { AppState } from 'react-native';
import {
  aggregateGroupByDuration,
  aggregateRecord,
  ExerciseType,
  getGrantedPermissions,
  getSdkStatus,
  initialize,
  openHealthConnectSettings,
  readRecords,
  requestPermission,
  SdkAvailabilityStatus,
} from 'react-native-health-connect';
import { createObservable } from '../observable';
import { type HealthStore, type Workout } from './healthStore.types';

const HOUR_MS = 3_600_000;

/** Keep in sync with `app.config.ts`: undeclared permissions are never granted. */
const RECORD_TYPES = ['Steps', 'ExerciseSession', 'TotalCaloriesBurned'] as const;

type ReadableType = (typeof RECORD_TYPES)[number];

const PERMISSIONS = RECORD_TYPES.map(recordType => ({ accessType: 'read' as const, recordType }));

const between = (from: Date, to: Date) => ({
  operator: 'between' as const,
  startTime: from.toISOString(),
  endTime: to.toISOString(),
});

/** The error is the same without permission and while the app is in the background. */
const isPermissionError = (error: unknown) =>
  (error as { code?: string } | undefined)?.code === 'PERMISSION_ERROR' ||
  /SecurityException|permission to read/.test(String(error));

const isNotInstalledError = (error: unknown) =>
  (error as { code?: string } | undefined)?.code === 'SDK_VERSION_ERROR' ||
  String(error).includes('Service not available');

const isGranted = (
  wantedType: ReadableType,
  granted: readonly { accessType: string; recordType: string }[],
) =>
  granted.some(({ accessType, recordType }) => accessType === 'read' && recordType === wantedType);

/** Access starts 30 days before the permission was granted: at least the last 29 whole days. */
const getFirstReadableDay = () => dayjs().subtract(29, 'days').startOf('day').toDate();

/** Omits data that isn't readable. Throws if the app is in the background. */
async function readIfAllowed<Item>(
  recordType: ReadableType,
  read: (from: Date, to: Date) => Promise<Item[]>,
  from: Date,
  to: Date,
): Promise<Item[]> {
  try {
    return await read(from, to);
  } catch (error) {
    if (!isPermissionError(error)) throw error;
    if (!isGranted(recordType, await getGrantedPermissions())) return [];
    const first = getFirstReadableDay();
    if (AppState.currentState === 'background' || from >= first) throw error;
    return to > first ? read(first, to) : [];
  }
}

/** For example `Swimming Open Water`. */
const formatActivityName = (type: number) =>
  (Object.entries(ExerciseType).find(([, number]) => number === type)?.[0] ?? 'UNKNOWN')
    .split('_')
    .map(word => word.charAt(0) + word.slice(1).toLowerCase())
    .join(' ');

/** Converts an offset like `+02:00` to minutes. */
function parseOffset(zoneOffset: string) {
  const [, sign, hours = '0', minutes = '0'] = /([+-])(\d+):(\d+)/.exec(zoneOffset) ?? [];
  return (sign === '-' ? -1 : 1) * (Number(hours) * 60 + Number(minutes));
}

/** The library returns more fields than its types declare. */
interface HourlyRecord {
  startTime: string;
  /** The UTC offset where the steps were taken. The store groups them into hours by local time. */
  zoneOffset?: string;
}

const formatLocalTime = ({ startTime, zoneOffset }: HourlyRecord) => {
  const minutes = zoneOffset ? parseOffset(zoneOffset) : dayjs(startTime).utcOffset();
  const local = new Date(Date.parse(startTime) + minutes * 60_000);
  return local.toISOString().slice(0, 19).replace('T', ' ');
};

const support = createObservable(true);

// Health Connect can't be installed on Android 8 and in work profiles. If it just isn't installed
// yet, the status is `SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED`.
getSdkStatus().then(
  status => support.set(status !== SdkAvailabilityStatus.SDK_UNAVAILABLE),
  // Ignored, since `getPermission` then also fails and its error is reported.
  () => {},
);

export const healthStore: HealthStore = {
  isSupported: support.get,
  onSupportChange: support.subscribe,
  async getPermission(shouldRequest) {
    try {
      if (!(await initialize())) throw new Error('Failed to initialize Health Connect');
      const status = await getSdkStatus();
      if (status === SdkAvailabilityStatus.SDK_UNAVAILABLE) return 'notInstalled';
      // Rarely reached: without an installed app, `initialize` fails with "Service not available".
      if (status === SdkAvailabilityStatus.SDK_UNAVAILABLE_PROVIDER_UPDATE_REQUIRED) {
        return 'updateRequired';
      }
      if (status !== SdkAvailabilityStatus.SDK_AVAILABLE) {
        throw new Error(`Unexpected SDK status: ${status}`);
      }
      const granted = await (shouldRequest
        ? requestPermission(PERMISSIONS)
        : getGrantedPermissions());
      return RECORD_TYPES.every(wantedType => isGranted(wantedType, granted))
        ? 'granted'
        : 'denied';
    } catch (error) {
      if (isNotInstalledError(error)) return 'notInstalled';
      throw error;
    }
  },

  openSettings: async () => openHealthConnectSettings(),

  readSteps: (from, to) =>
    readIfAllowed(
      'Steps',
      async (start, end) => {
        const hours = await aggregateGroupByDuration({
          recordType: 'Steps',
          // The library converts the times to local time. When the clock is turned back, the end of
          // an hour would be before its start, but its last millisecond isn't.
          timeRangeFilter: between(start, new Date(end.getTime() - 1)),
          timeRangeSlicer: { duration: 'HOURS', length: 1 },
        });
        return hours.map(hour => ({ date: formatLocalTime(hour), count: hour.result.COUNT_TOTAL }));
      },
      from,
      to,
    ),

  readWorkouts: (from, to) =>
    readIfAllowed(
      'ExerciseSession',
      async (start, end) => {
        const workouts: Promise<Workout>[] = [];
        let pageToken: string | undefined;
        do {
          const page = await readRecords('ExerciseSession', {
            timeRangeFilter: between(start, end),
            pageToken,
          });
          workouts.push(
            ...page.records.map(async session => ({
              type: session.exerciseType,
              key: session.exerciseType,
              title: session.title || formatActivityName(session.exerciseType),
              startsAt: Date.parse(session.startTime),
              endsAt: Date.parse(session.endTime),
              timeZoneShift: await readTimeZoneShift(
                new Date(session.startTime),
                new Date(session.endTime),
              ),
              kcal: await readBurnedKcal(new Date(session.startTime), new Date(session.endTime)),
            })),
          );
          pageToken = page.pageToken || undefined;
        } while (pageToken);
        return Promise.all(workouts);
      },
      from,
      to,
    ),

  async getCompleteWorkoutsStart() {
    const granted = await getGrantedPermissions();
    return isGranted('ExerciseSession', granted) ? getFirstReadableDay().getTime() : Infinity;
  },

  async isResponsive() {
    if (AppState.currentState === 'background') return false;
    const now = Date.now();
    return readRecords('Steps', {
      timeRangeFilter: between(new Date(now - HOUR_MS), new Date(now)),
      pageSize: 1,
    }).then(
      () => true,
      () => false,
    );
  },
};

const readBurnedKcal = (from: Date, to: Date): Promise<number | undefined> =>
  aggregateRecord({ recordType: 'TotalCaloriesBurned', timeRangeFilter: between(from, to) }).then(
    total => total.ENERGY_TOTAL?.inKilocalories,
    () => undefined,
  );

interface StepsRecord {
  startTime: string;
  /** Missing in the library's types. */
  startZoneOffset?: { totalSeconds: number };
}

/**
 * Compares the UTC offset of the steps taken during a workout with the phone’s. Workouts have an offset,
 * too, but some apps always set it to 0.
 */
const readTimeZoneShift = (from: Date, to: Date): Promise<number> =>
  readRecords('Steps', { timeRangeFilter: between(from, to), pageSize: 1 }).then(
    ({ records: [first] }: { records: StepsRecord[] }) =>
      first?.startZoneOffset
        ? first.startZoneOffset.totalSeconds * 1000 - dayjs(first.startTime).utcOffset() * 60_000
        : 0,
    () => 0,
  );
