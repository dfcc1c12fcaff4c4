import { type HealthStore } from './healthStore.types';

/** Browsers have no health store. */
export const healthStore: HealthStore = {
  isSupported: false,
  getAccess: async () => 'notInstalled',
  openSettings: async () => {},
  readSteps: async () => [],
  readWorkouts: async () => [],
  findWorkoutsWholeSince: async () => Infinity,
  isAnswering: async () => true,
};
