import { type HealthStore } from './healthStore.types';

/** Browsers have no health store. */
export const healthStore: HealthStore = {
  isSupported: () => false,
  onSupportChange: () => () => {},
  getPermission: async () => 'notInstalled',
  openSettings: async () => {},
  readSteps: async () => [],
  readWorkouts: async () => [],
  getCompleteWorkoutsStart: async () => Infinity,
  isResponsive: async () => true,
};
