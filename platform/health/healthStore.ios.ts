import {
  AuthorizationStatus,
  authorizationStatusFor,
  queryStatisticsCollectionForQuantity,
  queryWorkoutSamples,
  requestAuthorization,
  WorkoutActivityType,
} from '@kingstinct/react-native-healthkit';
import dayjs from 'dayjs';
import { Linking } from 'react-native';
import { type HealthStore } from './healthStore.types';

const STEPS = 'HKQuantityTypeIdentifierStepCount';
const TYPES = [STEPS, 'HKWorkoutTypeIdentifier'] as const;

const HEALTH_SETTINGS = 'App-Prefs:Privacy&path=HEALTH';

/** For example `CardioDance`. */
const formatActivityName = (type: WorkoutActivityType) =>
  (WorkoutActivityType[type] ?? 'other').replace(/^./, letter => letter.toUpperCase());

const inDateRange = (startDate: Date, endDate: Date) => ({
  filter: { date: { startDate, endDate, strictStartDate: true } },
});

/** Apple Health hides whether the app may read, so write access is requested and checked, too. */
export const healthStore: HealthStore = {
  isSupported: () => true,
  onSupportChange: () => () => {},
  async getPermission(shouldRequest) {
    if (shouldRequest) await requestAuthorization({ toShare: TYPES, toRead: TYPES });
    const isGranted = TYPES.every(
      type => authorizationStatusFor(type) === AuthorizationStatus.sharingAuthorized,
    );
    return isGranted ? 'granted' : 'denied';
  },

  async openSettings() {
    const canOpen = await Linking.canOpenURL(HEALTH_SETTINGS).catch(() => false);
    await (canOpen ? Linking.openURL(HEALTH_SETTINGS) : Linking.openSettings());
  },

  async readSteps(from, to) {
    // Hours are counted from midnight, so that none spans two days.
    const midnight = dayjs(from).startOf('day').toDate();
    const hours = await queryStatisticsCollectionForQuantity(
      STEPS,
      ['cumulativeSum'],
      midnight,
      { hour: 1 },
      { unit: 'count', ...inDateRange(from, to) },
    );
    return hours.flatMap(({ startDate, sumQuantity }) => {
      if (!startDate) return [];
      const date = dayjs(startDate).format('YYYY-MM-DD HH:mm:ss');
      return { date, startsAt: startDate.getTime(), count: sumQuantity?.quantity ?? 0 };
    });
  },

  async readWorkouts(from, to) {
    const workouts = await queryWorkoutSamples({ limit: 0, ...inDateRange(from, to) });
    return workouts.map(workout => ({
      type: workout.workoutActivityType,
      key: formatActivityName(workout.workoutActivityType),
      title: formatActivityName(workout.workoutActivityType),
      startsAt: workout.startDate.getTime(),
      endsAt: workout.endDate.getTime(),
      kcal: workout.totalEnergyBurned?.quantity,
    }));
  },

  // Without read permission, HealthKit returns an empty list instead of an error.
  async getCompleteWorkoutsStart() {
    const [workout] = await queryWorkoutSamples({ limit: 1 });
    return workout ? 0 : Infinity;
  },

  // Reading fails for all data at once, for example while the device is locked.
  isResponsive: async () => false,
};
